import { OperationError } from '@/core/OperationError';
import { SceneRouter } from '@/navigation/SceneRouter';
import { announceInternetReturn, isReturnAwaited } from '@/platform/internet';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { Relation } from './Relation';

const question = { title: '', message: '' };
const settle = () => new Promise(setImmediate);

async function openPage(name: string, more: Partial<Relation.Kind> = {}) {
  const onChange = jest.fn();
  const kind = {
    name,
    fetchExists: () => Promise.resolve(false),
    begin: () => Promise.resolve(),
    end: () => Promise.resolve(),
    endQuestion: question,
    ...more,
  };
  const router = new SceneRouter({ props: recordNavigation() });
  const relation = new Relation(router, kind, onChange);
  await relation.find();
  return { relation, onChange, close: () => router.lifetime.end() };
}

test('who is followed is followed on every page that tells of them', async () => {
  const below = await openPage('follow ion');
  const other = await openPage('follow mihai');
  const above = await openPage('follow ion');
  above.relation.shouldChange();
  above.close();
  await settle();
  expect(below.relation.exists).toBe(true);
  expect(below.onChange).toHaveBeenCalled();
  expect(other.relation.exists).toBe(false);
  for (const { close } of [below, other]) close();
});

test('a change that a page was left with arrives with the next signal, and shows on the others', async () => {
  const begin = jest.fn().mockRejectedValueOnce(OperationError.noInternetConnection);
  const below = await openPage('follow ion');
  const above = await openPage('follow ion', { begin });
  above.relation.shouldChange();
  above.close();
  await settle();
  expect(below.relation.exists).toBe(false);
  announceInternetReturn();
  await settle();
  expect(begin).toHaveBeenCalledTimes(2);
  expect(below.relation.exists).toBe(true);
  below.close();
});

test('a change whose answer is lost shows once the line is back, and is not undone by a second one', async () => {
  let [isBlocked, isOnline] = [false, true];
  const ask = <Answer>(answer: Answer) =>
    isOnline ? Promise.resolve(answer) : Promise.reject(OperationError.noInternetConnection);
  const backend = {
    fetchExists: () => ask(isBlocked),
    begin() {
      [isBlocked, isOnline] = [true, false];
      return ask(undefined);
    },
    end: jest.fn(),
    beginQuestion: question,
  };
  const confirm: (() => void)[] = [];
  jest.spyOn(SceneRouter.prototype, 'showActionAlertScene').mockImplementation((actions) => {
    confirm.push(() => actions.at(-1)?.onPress());
  });
  const [below, above] = [
    await openPage('block ion', backend),
    await openPage('block ion', backend),
  ];
  above.relation.shouldChange();
  confirm[0]?.();
  await settle();
  expect(isReturnAwaited()).toBe(true);

  below.relation.shouldChange();
  announceInternetReturn();
  await settle();
  expect(below.relation.exists).toBe(false);
  above.close();
  isOnline = true;
  announceInternetReturn();
  await settle();
  expect([below.relation.exists, isReturnAwaited()]).toEqual([true, false]);
  confirm.at(-1)?.();
  await settle();
  expect(backend.end).not.toHaveBeenCalled();
  below.close();
});
