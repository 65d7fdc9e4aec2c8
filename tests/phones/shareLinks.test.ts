import { observeOpenedLinks } from '@/platform/links/shareLinks';
import { startWithLink } from './support/shareLinks';

test('a link that starts the app is told to the app', () => {
  const onOpen = jest.fn();
  startWithLink({ entityId: 'c1' });
  observeOpenedLinks(onOpen);
  expect(onOpen.mock.calls).toEqual([[expect.objectContaining({ entityId: 'c1' })]]);
});
