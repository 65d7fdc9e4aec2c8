import { Directory, File, Paths } from 'expo-file-system';

/** Where photos lie that were chosen or taken, and those that were encoded anew for sending. */
const chosen = () => new Directory(Paths.cache, 'ImagePicker');
const encoded = () => new Directory(Paths.cache, 'ImageManipulator');

/** Lies there while the camera is open. */
const cameraMark = () => new File(Paths.cache, 'camera');

export async function markCamera<Answer>(openCamera: () => Promise<Answer>): Promise<Answer> {
  const mark = cameraMark();
  mark.create({ overwrite: true });
  try {
    return await openCamera();
  } finally {
    deleteIfThere(mark);
  }
}

/** Android may end the app while the camera is open. Nobody else has the photo that comes then. */
export function lostPhotos(): string[] {
  const mark = cameraMark();
  if (!mark.exists || !chosen().exists) return [];
  const since = mark.modificationTime ?? 0;
  return chosen()
    .list()
    .filter((file) => file instanceof File && file.size && (file.modificationTime ?? 0) >= since)
    .map(({ uri }) => uri);
}

/** Nothing is sent any more of what an earlier run of the app has left. */
export function deletePhotoFiles() {
  for (const left of [cameraMark(), chosen(), encoded()]) deleteIfThere(left);
}

/** The system may have been faster: it empties the cache when it needs room. */
function deleteIfThere(entry: File | Directory) {
  if (entry.exists) entry.delete();
}
