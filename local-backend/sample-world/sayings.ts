import { CATCH_TEXTS, type CatchText } from './content/catchTexts';
import type { SpeciesId } from './content/species';

export type Sayings = (species: SpeciesId) => CatchText;

/** What is said about a kind of fish: each time something else, until all is said. */
export function sayings({ fromEnd = false } = {}): Sayings {
  const counts = new Map<SpeciesId, number>();
  return (species) => {
    const texts = CATCH_TEXTS[species];
    const count = counts.get(species) ?? 0;
    counts.set(species, count + 1);
    const place = count % texts.length;
    return texts.at(fromEnd ? -1 - place : place) ?? texts[0];
  };
}
