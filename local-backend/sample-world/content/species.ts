/*
 * Lists the fish of the sample world and a usual size for each. The literal ids in SPECIES give
 * the type SpeciesId, which in turn keys SIZES, so the compiler keeps the list and the table in
 * step: a new species without a size, or a size without a species, doesn't compile.
 */
import type { FishName } from '../pictures/fishShapes';

/**
 * Used to check SPECIES and not to type it; annotating the list with this interface would widen
 * the ids to FishName.
 */
interface SpeciesFacts {
  /**
   * Has to be a name that the fish shapes know. Written without diacritics, 'stiuca' for 'Știucă',
   * and not always derived from the name: 'Păstrăv indigen' is 'pastrav'.
   */
  id: FishName;
  /**
   * The Romanian name for display, with diacritics.
   */
  name: string;
  /**
   * Usually genus and species, but 'Salmo trutta fario' has three words, so don't count on two.
   */
  binomialName: string;
  /** Further names, as anglers say them. */
  commonName: string;
}

/**
 * Further names are joined by commas without spaces: 'iaprac,moacă' holds two. The compiler
 * doesn't notice an id that occurs twice, because equal literals merge in the union.
 */
export const SPECIES = [
  {
    id: 'crap',
    name: 'Crap',
    binomialName: 'Cyprinus carpio',
    commonName: 'crap românesc,ciortan,crap oglindă',
  },
  {
    id: 'caras',
    name: 'Caras',
    binomialName: 'Carassius gibelio',
    commonName: 'caras argintiu,cărășel',
  },
  { id: 'lin', name: 'Lin', binomialName: 'Tinca tinca', commonName: 'lin auriu,lin de baltă' },
  { id: 'platica', name: 'Plătică', binomialName: 'Abramis brama', commonName: 'plătică de baltă' },
  {
    id: 'rosioara',
    name: 'Roșioară',
    binomialName: 'Scardinius erythrophthalmus',
    commonName: 'roșioară de stuf',
  },
  { id: 'babusca', name: 'Babușcă', binomialName: 'Rutilus rutilus', commonName: 'ocheană' },
  { id: 'clean', name: 'Clean', binomialName: 'Squalius cephalus', commonName: 'clean de râu' },
  { id: 'avat', name: 'Avat', binomialName: 'Leuciscus aspius', commonName: 'aun' },
  { id: 'mreana', name: 'Mreană', binomialName: 'Barbus barbus', commonName: 'mreană albă' },
  { id: 'scobar', name: 'Scobar', binomialName: 'Chondrostoma nasus', commonName: 'poduț' },
  { id: 'amur', name: 'Amur', binomialName: 'Ctenopharyngodon idella', commonName: 'cosaș' },
  {
    id: 'novac',
    name: 'Novac',
    binomialName: 'Hypophthalmichthys nobilis',
    commonName: 'novac pestriț',
  },
  {
    id: 'stiuca',
    name: 'Știucă',
    binomialName: 'Esox lucius',
    commonName: 'mârliță,știucă de baltă',
  },
  { id: 'salau', name: 'Șalău', binomialName: 'Sander lucioperca', commonName: 'șalău de lac' },
  { id: 'biban', name: 'Biban', binomialName: 'Perca fluviatilis', commonName: 'costrăș' },
  { id: 'somn', name: 'Somn', binomialName: 'Silurus glanis', commonName: 'iaprac,moacă' },
  {
    id: 'pastrav',
    name: 'Păstrăv indigen',
    binomialName: 'Salmo trutta fario',
    commonName: 'păstrăv de munte',
  },
  {
    id: 'curcubeu',
    name: 'Păstrăv curcubeu',
    binomialName: 'Oncorhynchus mykiss',
    commonName: 'păstrăv american',
  },
  { id: 'lipan', name: 'Lipan', binomialName: 'Thymallus thymallus', commonName: 'lipan de munte' },
] as const satisfies readonly SpeciesFacts[];

/**
 * The union of the ids that really occur in the list. PLACES in the crowd uses it too, so a
 * misspelt fish there fails to compile.
 */
export type SpeciesId = (typeof SPECIES)[number]['id'];

/** A usual specimen's weight in kilograms and length in centimetres. */
export const SIZES: Record<SpeciesId, readonly [weight: number, length: number]> = {
  crap: [7.4, 72],
  caras: [0.6, 28],
  lin: [0.9, 36],
  platica: [1.8, 48],
  rosioara: [0.35, 25],
  babusca: [0.3, 24],
  clean: [1.1, 42],
  avat: [2.9, 63],
  mreana: [1.7, 55],
  scobar: [0.8, 40],
  amur: [9.2, 88],
  novac: [14.5, 98],
  stiuca: [4.1, 82],
  salau: [2.6, 64],
  biban: [0.5, 31],
  somn: [18.5, 142],
  pastrav: [0.4, 31],
  curcubeu: [1.2, 45],
  lipan: [0.5, 37],
};
