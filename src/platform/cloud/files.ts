import { ref, uploadBytesResumable } from 'firebase/storage';
import { openFile } from '../photos/openFile';
import { fileToSend } from '../photos/photoCopies';
import { getCloud } from './cloud';
import { fileError } from './cloudErrors';
import { AnswerLimit, connectionLost, hasConnection, observeConnection } from './connection';
import { searchCloud } from './search';

/** A photo's address never gets another one. Only phones keep it: elsewhere a deleted one is gone. */
const CACHING = 'private, max-age=31536000, immutable';

/** In bytes. Up to this size the SDK sends a file in one request, which reports no progress. */
const LARGEST_SINGLE = 256 * 1024;
/** In bytes a millisecond: what a weak line carries. */
const WEAK_LINE = 3;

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
    const limit = progressLimit(file);
    let timer: ReturnType<typeof setTimeout>;
    const waitForProgress = () => {
      clearTimeout(timer);
      const due = Date.now() + limit;
      // Much later it isn't the line: phones hold an app still that nobody looks at.
      const isHeldUp = () => Date.now() > due + 2_000;
      timer = setTimeout(() => (isHeldUp() ? waitForProgress() : giveUp()), limit);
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

/** How long nothing may be heard of it, in milliseconds. */
function progressLimit({ size }: Blob): number {
  const { upload } = AnswerLimit;
  return size > LARGEST_SINGLE ? upload : Math.max(upload, size / WEAK_LINE);
}
