import { OperationError } from '@/core/OperationError';
import { documentExists } from './singleDocuments';

/**
 * Sends what is about another document. The backend refuses it when that is gone, but doesn't say
 * why.
 */
export async function sendAbout(
  subject: string | undefined,
  send: () => Promise<unknown>,
): Promise<void> {
  try {
    await send();
  } catch (error) {
    const isRefused = OperationError.fromError(error) !== OperationError.noInternetConnection;
    const isGone = isRefused && subject && !(await documentExists(subject).catch(() => true));
    throw isGone ? OperationError.objectNotFound : error;
  }
}
