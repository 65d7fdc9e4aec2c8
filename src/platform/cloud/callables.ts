import { httpsCallable } from 'firebase/functions';
import { getRegion } from './cloud';
import { callableError } from './cloudErrors';
import { AnswerLimit, answerWithin } from './connection';
import { readyToSend } from './readyToSend';

/** Asks one of the backend's functions. Its refusals carry its own code and message. */
export async function callFunction(
  region: string,
  name: string,
  payload: unknown,
): Promise<unknown> {
  try {
    const callable = httpsCallable(getRegion(region), name, { timeout: AnswerLimit.callable });
    const answer = await answerWithin(AnswerLimit.callable, async (isGivenUp) => {
      await readyToSend(isGivenUp);
      return callable(payload);
    });
    return answer.data;
  } catch (error) {
    throw callableError(error);
  }
}
