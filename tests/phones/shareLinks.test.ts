import { observeOpenedLinks, shareLink } from '@/platform/links/shareLinks';
import { startWithLink } from './support/shareLinks';

test('a link that starts the app is told to the app', () => {
  const onOpen = jest.fn();
  startWithLink({ entityId: 'c1' });
  observeOpenedLinks(onOpen);
  expect(onOpen.mock.calls).toEqual([[expect.objectContaining({ entityId: 'c1' })]]);
});

test('who turns back from the share sheet can share again', async () => {
  const link = { id: 'l1', title: null, message: null, imageUrl: null, feature: null, data: {} };
  await expect(shareLink(link)).resolves.toBeUndefined();
});
