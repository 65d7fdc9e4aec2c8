import { SessionManager } from '@/core/managers/SessionManager';
import { OperationError } from '@/core/OperationError';
import { SceneRouter } from '@/navigation/SceneRouter';
import { ActionAlertModalContainerView } from '@/ui/kit/modals/ActionAlertModalContainerView';
import { ModalHosts } from '@/ui/kit/modals/ModalHosts';
import { setConnected } from '../../../tests/support/netInfo';
import { recordNavigation } from '../../../tests/support/recordNavigation';
import { Work } from './Work';

const { noInternetConnection, objectNotFound } = OperationError;
const { logout } = SessionManager.EndingType;
const session = SessionManager.instance;
const settle = () => new Promise((resolve) => setTimeout(resolve));

/** In the order in which they arrived. */
let written: string[];
let failure: OperationError | undefined;
let told: (string | undefined)[];

beforeEach(() => {
  [written, told, failure] = [[], [], undefined];
});

beforeAll(() => {
  const alert = new ActionAlertModalContainerView({});
  jest
    .spyOn(alert, 'showActionAlertScene')
    .mockImplementation((_actions, _title, message) => void told.push(message));
  const openScreen = new ModalHosts({ onCover() {} });
  openScreen.alert.current = alert;
  ModalHosts.overApp.current = openScreen;
  jest.spyOn(console, 'log').mockImplementation();
});

afterEach(() => {
  for (const save of session.saves) save.end();
});

/** "c1 new" is a text for the catch "c1". */
async function saveAndLeave(text: string) {
  const router = new SceneRouter({ props: recordNavigation() });
  const work = new Work(router);
  const write = async () => {
    await settle();
    if (failure) throw failure;
    written.push(text);
  };
  void work.do(() => work.save(text.slice(0, 2), write));
  router.lifetime.end();
  await settle();
  await settle();
}

async function bringSignalBack() {
  failure = undefined;
  setConnected(false);
  setConnected(true);
  for (let step = 0; step < 5; step++) await settle();
}

test('what was left without a signal is saved with it, once', async () => {
  failure = noInternetConnection;
  await saveAndLeave('c1');
  expect([written, told]).toEqual([[], []]);
  await bringSignalBack();
  await bringSignalBack();
  expect([written, told]).toEqual([['c1'], []]);
});

test('any other failure is told above whatever is open, and not tried again', async () => {
  failure = objectNotFound;
  await saveAndLeave('c1');
  await bringSignalBack();
  expect([written, told]).toEqual([[], [objectNotFound.localizedMessage()]]);
});

test('an item that was saved twice becomes what it was saved as last', async () => {
  failure = noInternetConnection;
  await saveAndLeave('c1 old');
  failure = undefined;
  await saveAndLeave('c2');
  await saveAndLeave('c1 new');
  await settle();
  expect(written).toEqual(['c2', 'c1 old', 'c1 new']);
});

test('only what is tried again after its screen has closed is a retry', async () => {
  const router = new SceneRouter({ props: recordNavigation() });
  const work = new Work(router);
  const retries: boolean[] = [];
  const press = () =>
    work.do(() =>
      work.save('c1', async ({ isRetry }) => {
        retries.push(isRetry);
        throw noInternetConnection;
      }),
    );
  await press();
  const second = press();
  router.lifetime.end();
  await second;
  await bringSignalBack();
  expect(retries).toEqual([false, false, true]);
});

test('who logs out takes along what still waits, or stays without a signal', async () => {
  failure = noInternetConnection;
  await saveAndLeave('c1');
  await expect(session.end(logout).result).rejects.toBe(noInternetConnection);
  failure = undefined;
  await session.end(logout).result;
  expect(written).toEqual(['c1']);
});

test('after a sign-in that was ended elsewhere nothing is written or told', async () => {
  failure = noInternetConnection;
  await saveAndLeave('c1');
  await session.endedElsewhere();
  await bringSignalBack();
  expect([written, told]).toEqual([[], []]);
});
