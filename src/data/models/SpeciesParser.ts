/*
 * Reads species, singly or as a list; `parseSpecies` drops elements that are not maps and gives an
 * empty list for anything but an array.
 */
import { parseDate, parseImage, parseList, parseString, recordParser } from './ModelParser';
import { Species } from './Species';

export const parseSpeciesModel = recordParser(Species, {
  uuid: parseString,
  createdAt: parseDate,
  updatedAt: parseDate,
  name: parseString,
  binomialName: parseString,
  commonName: parseString,
  image: parseImage,
});

export function parseSpecies(list: unknown): Species[] {
  return parseList(list, parseSpeciesModel);
}
