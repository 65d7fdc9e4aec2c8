import type { SpeciesId } from './content/species';
import type { Motif, ViewName } from './pictures/album';

const VIEWS: readonly ViewName[] = ['dawn boat', 'evening rods', 'fog pier', 'sunset reeds'];

/** Fish of the commoner kinds were photographed more often. */
const TAKES: { [species in SpeciesId]?: number } = {
  crap: 4,
  stiuca: 3,
  salau: 2,
  amur: 2,
  somn: 2,
};

export function inTheGrass(species: SpeciesId, number: number): Motif {
  const take = number % (TAKES[species] ?? 1);
  return { grass: species, seed: take + species.length };
}

export function inHands(species: SpeciesId, person: string): Motif {
  return { hands: species, person };
}

/** What somebody uploads with a usual catch: mostly one photo, at times two, rarely none. */
export function photosOf(species: SpeciesId, number: number): Motif[] {
  if (number % 9 === 5) return [];
  const fish = inTheGrass(species, number);
  const view = VIEWS[number % VIEWS.length];
  return number % 4 === 1 && view ? [fish, { view }] : [fish];
}
