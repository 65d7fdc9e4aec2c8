import { FirebaseError } from 'firebase/app';
import type { Unsubscribe } from 'firebase/firestore';
import type { Stop } from '../stop.types';
import { CloudError } from './CloudError';
import { AnswerLimit, connectionLost, hasConnection, observeConnection } from './connection';
import { searchCloud } from './search';
import { awaitStreams } from './streams';

interface Answer {
  metadata: { fromCache: boolean };
}

type Subscribe<T> = (
  onNext: (answer: T) => void,
  onError: (error: FirebaseError) => void,
) => Unsubscribe;

/**
 * Passes on the server's answers only. While the first one is missing, the listener fails once and
 * goes on waiting; once it has answered, it keeps silent through a break.
 */
export function listen<T extends Answer>(
  subscribe: Subscribe<T>,
  onAnswer: (answer: T) => void,
  onError: (error: CloudError) => void,
): Stop {
  let isWaiting = true;
  let hasFailed = false;
  let timer: ReturnType<typeof setTimeout>;

  const giveUp = () => {
    clearTimeout(timer);
    timer = setTimeout(giveUp, AnswerLimit.document);
    searchCloud();
    if (hasFailed) return;
    hasFailed = true;
    onError(connectionLost());
  };
  const stopObserving = observeConnection((isConnected) => {
    if (isWaiting && !isConnected) giveUp();
  });
  const endWaiting = awaitStreams();
  const stopWaiting = (isAnswered: boolean) => {
    if (isWaiting) endWaiting(isAnswered);
    isWaiting = false;
    clearTimeout(timer);
    stopObserving();
  };
  timer = setTimeout(giveUp, hasConnection() ? AnswerLimit.document : 0);

  const pass = (answer: T) => {
    if (answer.metadata.fromCache) return;
    stopWaiting(true);
    try {
      onAnswer(answer);
    } catch (error) {
      // Thrown on, it would end up with the SDK, and whoever listens would wait for ever.
      onError(new CloudError('firestore/data-loss', String(error)));
    }
  };
  const fail = ({ code, message }: FirebaseError) => {
    stopWaiting(false);
    onError(new CloudError(`firestore/${code}`, message));
  };
  let unsubscribe: Unsubscribe = () => {};
  try {
    unsubscribe = subscribe(pass, fail);
  } catch (error) {
    // The SDK throws at an empty id in the path; whoever listens is told like of any other refusal.
    if (!(error instanceof FirebaseError)) throw error;
    clearTimeout(timer);
    timer = setTimeout(() => fail(error), 0);
  }
  return () => {
    stopWaiting(false);
    unsubscribe();
  };
}
