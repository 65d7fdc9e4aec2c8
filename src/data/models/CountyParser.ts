import { County } from './County';
import { ModelParser } from './ModelParser';
import { recordReader } from './readers';

const model = new ModelParser();

const readCounty = recordReader(County, {
  uuid: model.parseString,
  name: model.parseString,
  abbreviation: model.parseString,
  bounds: model.parseBounds,
  center: model.parseLocation,
  fishingWatersCount: model.parseNumber,
  privateFishingWatersCount: model.parseNumber,
});

export class CountyParser {
  readonly parseCounty = readCounty;
}
