import { getCloud } from './cloud';
import { accountError } from './cloudErrors';
import { connectionLost } from './connection';

/**
 * Sending a change begins with the sign-in's token. When that has run out and a new one takes long,
 * the request may have been given up meanwhile: then it must not be sent any more.
 */
export async function readyToSend(isGivenUp: () => boolean): Promise<void> {
  try {
    await getCloud().auth.currentUser?.getIdToken();
  } catch (error) {
    throw accountError(error);
  }
  if (isGivenUp()) throw connectionLost();
}
