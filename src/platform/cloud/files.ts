import { ref, uploadBytesResumable } from 'firebase/storage';
import { openFile } from '../photos/openFile';
import { fileToSend } from '../photos/photoCopies';
import { askCloud } from './askCloud';
import { getCloud } from './cloud';
import { CloudError } from './CloudError';
import { fileError } from './cloudErrors';
import { AnswerLimit, connectionLost, hasConnection, observeConnection } from './connection';
import { searchCloud } from './search';

/** A photo's address never gets another one. Only phones keep it: elsewhere a deleted one is gone. */
const CACHING = 'private, max-age=31536000, immutable';

/** In bytes. Up to this size the SDK sends a file in one request, which reports no progress. */
const LARGEST_SINGLE = 256 * 1024;
/** In bytes a millisecond: what a line of 3 kB a second leaves for a photo. */
const WEAK_LINE = 2;

/** The line, free for the next file. Who waits for one that is gone hears so from whoever had it. */
let freeLine: Promise<void> = Promise.resolve();

/** Stores the file at a local address under a path of the bucket. */
export async function uploadFile(uri: string, path: string): Promise<void> {
  if (!hasConnection()) throw connectionLost();
  const copy = await fileToSend(uri);
  await inTurn(async () => send(await openFile(copy), path));
}

/** One file after the other: on a weak line each needs all of it, whatever form it comes from. */
function inTurn(sendFile: () => Promise<void>): Promise<void> {
  const sending = freeLine.then(sendFile);
  freeLine = freeLine.then(() => sending.catch(findLine));
  freeLine.catch(() => {});
  return sending;
}

async function findLine() {
  if (hasConnection() && (await askCloud()) !== null) return;
  // Whoever comes later finds out anew.
  freeLine = Promise.resolve();
  searchCloud();
  throw connectionLost();
}

async function send(file: Blob, path: string): Promise<void> {
  try {
    await upload(file, path);
  } catch (error) {
    // After a restart the storage no longer knows a half-sent file, which then begins anew.
    if (!(error instanceof CloudError && error.code === 'storage/unknown')) throw error;
    await upload(file, path);
  }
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
