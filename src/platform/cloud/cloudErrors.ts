import { FirebaseError } from 'firebase/app';
import { CloudError } from './CloudError';
import { connectionLost } from './connection';

/** A database that is out of order answers so. For the app that is no answer. */
const OUT_OF_ORDER = ['unknown', 'internal', 'deadline-exceeded', 'resource-exhausted'];

/** The SDK's error in the app's form; what is none of the SDK's comes back as it is. */
export function documentError(error: unknown): unknown {
  if (!(error instanceof FirebaseError)) return error;
  if (OUT_OF_ORDER.includes(error.code)) return connectionLost();
  return new CloudError(`firestore/${error.code}`, error.message);
}

export function accountError(error: unknown): unknown {
  if (!(error instanceof FirebaseError)) return error;
  if (error.code === 'auth/network-request-failed') return connectionLost();
  return new CloudError(error.code, error.message);
}

export function fileError(error: unknown): unknown {
  if (!(error instanceof FirebaseError)) return error;
  if (error.code === 'storage/retry-limit-exceeded') return connectionLost();
  return new CloudError(error.code, error.message);
}

/** The backend names its refusals by message, to which the SDK appends the status. */
const STATUS_SUFFIX = / \[\d+\]$/;
const NO_ANSWER = / \[0\]$/;

export function callableError(error: unknown): unknown {
  if (!(error instanceof FirebaseError)) return error;
  if (NO_ANSWER.test(error.message)) return connectionLost();
  const code = error.code.replace(/^functions\//, '');
  return new CloudError(code, error.message.replace(STATUS_SUFFIX, ''));
}
