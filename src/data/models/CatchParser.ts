/*
 * Reads a catch into a Feed: the shared post fields come first, so an entry below them would win.
 */
import { Feed } from './Feed';
import { parseBoolean, parseDate, parseNumber, recordParser } from './ModelParser';
import { postFieldParsers } from './PostParser';
import { parseSpecies } from './SpeciesParser';

export const parseCatch = recordParser(Feed, {
  ...postFieldParsers,
  capturedAt: parseDate,
  species: parseSpecies,
  isPersonalRecord: parseBoolean,
  weight: parseNumber,
  length: parseNumber,
});
