import { OperationError } from '@/core/OperationError';
import { SceneRouter } from '@/navigation/SceneRouter';
import { Work } from '@/scenes/shared/Work';
import { setConnected } from '../../../../tests/support/netInfo';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { OwnItems } from './OwnItems';

const settle = () => new Promise((resolve) => setTimeout(resolve));

function openPage() {
  const router = new SceneRouter({ props: recordNavigation() });
  jest
    .spyOn(router, 'showActionAlertScene')
    .mockImplementation((actions) => actions.at(-1)?.onPress());
  return router;
}

test('what is deleted while it is being saved goes after that, also without a signal and its page', async () => {
  const written: string[] = [];
  let isOnline = false;
  const write = async (text: string) => {
    await settle();
    if (!isOnline) throw OperationError.noInternetConnection;
    written.push(text);
  };
  const form = openPage();
  const work = new Work(form);
  void work.do(() => work.save('c1', () => write('edited')));
  form.lifetime.end();

  const page = openPage();
  const ownItemWasDeleted = jest.fn();
  const items = new OwnItems<{ uuid: string }>(
    page,
    { deletionQuestion: () => ({ title: '', message: '' }), delete: () => write('deleted') },
    { ownItemWasDeleted },
  );
  items.choices({ uuid: 'c1' }).at(-1)?.onPress();
  page.lifetime.end();
  for (let step = 0; step < 5; step++) await settle();
  expect(written).toEqual([]);

  isOnline = true;
  setConnected(false);
  setConnected(true);
  for (let step = 0; step < 8; step++) await settle();
  expect(written).toEqual(['edited', 'deleted']);
  expect(ownItemWasDeleted).not.toHaveBeenCalled();
});
