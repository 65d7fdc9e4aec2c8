import { ref, uploadBytesResumable } from 'firebase/storage';
import { getCloud } from './cloud';
import { fileError } from './cloudErrors';
import { AnswerLimit, connectionLost, hasConnection, observeConnection } from './connection';

/** Stores the file at a local address under a path of the bucket. */
export async function uploadFile(uri: string, path: string): Promise<void> {
  if (!hasConnection()) throw connectionLost();
  const file = await (await fetch(uri)).blob();
  await upload(file, path);
}

function upload(file: Blob, path: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const task = uploadBytesResumable(ref(getCloud().storage, path), file, {
      contentType: file.type || undefined,
    });
    const giveUp = () => {
      end();
      task.cancel();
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
