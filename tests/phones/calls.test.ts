import { NavigationManager } from '@/navigation/NavigationManager';
import { callAddress } from '@/platform/links/addresses';
import { operatingSystem } from '@/platform/operatingSystem';
import { openedLinks } from './support/device';

test('a number written with spaces reaches the dialler, which asks before it calls', async () => {
  new NavigationManager().openUrl(callAddress('+40 700 000 101'));
  await new Promise((resolve) => setTimeout(resolve));
  const scheme = operatingSystem === 'ios' ? 'telprompt' : 'tel';
  expect(openedLinks).toEqual([`${scheme}:+40%20700%20000%20101`]);
});
