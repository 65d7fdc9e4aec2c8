import {
  type DocumentReference,
  type DocumentSnapshot as FirebaseSnapshot,
  type Query,
  type QuerySnapshot as FirebaseQuerySnapshot,
  type Transaction as FirebaseTransaction,
  collection,
  doc,
  endAt,
  getDocFromServer,
  getDocsFromServer,
  limit,
  onSnapshot,
  orderBy,
  query,
  runTransaction as runFirebaseTransaction,
  snapshotEqual,
  startAfter,
  where,
} from 'firebase/firestore';
import type { Stop } from '../stop.types';
import { changesBetween } from './changesBetween';
import { getCloud } from './cloud';
import { CloudError } from './CloudError';
import { documentError } from './cloudErrors';
import { AnswerLimit, answerWithin } from './connection';
import type {
  DocumentChanges,
  DocumentFields,
  DocumentQuery,
  DocumentSnapshot,
  FoundDocument,
  QuerySnapshot,
  Transaction,
} from './documents.types';
import { isSameVersion, originalOf, toFoundDocument, toSnapshot } from './foundDocuments';
import { latestDocument } from './latestDocument';
import { listen } from './listen';
import { readyToSend } from './readyToSend';
import { searchCloud } from './search';
import { awaitStreams, reconnect } from './streams';

export { GeoPoint, Timestamp, arrayRemove, arrayUnion } from 'firebase/firestore';

/** Stands for a document's own id among the fields of a query. */
export const DOCUMENT_ID = '__name__';

export function readDocument(path: string): Promise<DocumentSnapshot> {
  return ask(async () => toSnapshot(await latestDocument(path)));
}

/** All of them in one round, which goes through the open streams. */
export function readDocuments(paths: string[]): Promise<DocumentSnapshot[]> {
  return read(async () => {
    const found = await Promise.all(paths.map((path) => getDocFromServer(reference(path))));
    return found.map(toSnapshot);
  });
}

export function readQuery(request: DocumentQuery): Promise<FoundDocument[]> {
  return read(async () => {
    const { docs } = await getDocsFromServer(toFirebaseQuery(request));
    return docs.map(toFoundDocument);
  });
}

/** Answers with the document now and after each change, also when it does not exist. */
export function observeDocument(
  path: string,
  onNext: (document: DocumentSnapshot) => void,
  onError: (error: CloudError) => void,
): Stop {
  let held: FirebaseSnapshot | null = null;
  return listen<FirebaseSnapshot>(
    (onAnswer, onFailure) =>
      onSnapshot(reference(path), { includeMetadataChanges: true }, onAnswer, onFailure),
    (answer) => {
      // After a break the server sends what it has, changed or not.
      if (held && snapshotEqual(held, answer)) return;
      held = answer;
      onNext(toSnapshot(answer));
    },
    onError,
  );
}

/** Answers with what the query finds now, also when that is nothing, and then with each change. */
export function observeQuery(
  request: DocumentQuery,
  onNext: (answer: QuerySnapshot) => void,
  onError: (error: CloudError) => void,
): Stop {
  let held: FoundDocument[] | null = null;
  return listen<FirebaseQuerySnapshot>(
    (onAnswer, onFailure) =>
      onSnapshot(toFirebaseQuery(request), { includeMetadataChanges: true }, onAnswer, onFailure),
    (answer) => {
      const documents = answer.docs.map(toFoundDocument);
      const changes = changesBetween(held ?? [], documents, isSameVersion);
      const isFirst = held === null;
      held = documents;
      if (isFirst || changes.length > 0) onNext({ documents, changes });
    },
    onError,
  );
}

/** Writes the whole document, new or replaced. */
export function setDocument(path: string, fields: DocumentFields): Promise<void> {
  return write((transaction) => transaction.set(written(path), fields));
}

/** Changes the fields at the dotted paths; fails when there is no such document. */
export function updateDocument(path: string, changes: DocumentChanges): Promise<void> {
  return write((transaction) => transaction.update(written(path), changes));
}

export function deleteDocument(path: string): Promise<void> {
  return write((transaction) => transaction.delete(written(path)));
}

/** Reads and writes as one step. What `work` throws is what the caller gets. */
export function runTransaction<T>(work: (transaction: Transaction) => Promise<T>): Promise<T> {
  return transact(5, (transaction) =>
    work({
      get: async (path) => toSnapshot(await transaction.get(written(path))),
      set: (path, fields, options) => {
        transaction.set(written(path), fields, { merge: options?.merge ?? false });
      },
      delete: (path) => {
        transaction.delete(written(path));
      },
    }),
  );
}

/**
 * A plain write of the SDK waits in a queue without a connection and is sent much later.
 * A transaction goes straight to the server, or fails.
 */
function write(change: (transaction: FirebaseTransaction) => unknown): Promise<void> {
  return transact(1, async (transaction) => {
    change(transaction);
  });
}

function transact<T>(
  maxAttempts: number,
  work: (transaction: FirebaseTransaction) => Promise<T>,
): Promise<T> {
  return ask((isGivenUp) => {
    const attempt = async (transaction: FirebaseTransaction) => {
      const result = await work(transaction);
      await readyToSend(isGivenUp);
      return result;
    };
    return runFirebaseTransaction(getCloud().writing, attempt, { maxAttempts });
  });
}

/** As long as the SDK believes itself offline it refuses to read. New streams may know better. */
function read<T>(operation: () => Promise<T>): Promise<T> {
  const start = Date.now();
  const endWaiting = awaitStreams();
  const answer = ask(async () => {
    try {
      return await operation();
    } catch (error) {
      if (!isUnavailable(error)) throw error;
      await reconnect(start);
      return operation();
    }
  });
  answer.then(
    () => endWaiting(true),
    () => endWaiting(false),
  );
  return answer;
}

async function ask<T>(operation: (isGivenUp: () => boolean) => Promise<T>): Promise<T> {
  try {
    return await answerWithin(AnswerLimit.document, operation);
  } catch (error) {
    if (isUnavailable(error)) searchCloud();
    throw documentError(error);
  }
}

function isUnavailable(error: unknown): boolean {
  const failure = documentError(error);
  return failure instanceof CloudError && failure.code === 'firestore/unavailable';
}

function reference(path: string): DocumentReference {
  return doc(getCloud().firestore, path);
}

function written(path: string): DocumentReference {
  return doc(getCloud().writing, path);
}

function toFirebaseQuery(request: DocumentQuery): Query {
  const { filters = [], order = [] } = request;
  return query(
    collection(getCloud().firestore, request.collection),
    ...filters.map(({ field, operator, value }) => where(field, operator, value)),
    ...order.map(({ field, direction }) => orderBy(field, direction)),
    ...(request.startAfter ? [startAfter(originalOf(request.startAfter))] : []),
    ...(request.endAt ? [endAt(originalOf(request.endAt))] : []),
    ...(request.limit === undefined ? [] : [limit(request.limit)]),
  );
}
