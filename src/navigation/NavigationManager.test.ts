import * as browser from '@/platform/links/browser';
import * as links from '@/platform/links/links';
import * as shareLinks from '@/platform/links/shareLinks';
import { NavigationManager } from './NavigationManager';
import { Share } from './Share';

jest.mock('@/platform/links/browser');
jest.mock('@/platform/links/links');
jest.mock('@/platform/links/shareLinks');

const settle = () => new Promise((resolve) => setTimeout(resolve));

test.each([
  ['https://lumaro.test/termeni', true, 'in the app'],
  ['https://lumaro.test/termeni', false, 'by the system'],
  ['tel:+40210000000', true, 'by the system'],
  ['mailto:ajutor@lumaro.test', true, 'by the system'],
  ['javascript:alert(1)', true, 'nowhere'],
  ['intent://scan', false, 'nowhere'],
])('%s with an in-app browser (%s) opens %s', async (url, isAvailable, place) => {
  const opened: string[] = [];
  jest.mocked(browser.isInAppBrowserAvailable).mockResolvedValue(isAvailable);
  jest.mocked(browser.openInAppBrowser).mockImplementation(async () => {
    opened.push('in the app');
  });
  jest.mocked(links.canOpenLink).mockResolvedValue(true);
  jest.mocked(links.openLink).mockImplementation(async () => {
    opened.push('by the system');
  });
  new NavigationManager().openUrl(url);
  await settle();
  expect(opened).toEqual(place === 'nowhere' ? [] : [place]);
});

test('pressed again while the link is on its way, only one share sheet comes', async () => {
  let closeSheet = () => {};
  const shareLink = jest.mocked(shareLinks.shareLink).mockImplementation(
    () =>
      new Promise((resolve) => {
        closeSheet = resolve;
      }),
  );
  const share = () => new NavigationManager().share(new Share());
  share();
  share();
  expect(shareLink).toHaveBeenCalledTimes(1);
  closeSheet();
  await settle();
  share();
  expect(shareLink).toHaveBeenCalledTimes(2);
});
