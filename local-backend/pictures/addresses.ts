import type { Fields } from '../database/records';
import { idAt, mapsAt, textAt } from '../fields';
import { BUCKET } from '../protocols/project';

// How the app names stored pictures: <folder>/<owner>/images/<image>/<image>, copies with "_<size>".

const FOLDER_OF_TYPE = new Map([
  ['catch', 'catches'],
  ['user_post', 'posts'],
  ['fishing_water_post', 'posts'],
]);

/** The first picture of a catch or post for a push message, where it has one. */
export function coverAddress(feed: Fields | null): { imageUrl?: string; imageType?: string } {
  const folder = FOLDER_OF_TYPE.get(textAt(feed, 'type') ?? '');
  const image = idAt(mapsAt(feed, 'images')[0] ?? null, 'uuid');
  if (!folder || !image) return {};
  const path = `${folder}/${idAt(feed, 'uuid')}/images/${image}/${image}_400x400`;
  return { imageUrl: `/files/${BUCKET}/${path}`, imageType: 'image/jpeg' };
}
