import { CloudError } from '../cloud/CloudError';

const copies = new Map<string, Promise<string>>();
let lastCopy: Promise<unknown> = Promise.resolve();

/** Photos show as soon as they are picked. The copy that leaves the phone is made meanwhile. */
export function copyMeanwhile(uri: string, makeCopy: () => Promise<string>): void {
  // One after the other, for a phone can't hold many photos in full size.
  const copy = lastCopy.then(makeCopy);
  lastCopy = copy.catch(() => {});
  copies.set(uri, copy);
}

/** Of a picked photo its copy, which holds the picture and nothing else. */
export async function fileToSend(uri: string): Promise<string> {
  try {
    return await (copies.get(uri) ?? uri);
  } catch {
    // The storage would say the same of a file that is no picture.
    throw new CloudError('storage/unauthorized', 'The photo could not be read.');
  }
}
