import type { Fields, Records } from '../database/records';
import { idAt } from '../fields';

const TYPES = ['image/jpeg', 'image/png', 'image/webp'];
const PATH = /^(\w+)\/([\w-]+)\/images\/([\w-]+)\/([\w-]+)$/;

/** Whose pictures a folder holds. A new catch's pictures come before the catch itself. */
const DOCUMENTS: { [folder: string]: string[] } = {
  catches: ['catches'],
  posts: ['user_posts', 'fishing_water_posts'],
  fishing_spots: ['fishing_spots'],
  reviews: ['reviews'],
};

export function mayUploadPicture(
  uid: string,
  path: string,
  contentType: string,
  records: Records,
): boolean {
  const [, folder = '', owner, image, file] = PATH.exec(path) ?? [];
  if (!owner || image !== file || !TYPES.includes(contentType)) return false;
  if (folder === 'users') return owner === uid;
  if (!Object.hasOwn(DOCUMENTS, folder)) return false;
  const documents = DOCUMENTS[folder] ?? [];
  return documents
    .map((collection) => records.get(`${collection}/${owner}`))
    .filter((document): document is Fields => document !== null)
    .every((document) => idAt(document, 'user.uuid') === uid);
}
