import { CloudError } from '@/platform/cloud/CloudError';
import { OperationError } from './OperationError';

const refusal = (message: string) => new CloudError('permission-denied', message);

test.each<[unknown, OperationError]>([
  [new CloudError('storage/unauthorized', ''), OperationError.storageInvalidImageFormat],
  [new CloudError('firestore/permission-denied', ''), OperationError.disabledUser],
  [new CloudError('firestore/unavailable', ''), OperationError.noInternetConnection],
  [new CloudError('auth/network-request-failed', ''), OperationError.noInternetConnection],
  [new CloudError('auth/invalid-email', ''), OperationError.authInvalidEmail],
  [new CloudError('auth/user-disabled', ''), OperationError.authUserDisabled],
  [new CloudError('auth/user-not-found', ''), OperationError.authUserNotFound],
  [new CloudError('auth/wrong-password', ''), OperationError.authWrongPassword],
  [new CloudError('auth/email-already-in-use', ''), OperationError.authEmailAlreadyInUse],
  [new CloudError('auth/weak-password', ''), OperationError.authWeakPassword],
  [
    new CloudError('auth/account-exists-with-different-credential', ''),
    OperationError.authAccountExistsWithDifferentCredential,
  ],
  [new CloudError('auth/invalid-credential', ''), OperationError.authAccountInvalidCredential],
  [new CloudError('-5', ''), OperationError.authUserCancelled],
  [new CloudError('1000', ''), OperationError.authUserCancelled],
  // Callables say in the message what they refuse.
  [refusal('disabledUser'), OperationError.disabledUser],
  [refusal('noData'), OperationError.noData],
  [refusal('noUuid'), OperationError.noUuid],
  [refusal('noCollectionsField'), OperationError.noCollectionsField],
  [new CloudError('already-exists', 'userAlreadyExists'), OperationError.userAlreadyExists],
  [new CloudError('invalid-argument', 'likeAlreadyExists'), OperationError.likeAlreadyExists],
  [refusal('objectNotFound'), OperationError.unknownError],
  [{ code: 'permission-denied' }, OperationError.unknownError],
  // Errors of our own pass unchanged, and anything else has one answer.
  [OperationError.objectNotFound, OperationError.objectNotFound],
  [new CloudError('firestore/aborted', ''), OperationError.noDataAvailable],
  [{ code: 1000 }, OperationError.noDataAvailable],
  [{ code: 'constructor' }, OperationError.noDataAvailable],
  [new Error('disabledUser'), OperationError.noDataAvailable],
  ['auth/wrong-password', OperationError.noDataAvailable],
  [null, OperationError.noDataAvailable],
  [undefined, OperationError.noDataAvailable],
])('%j becomes %j', (thrown, error) => {
  expect(OperationError.fromError(thrown)).toBe(error);
});

test('each constant is named by its message', () => {
  const constants = Object.entries(OperationError);
  expect(constants).toHaveLength(32);
  for (const [name, error] of constants) expect(error).toMatchObject({ message: name });
});

test('an error tells the user what happened, in general words where it has none of its own', () => {
  const general = 'A apărut o eroare... Te rog să încerci din nou!';
  const gone = 'Conținutul accesat nu mai există...';
  expect(OperationError.objectNotFound.localizedMessage()).toBe(gone);
  expect(OperationError.objectNoDocument.localizedMessage()).toBe(gone);
  expect(OperationError.disabledUser.localizedMessage()).toBe('Contul tău este blocat temporar.');
  expect(OperationError.authUserDisabled.localizedMessage()).toBe(general);
  expect(OperationError.likeAlreadyExists.localizedMessage()).toBe(general);
});
