import { ModelParser } from './ModelParser';
import { parseList, recordReader } from './readers';
import { Species } from './Species';

const model = new ModelParser();

const readSpecies = recordReader(Species, {
  uuid: model.parseString,
  createdAt: model.parseDate,
  updatedAt: model.parseDate,
  name: model.parseString,
  binomialName: model.parseString,
  commonName: model.parseString,
  image: model.parseImage,
});

export class SpeciesParser {
  readonly parseSpeciesModel = readSpecies;
  readonly parseSpecies = (list: unknown): Species[] => parseList(list, readSpecies);
}
