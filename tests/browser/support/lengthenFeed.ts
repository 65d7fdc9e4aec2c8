import { subMinutes } from 'date-fns';
import type { BackendServices } from '../../../local-backend/backend';
import type { Fields, Value } from '../../../local-backend/database/records';

/** Fills everybody's feed up to `count` items with older copies of what is there. */
export function lengthenFeed({ records, files }: BackendServices, count: number) {
  const originals = records.list('all_feeds', { orderBy: [['createdAt', 'desc']] });
  const oldest = originals.at(-1)?.fields.createdAt;
  if (!(oldest instanceof Date)) throw new Error('There is nothing to copy.');
  const copies = Array.from({ length: count - originals.length }, (_, index) => {
    const original = originals[index % originals.length]?.fields ?? {};
    const uuid = `copy-${index}`;
    for (const [from, to] of picturesOf(original, uuid)) {
      const picture = files.read(from);
      if (picture) files.write(to, picture, { contentType: 'image/jpeg' });
    }
    return { ...original, uuid, createdAt: subMinutes(oldest, index + 1) };
  });
  records.commit(copies.map((fields) => ({ set: `all_feeds/${fields.uuid}`, fields })));
}

/** In the size that cards show, for the item and for its copy. */
function picturesOf({ uuid, type, images }: Fields, copy: string): [string, string][] {
  const folder = type === 'catch' ? 'catches' : 'posts';
  return (Array.isArray(images) ? images : []).map((image: Value) => {
    const id = image !== null && typeof image === 'object' && 'uuid' in image ? image.uuid : '';
    const file = `images/${id}/${id}_600x600`;
    return [`${folder}/${uuid}/${file}`, `${folder}/${copy}/${file}`];
  });
}
