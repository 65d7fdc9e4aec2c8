import { ref, uploadBytesResumable } from 'firebase/storage';
import { openFile } from '../photos/openFile';
import { fileToSend } from '../photos/photoCopies';
import { getCloud } from './cloud';
import { fileError } from './cloudErrors';
import { AnswerLimit, connectionLost, hasConnection, observeConnection } from './connection';
import { searchCloud } from './search';

/** A photo's address never gets another one. Only phones keep it: elsewhere a deleted one is gone. */
const CACHING = 'private, max-age=31536000, immutable';

/** Stores the file at a local address under a path of the bucket. */
export async function uploadFile(uri: string, path: string): Promise<void> {
  if (!hasConnection()) throw connectionLost();
  await upload(await openFile(await fileToSend(uri)), path);
}

function upload(file: Blob, path: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const metadata = { contentType: file.type, cacheControl: CACHING };
    const task = uploadBytesResumable(ref(getCloud().storage, path), file, metadata);
    const giveUp = () => {
      end();
      task.cancel();
      searchCloud();
      reject(connectionLost());
    };
    let timer: ReturnType<typeof setTimeout>;
    const waitForProgress = () => {
      clearTimeout(timer);
      const due = Date.now() + AnswerLimit.upload;
      // Much later it isn't the line: phones hold an app still that nobody looks at.
      const isHeldUp = () => Date.now() > due + 2_000;
      timer = setTimeout(() => (isHeldUp() ? waitForProgress() : giveUp()), AnswerLimit.upload);
    };
    waitForProgress();
    const stopObserving = observeConnection((isConnected) => {
      if (!isConnected) giveUp();
    });
    const end = () => {
      clearTimeout(timer);
      stopObserving();
    };
    task.on('state_changed', waitForProgress);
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
