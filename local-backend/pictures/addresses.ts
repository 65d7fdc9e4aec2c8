import type { Fields } from '../database/records';
import { mapsAt, textAt } from '../fields';
import { BUCKET } from '../protocols/project';

// How the app names stored pictures: <folder>/<owner>/images/<image>/<image>, copies with "_<size>".

const FOLDERS: { [feedType: string]: string } = {
  catch: 'catches',
  user_post: 'posts',
  fishing_water_post: 'posts',
};

/** The first picture of a catch or post for a push message, where it has one. */
export function coverAddress(feed: Fields | null): { imageUrl?: string; imageType?: string } {
  const folder = FOLDERS[textAt(feed, 'type') ?? ''];
  const image = textAt(mapsAt(feed, 'images')[0] ?? null, 'uuid');
  if (!folder || !image) return {};
  const path = `${folder}/${textAt(feed, 'uuid')}/images/${image}/${image}_400x400`;
  return { imageUrl: `/files/${BUCKET}/${path}`, imageType: 'image/jpeg' };
}
