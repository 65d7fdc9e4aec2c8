import { County } from './County';
import { parseBounds, parseLocation, parseNumber, parseString, recordParser } from './ModelParser';

export const parseCounty = recordParser(County, {
  uuid: parseString,
  name: parseString,
  abbreviation: parseString,
  bounds: parseBounds,
  center: parseLocation,
  fishingWatersCount: parseNumber,
  privateFishingWatersCount: parseNumber,
});
