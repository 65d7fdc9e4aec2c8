/*
 * Removes stored pictures when their document is deleted or stops naming them. It compares the
 * images before and after a change, so a new document clears nothing.
 */
import type { Fields } from '../database/records';
import { idAt, mapsAt } from '../fields';
import { type Duty, type Effect, whenChanged } from './Duty';

/** The app only uploads: pictures that their document no longer names are cleared away here. */
export const pictureDuties: Duty[] = (
  [
    ['catches/{owner}', 'catches'],
    ['user_posts/{owner}', 'posts'],
    ['fishing_water_posts/{owner}', 'posts'],
    ['fishing_spots/{owner}', 'fishing_spots'],
    ['reviews/{owner}', 'reviews'],
  ] as const
).map(([pattern, folder]) =>
  whenChanged(pattern, ({ owner, before, now }): Effect[] => {
    // Files are listed by prefix, so the closing slash keeps the removal of c1 from reaching c10.
    if (!now) return [{ removeFiles: `${folder}/${owner}/` }];
    const kept = imagesOf(now);
    // Going from images a and b to b and c removes only the folder of a.
    return imagesOf(before)
      .filter((image) => !kept.includes(image))
      .map((image) => ({ removeFiles: `${folder}/${owner}/images/${image}/` }));
  }),
);

function imagesOf(document: Fields | null): (string | null)[] {
  return mapsAt(document, 'images').map((image) => idAt(image, 'uuid'));
}
