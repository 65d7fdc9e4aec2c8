import { OperationError } from '@/core/OperationError';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { logCrashLine, recordCrashError } from '@/platform/crashReports';
import { BaseService } from './BaseService';

jest.mock('@/platform/crashReports', () => ({
  logCrashLine: jest.fn(),
  recordCrashError: jest.fn(),
}));

class UserService extends BaseService {
  protected readonly name = 'UserService';
}

const circular: { self?: object } = {};
circular.self = circular;

beforeEach(() => jest.clearAllMocks());

test.each([
  [TaskEnvironment.production, true, false],
  [TaskEnvironment.development, true, true],
  [TaskEnvironment.memory, false, true],
])('%s: crash report %s, console %s', (environment, isReported, isPrinted) => {
  const print = jest.spyOn(console, 'error').mockReset().mockImplementation();
  new UserService(environment).logError(OperationError.objectNotFound, 'fetchUser');
  const place = 'File: UserService, method: fetchUser';
  expect(jest.mocked(logCrashLine).mock.calls).toEqual(isReported ? [[place]] : []);
  expect(print.mock.calls).toEqual(isPrinted ? [[`${place}, error: objectNotFound`]] : []);
});

test.each([
  [new Error('torn line'), 'torn line'],
  [OperationError.noData, 'noData'],
  ['a text', '"a text"'],
  [undefined, 'undefined'],
  [circular, '[object Object]'],
])('whatever was thrown is recorded as an error: %s', (thrown, message) => {
  new UserService(TaskEnvironment.production).logError(thrown, 'fetchUser');
  expect(jest.mocked(recordCrashError).mock.lastCall?.[0]).toEqual(new Error(message));
});
