import { type DocumentSnapshot, type Transaction, doc, runTransaction } from 'firebase/firestore';
import { getCloud } from './cloud';
import { AnswerLimit } from './connection';

/**
 * A plain read of the SDK is answered by an open listener, which may not have heard of the latest
 * change yet. This one asks the server, in a request of its own.
 */
export function latestDocument(path: string): Promise<DocumentSnapshot> {
  return new Promise((resolve, reject) => {
    // A connection that was lost in a dead spot stays silent; another request takes another one.
    const secondTry = setTimeout(() => void ask(path).then(resolve, () => {}), AnswerLimit.silence);
    void ask(path)
      .then(resolve, reject)
      .finally(() => clearTimeout(secondTry));
  });
}

/** What a transaction reads comes from the server. This one ends without writing anything. */
async function ask(path: string): Promise<DocumentSnapshot> {
  const { auth, firestore } = getCloud();
  // A transaction that finds out that the sign-in has ended never answers. So the SDK learns it first.
  await auth.currentUser?.getIdToken().catch(() => {});
  return new Promise((resolve, reject) => {
    const read = async (transaction: Transaction) => {
      resolve(await transaction.get(doc(firestore, path)));
      throw new Error('There is nothing to write.');
    };
    runTransaction(firestore, read, { maxAttempts: 2 }).catch(reject);
  });
}
