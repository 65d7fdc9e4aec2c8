import { ref, uploadBytesResumable } from 'firebase/storage';
import { fileToSend } from '../photos/photoCopies';
import { getCloud } from './cloud';
import { fileError } from './cloudErrors';
import { AnswerLimit, connectionLost, hasConnection, observeConnection } from './connection';
import { searchCloud } from './search';

/** Of the endings that phones give their pictures, whose files come without a type. */
const TYPES: { [ending: string]: string | undefined } = {
  jpg: 'image/jpeg',
  png: 'image/png',
  webp: 'image/webp',
};

/** A photo's address never gets another one. Only phones keep it: elsewhere a deleted one is gone. */
const CACHING = 'private, max-age=31536000, immutable';

/** Stores the file at a local address under a path of the bucket. */
export async function uploadFile(uri: string, path: string): Promise<void> {
  if (!hasConnection()) throw connectionLost();
  const address = await fileToSend(uri);
  const answer = await fetch(address);
  if (!answer.ok) throw new Error('The file is gone.');
  const file = await answer.blob();
  await upload(file, file.type || TYPES[address.split('.').at(-1) ?? ''], path);
}

function upload(file: Blob, contentType: string | undefined, path: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const metadata = { contentType, cacheControl: CACHING };
    const task = uploadBytesResumable(ref(getCloud().storage, path), file, metadata);
    const giveUp = () => {
      end();
      task.cancel();
      searchCloud();
      reject(connectionLost());
    };
    let timer = setTimeout(giveUp, AnswerLimit.upload);
    const stopObserving = observeConnection((isConnected) => {
      if (!isConnected) giveUp();
    });
    const end = () => {
      clearTimeout(timer);
      stopObserving();
    };
    task.on('state_changed', () => {
      clearTimeout(timer);
      timer = setTimeout(giveUp, AnswerLimit.upload);
    });
    task.then(
      () => {
        end();
        resolve();
      },
      (error: unknown) => {
        end();
        reject(fileError(error));
      },
    );
  });
}
