import { Feed } from './Feed';
import { ModelParser } from './ModelParser';
import { postFieldReaders } from './PostParser';
import { recordReader } from './readers';
import { SpeciesParser } from './SpeciesParser';

const model = new ModelParser();

const readCatch = recordReader(Feed, {
  ...postFieldReaders,
  capturedAt: model.parseDate,
  species: new SpeciesParser().parseSpecies,
  isPersonalRecord: model.parseBoolean,
  weight: model.parseUndefinedNumber,
  length: model.parseUndefinedNumber,
});

export class CatchParser {
  readonly parseCatch = readCatch;
}
