/*
 * Reads a county without its outline, which has no entry here; both counts fall back to zero.
 */
import { County } from './County';
import {
  parseBounds,
  parseLocation,
  parseNumberOrZero,
  parseString,
  partParser,
} from './ModelParser';

export const parseCounty = partParser(County, {
  uuid: parseString,
  name: parseString,
  abbreviation: parseString,
  bounds: parseBounds,
  center: parseLocation,
  fishingWatersCount: parseNumberOrZero,
  privateFishingWatersCount: parseNumberOrZero,
});
