import { EventManager } from '@/core/EventManager';
import { OperationError } from '@/core/OperationError';
import { User } from '@/data/models/User';
import { AuthenticationTask } from '@/data/services/authentication/AuthenticationTask';
import { UserTask } from '@/data/services/users/UserTask';
import { announceInternetReturn, isReturnAwaited } from '@/platform/internet';
import type { Stop } from '@/platform/stop.types';
import { RemoteNotificationsManager } from './RemoteNotificationsManager';
import { SessionManager } from './SessionManager';

const { EndingType } = SessionManager;
const { noInternetConnection, objectNotFound, disabledUser, noDataAvailable } = OperationError;

let steps: string[];

/** Everything succeeds, unless a step's failure is given. */
function watchSteps(failures: Record<string, OperationError> = {}) {
  steps = [];
  const step = (name: string) => () => {
    steps.push(name);
    const failure = failures[name];
    return failure ? Promise.reject(failure) : Promise.resolve();
  };
  const { prototype: phone } = RemoteNotificationsManager;
  jest.spyOn(phone, 'deleteToken').mockImplementation(step('forget token'));
  jest.spyOn(UserTask.prototype, 'deleteToken').mockImplementation(step('take token out'));
  jest.spyOn(UserTask.prototype, 'updateToken').mockImplementation(step('put token back'));
  jest.spyOn(UserTask.prototype, 'deleteUser').mockImplementation(step('delete account'));
  jest.spyOn(AuthenticationTask.prototype, 'logout').mockImplementation(step('sign out'));
  if (failures.read) {
    jest.spyOn(UserTask.prototype, 'fetchUser').mockRejectedValue(failures.read);
  }
}

let stopListening: Stop;
const onEnd = () => steps.push(`end for ${User.currentUser?.uuid ?? 'nobody'}`);

beforeEach(() => {
  jest.restoreAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  User.currentUser = Object.assign(new User(), { uuid: 'ana' });
  stopListening = EventManager.instance.observeUserSettingsLogoutEvent(onEnd);
});
afterEach(() => stopListening());

const left = ['forget token', 'sign out', 'end for nobody'];
const { logout, removeAccount } = EndingType;

test.each<[string, SessionManager.EndingType, Record<string, OperationError>, string[]]>([
  ['logout', logout, {}, ['take token out', ...left]],
  ['removal', removeAccount, {}, ['take token out', 'delete account', ...left]],
  [
    'logout of who is blocked',
    logout,
    { 'take token out': disabledUser },
    ['take token out', ...left],
  ],
  [
    'removal whose answer was lost',
    removeAccount,
    { 'delete account': noInternetConnection, read: objectNotFound },
    ['take token out', 'delete account', ...left],
  ],
])('%s', async (_, type, failures, expected) => {
  watchSteps(failures);
  await SessionManager.instance.end(type).result;
  expect(steps).toEqual(expected);
});

test.each<[string, SessionManager.EndingType, Record<string, OperationError>, string[]]>([
  ['offline', logout, { 'take token out': noInternetConnection }, ['take token out']],
  [
    'an account that stays',
    removeAccount,
    { 'delete account': noDataAvailable },
    ['take token out', 'delete account'],
  ],
])('%s: who stays signed in still gets push messages', async (_, type, failures, expected) => {
  watchSteps(failures);
  const [failure] = Object.values(failures);
  await expect(SessionManager.instance.end(type).result).rejects.toBe(failure);
  expect(steps).toEqual([...expected, 'put token back']);
  expect([User.currentUser?.uuid, SessionManager.instance.ending]).toEqual(['ana', undefined]);
});

test('who is refused is blocked, or gone if a removal got no answer', async () => {
  const manager = new SessionManager();
  const remove = (failure: OperationError) => {
    watchSteps({ 'delete account': failure, read: failure });
    return manager.end(removeAccount).result;
  };
  await expect(remove(disabledUser)).rejects.toBe(disabledUser);
  await expect(remove(noInternetConnection)).rejects.toBe(noInternetConnection);
  await remove(disabledUser);
  expect(steps).toEqual(['take token out', 'delete account', ...left]);

  User.currentUser = Object.assign(new User(), { uuid: 'ana' });
  await expect(remove(noInternetConnection)).rejects.toBe(noInternetConnection);
  announceInternetReturn();
  await new Promise(setImmediate);
  expect(User.currentUser.uuid).toBe('ana');
  watchSteps({ read: disabledUser });
  announceInternetReturn();
  await new Promise(setImmediate);
  expect([steps, isReturnAwaited()]).toEqual([left, false]);
});

test('a removal that is asked for during a logout is none', async () => {
  watchSteps();
  const ending = SessionManager.instance.end(logout);
  expect(SessionManager.instance.end(removeAccount)).toBe(ending);
  await ending.result;
  expect(steps).not.toContain('delete account');
});

test('who logs out loses nothing of what is being saved', async () => {
  watchSteps();
  const { saves } = SessionManager.instance;
  const save = {
    itemId: 'c1',
    async try() {
      await new Promise((resolve) => setTimeout(resolve));
      steps.push('save');
      saves.delete(save);
    },
    end() {},
  };
  saves.add(save);
  await SessionManager.instance.end(logout).result;
  expect(steps).toEqual(['save', 'take token out', ...left]);
});
