import type { Species } from '@/data/models/Species';
import { parseSpecies } from '@/data/models/SpeciesParser';
import { BaseService } from '../shared/BaseService';
import { readSpeciesDocuments } from './readSpeciesDocuments';

/** The fish that catches and waters name. */
export class SpeciesService extends BaseService {
  protected readonly name = 'SpeciesService';

  fetchSpecies(): Promise<Species[]> {
    return this.ask('fetchSpecies', [], async () =>
      parseSpecies(await readSpeciesDocuments()).sort(byRomanianName),
    );
  }
}

/** The backend sorts "Ș" behind "Z". */
function byRomanianName(a: Species, b: Species): number {
  return (a.name ?? '').localeCompare(b.name ?? '', 'ro');
}
