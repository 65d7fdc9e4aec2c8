import { localizedStrings, type TextKey } from '@/localization/localizedStrings';

/**
 * Every failure that reaches a screen is one of these constants, so it may be tested by identity.
 */
export class OperationError {
  static readonly noUrlAvailable = new OperationError('noUrlAvailable');
  static readonly noDataAvailable = new OperationError('noDataAvailable');
  static readonly cannotParseResponse = new OperationError('cannotParseResponse');
  static readonly operationCancelled = new OperationError('operationCancelled');
  static readonly noInternetConnection = new OperationError('noInternetConnection');
  static readonly authUserCancelled = new OperationError('authUserCancelled');
  static readonly authFacebookNoAccessToken = new OperationError('authFacebookNoAccessToken');
  static readonly authInvalidEmail = new OperationError('authInvalidEmail');
  static readonly authUserDisabled = new OperationError('authUserDisabled');
  static readonly authUserNotFound = new OperationError('authUserNotFound');
  static readonly authWrongPassword = new OperationError('authWrongPassword');
  static readonly authAccountExistsWithDifferentCredential = new OperationError(
    'authAccountExistsWithDifferentCredential',
  );
  static readonly authAccountInvalidCredential = new OperationError('authAccountInvalidCredential');
  static readonly authEmailAlreadyInUse = new OperationError('authEmailAlreadyInUse');
  static readonly authWeakPassword = new OperationError('authWeakPassword');
  static readonly authAppleNoIdentityToken = new OperationError('authAppleNoIdentityToken');
  static readonly authAppleNoAuthorizationCode = new OperationError('authAppleNoAuthorizationCode');
  static readonly authNoCurrentUser = new OperationError('authNoCurrentUser');
  static readonly objectNoId = new OperationError('objectNoId');
  static readonly objectNotFound = new OperationError('objectNotFound');
  static readonly objectNoCollection = new OperationError('objectNoCollection');
  static readonly objectNoDocument = new OperationError('objectNoDocument');
  static readonly storageNoImageUri = new OperationError('storageNoImageUri');
  static readonly storageUploadImageError = new OperationError('storageUploadImageError');
  static readonly storageInvalidImageFormat = new OperationError('storageInvalidImageFormat');
  static readonly disabledUser = new OperationError('disabledUser');
  static readonly unknownError = new OperationError('unknownError');
  static readonly noData = new OperationError('noData');
  static readonly noUuid = new OperationError('noUuid');
  static readonly noCollectionsField = new OperationError('noCollectionsField');
  static readonly userAlreadyExists = new OperationError('userAlreadyExists');
  static readonly likeAlreadyExists = new OperationError('likeAlreadyExists');

  constructor(readonly message: string) {}

  localizedMessage(): string {
    return localizedStrings[TEXT_KEYS.get(this.message) ?? 'Operation.error.unknown'];
  }

  /** Turns whatever was thrown into one of the constants. */
  static fromError(error: unknown): OperationError {
    const code = textField(error, 'code');
    if (code !== undefined && CALLABLE_CODES.has(code)) return OperationError.fromMessage(error);
    const known = code === undefined ? undefined : ERRORS_BY_CODE.get(code);
    if (known) return known;
    return error instanceof OperationError ? error : OperationError.noDataAvailable;
  }

  /** The backend's callables name their refusals in the message. */
  static fromMessage(error: unknown): OperationError {
    const message = textField(error, 'message');
    return CALLABLE_ERRORS.find((one) => one.message === message) ?? OperationError.unknownError;
  }
}

const CALLABLE_CODES = new Set(['permission-denied', 'invalid-argument', 'already-exists']);

const CALLABLE_ERRORS = [
  OperationError.disabledUser,
  OperationError.noData,
  OperationError.noUuid,
  OperationError.noCollectionsField,
  OperationError.likeAlreadyExists,
  OperationError.userAlreadyExists,
];

const ERRORS_BY_CODE = new Map([
  ['storage/unauthorized', OperationError.storageInvalidImageFormat],
  ['firestore/permission-denied', OperationError.disabledUser],
  ['firestore/unavailable', OperationError.noInternetConnection],
  ['auth/network-request-failed', OperationError.noInternetConnection],
  ['auth/invalid-email', OperationError.authInvalidEmail],
  ['auth/user-disabled', OperationError.authUserDisabled],
  ['auth/user-not-found', OperationError.authUserNotFound],
  ['auth/wrong-password', OperationError.authWrongPassword],
  ['auth/email-already-in-use', OperationError.authEmailAlreadyInUse],
  ['auth/weak-password', OperationError.authWeakPassword],
  [
    'auth/account-exists-with-different-credential',
    OperationError.authAccountExistsWithDifferentCredential,
  ],
  ['auth/invalid-credential', OperationError.authAccountInvalidCredential],
  ['-5', OperationError.authUserCancelled],
  ['1000', OperationError.authUserCancelled],
]);

/** The errors with a text of their own; the others show the general one. */
const TEXT_KEYS = new Map<string, TextKey>([
  ['noUrlAvailable', 'Operation.error.no.url.available'],
  ['noDataAvailable', 'Operation.error.no.data.available'],
  ['cannotParseResponse', 'Operation.error.cannot.parse.response'],
  ['operationCancelled', 'Operation.error.operation.cancelled'],
  ['noInternetConnection', 'Operation.error.no.internet.connection'],
  ['authInvalidEmail', 'Operation.error.auth.invalid.email'],
  ['authUserDisabled', 'Operation.error.auth.user.disabled'],
  ['authUserNotFound', 'Operation.error.auth.user.not.found'],
  ['authWrongPassword', 'Operation.error.auth.wrong.password'],
  [
    'authAccountExistsWithDifferentCredential',
    'Operation.error.auth.account.exists.with.different.credential',
  ],
  ['authAccountInvalidCredential', 'Operation.error.auth.account.invalid.credential'],
  ['authEmailAlreadyInUse', 'Operation.error.auth.email.already.in.use'],
  ['authWeakPassword', 'Operation.error.auth.weak.password'],
  ['objectNotFound', 'Operation.error.object.not.found'],
  ['objectNoDocument', 'Operation.error.object.not.found'],
  ['storageInvalidImageFormat', 'Operation.error.storage.invalid.image.format'],
  ['disabledUser', 'Operation.error.disabled.user'],
]);

function textField(value: unknown, name: string): string | undefined {
  if (typeof value !== 'object' || value === null) return undefined;
  const field: unknown = Reflect.get(value, name);
  return typeof field === 'string' ? field : undefined;
}
