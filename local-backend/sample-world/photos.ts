import type { SpeciesId } from './content/species';
import type { Motif, ViewName } from './pictures/album';

/** Of the fish on the ground, of the fish and its angler, or of the place. */
export type Photo = 'ground' | 'hands' | ViewName;

const VIEWS: readonly ViewName[] = ['dawn boat', 'evening rods', 'fog pier', 'sunset reeds'];

/** What somebody uploads with a usual catch: mostly one photo, at times two. */
export function photosOf(number: number): Photo[] {
  const view = VIEWS[number % VIEWS.length];
  const fish: Photo = number % 7 === 4 ? 'hands' : 'ground';
  return number % 4 === 1 && view ? [fish, view] : [fish];
}

interface Subject {
  species: SpeciesId;
  length: number;
  text: string | null;
  person: string;
  seed: number;
}

export function motifOf(photo: Photo, { species, length, text, person, seed }: Subject): Motif {
  const fish = species === 'crap' && text?.startsWith('Oglindă') ? 'crap oglinda' : species;
  if (photo === 'ground') return { ground: fish, length, seed };
  if (photo === 'hands') return { hands: fish, length, seed, person };
  return { view: photo };
}
