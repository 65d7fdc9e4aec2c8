import { disableNetwork, enableNetwork } from 'firebase/firestore';
import { getCloud } from './cloud';
import { AnswerLimit, hasConnection } from './connection';

// All reads and listeners share the streams to the database. In a dead spot that the phone doesn't
// report they are lost, and the SDK may not notice for minutes.

/** So many answers it takes at most until new streams carry one. */
const ROUNDS = 8;

/** When the streams were opened; later than any time while new ones are being made. */
let openedAt = Date.now();
/** Whether anything has come through them since. */
let haveAnswered = false;
/**
 * How long they are given to answer. Where they have answered soon, a silence means that they are
 * lost. New ones that are silent, too, get more time each: the network may just be slow.
 */
let patience = AnswerLimit.newStreams;
let reconnection: Promise<void> = Promise.resolve();

/**
 * Opens new streams at once, instead of after the SDK's growing pauses. That cuts off the reads on
 * their way, so it is done once for all who have waited since the same time, and on a slow network
 * only now and then.
 */
export function reconnect(since = Date.now() - patience): Promise<void> {
  if (hasConnection() && openedAt < since) {
    openedAt = Infinity;
    patience = patience === 0 ? AnswerLimit.secondStreams : AnswerLimit.newStreams;
    reconnection = openStreams().finally(() => {
      openedAt = Date.now();
      haveAnswered = false;
    });
  }
  return reconnection;
}

/** The cloud is known to answer within that time: streams that are silent for much longer are lost. */
export async function replaceLostStreams(answerTime: number): Promise<void> {
  if (!haveAnswered) await reconnect(Date.now() - ROUNDS * answerTime);
}

async function openStreams(): Promise<void> {
  const { firestore } = getCloud();
  await disableNetwork(firestore);
  if (hasConnection()) await enableNetwork(firestore);
}

/** Whoever asks something calls this, and the answer to it when there is one, or nobody waits. */
export function awaitStreams(): (isAnswered: boolean) => void {
  const start = Date.now();
  const timer = setTimeout(() => void reconnect(), AnswerLimit.silence);
  return (isAnswered) => {
    clearTimeout(timer);
    if (!isAnswered) return;
    haveAnswered = true;
    const isQuick = Date.now() - Math.max(start, openedAt) < AnswerLimit.silence;
    patience = isQuick ? 0 : AnswerLimit.newStreams;
  };
}
