/*
 * Holds the sample's fishing spots, 19 short descriptions with their author, view and place. A
 * spot lies either at a water that is referred to by name or, with water set to null, at
 * coordinates of its own. Order is part of the data, since the list runs from new to old.
 */
import type { Position } from '../../database/records';
import type { ViewName } from '../pictures/album';

/**
 * The compiler doesn't tie water and location together. The list keeps the rule by hand: the two
 * entries with water null, 'Canalul din spatele livezii' and 'Groapa de nisip', have a location,
 * and the other 17 have none.
 */
interface SpotText {
  /**
   * A user's uid and not a display name: 'ana', 'ion' or one of the form 'pescar05'. Any string
   * compiles, so a typing error isn't caught here.
   */
  author: string;
  /**
   * Different for every entry, which keeps spots at the same water apart: Lacul Snagov alone has
   * four.
   */
  name: string;
  /**
   * Written in the author's voice. The hidden spots say in their own words why they are kept
   * quiet, so moving such a text to an open spot would spoil its sense.
   */
  text: string;
  /**
   * Unlike a post, a spot can't go without a picture, so null isn't allowed.
   */
  picture: ViewName;
  /**
   * Must match the water's name letter by letter, diacritics included. Null has to be written out,
   * which makes the author of a new entry think of the coordinates.
   */
  water: string | null;
  /** Where it is, when that is at no listed water. */
  location?: Position;
  /**
   * Left out means open to everybody. Four entries set it, two by 'ana' and two by 'ion'; they are
   * the ones kept private, so check the text before changing the flag.
   */
  isHidden?: boolean;
}

/** Places that people recommend or keep for themselves, the newest first. */
export const SPOTS: readonly SpotText[] = [
  {
    author: 'ana',
    water: 'Lacul Căldărușani',
    name: 'Colțul cu nuferi',
    text: 'Mal înclinat, doi metri de apă la cinci pași. Crap dimineața, lin spre seară.',
    picture: 'noon reeds',
  },
  {
    author: 'ana',
    water: 'Lacul Căldărușani',
    name: 'La salcia căzută',
    text: 'Adăpost bun când bate vântul din nord. Atenție la crengile de sub apă!',
    picture: 'sunset reeds',
  },
  {
    author: 'pescar05',
    water: 'Lacul Snagov',
    name: 'Golful cu papură',
    text: 'Apă mică și caldă, bună pentru caras și roșioară. Cu varga, fără zgomot.',
    picture: 'autumn reeds',
  },
  {
    author: 'ana',
    water: 'Balta Verde',
    name: 'Pontonul 7, colțul din stânga',
    text: 'Crapii trec pe aici la cinci dimineața, cu o precizie de tren elvețian.',
    picture: 'morning pier',
    isHidden: true,
  },
  {
    author: 'pescar12',
    water: 'Lacul Snagov',
    name: 'Pragul din fața insulei',
    text: 'De la doi la cinci metri, fund tare. Aici stau șalăii când bate vântul.',
    picture: 'dawn boat',
  },
  {
    author: 'ion',
    water: 'Lacul Căldărușani',
    name: 'Marginea de nuferi',
    text: 'Știucă la fiecare zece metri. De aceea nu spun unde e.',
    picture: 'fog pier',
    isHidden: true,
  },
  {
    author: 'ana',
    water: 'Lacul Snagov',
    name: 'Locul bunicului',
    text: 'Aici am prins primul meu crap. Îl țin minte eu, nu trebuie să-l știe toată lumea.',
    picture: 'sunset angler',
    isHidden: true,
  },
  {
    author: 'pescar23',
    water: 'Lacul Snagov',
    name: 'Debarcaderul vechi',
    text: 'Încap trei lansete și două scaune. Dimineața e al pescarilor, după zece al rațelor.',
    picture: 'fog pier',
  },
  {
    author: 'ana',
    water: null,
    location: { latitude: 44.5583, longitude: 26.2716 },
    name: 'Canalul din spatele livezii',
    text: 'Doi metri lățime și plin de roșioară. Se ajunge numai pe jos, printre meri.',
    picture: 'noon reeds',
  },
  {
    author: 'ion',
    water: 'Dunărea la Zimnicea',
    name: 'Malul cu plopi',
    text: 'Avat dimineața, șalău după apus. Lăsați mașina sus, malul e moale.',
    picture: 'wide river',
  },
  {
    author: 'pescar04',
    water: 'Dunărea la Zimnicea',
    name: 'Digul de piatră',
    text: 'Avat la capătul digului, mreană la umbra lui. Încălțări bune, pietrele alunecă.',
    picture: 'river plain',
  },
  {
    author: 'ana',
    water: 'Lacul Cernica',
    name: 'Sub zidul mănăstirii',
    text: 'Lin și caras, în liniște deplină. Clopotele îi trezesc la șase, ca pe noi.',
    picture: 'autumn reeds',
  },
  {
    author: 'ana',
    water: 'Lacul Cernica',
    name: 'Plaja cu scoici',
    text: 'Fund tare și apă mică. Bun pentru copii, pentru scaun și pentru picioare.',
    picture: 'morning pier',
  },
  {
    author: 'ion',
    water: null,
    location: { latitude: 43.7421, longitude: 25.5893 },
    name: 'Groapa de nisip',
    text: 'Adâncă, limpede și plină de bibani. Nu e pe nicio hartă și așa să rămână.',
    picture: 'evening rods',
    isHidden: true,
  },
  {
    author: 'pescar33',
    water: 'Lacul Vidraru',
    name: 'La gura pârâului',
    text: 'Apa rece aduce păstrăvul aproape. Se ajunge pe potecă, o jumătate de oră.',
    picture: 'mountain morning',
  },
  {
    author: 'ana',
    water: 'Lacul Sărulești',
    name: 'Capătul digului',
    text: 'Vânt din față înseamnă crap la mal. Umbrela se ancorează de două ori.',
    picture: 'dawn boat',
  },
  {
    author: 'ana',
    water: 'Lacul Vidraru',
    name: 'La bolovani',
    text: 'Păstrăv la umbra stâncilor, dimineața devreme. Pantofi cu talpă aspră!',
    picture: 'mountain noon',
  },
  {
    author: 'ana',
    water: 'Complexul Razim-Sinoe',
    name: 'Gura canalului',
    text: 'Când bate dinspre mare, șalăul intră pe canal. Barca rămâne legată la pod.',
    picture: 'sea lagoon',
  },
  {
    author: 'ana',
    water: 'Lacul Izvorul Muntelui',
    name: 'Golful cu brazi',
    text: 'Biban la umbră, lipan la gura pârâului și niciun semnal la telefon. Trei motive.',
    picture: 'mountain morning',
  },
];
