/*
 * Holds the wording of sample reviews as compact tuples, in lists for one pond, for other waters
 * and for spots, with two single reviews by known authors. tellOfReviews deals the general list
 * out by index and places the two single ones by hand, which is why the general texts name no
 * water.
 */
import type { ViewName } from '../pictures/album';

/**
 * Text comes before the pictures, so a rating without words still needs null in second place, as
 * in [5, null]. Ratings used here run from 2 to 5; the type allows any number.
 */
export type ReviewText = readonly [rating: number, text: string | null, ...pictures: ViewName[]];

/**
 * Twelve ratings with a sum of 51, a mean of 4.25, so a new entry shifts that mean. Texts may
 * mention this pond's own details, such as pontoon 12.
 */
export const REVIEWS_OF_BALTA_VERDE: readonly ReviewText[] = [
  [
    5,
    'Baltă îngrijită, pontoane solide și oameni de treabă. Am prins trei crapi într-o noapte.',
    'pond noon',
    'evening rods',
    'night tent',
  ],
  [5, 'Cea mai curată baltă din jurul Bucureștiului. Toaletele sunt impecabile, lucru rar!'],
  [4, 'Pește mult și frumos. Ar mai trebui puțină umbră pe malul dinspre sud.', 'pond noon'],
  [5, 'Ne-am întors a treia oară vara aceasta. Copiii nu mai vor la mare.'],
  [4, 'Prețuri corecte și regulament clar. Seara se aude puțin șoseaua.'],
  [3, 'Frumos locul, dar în weekend e plin. Rezervați din timp.'],
  [5, null],
  [5, 'Paznicul ne-a ajutat la trei noaptea cu un crap de paisprezece kile. Respect!'],
  [4, 'Pontonul 12 e cel mai bun. Acum v-am spus și vouă.'],
  [2, 'Două zile fără nicio trăsătură. Poate am nimerit eu prost, dar m-am întors supărat.'],
  [5, 'Liniște, nuferi și crapi cât ușa. Ce să mai vrei?', 'noon reeds', 'sunset angler'],
  [4, 'Bucătăria e simplă și bună. Saramura de crap merită drumul.'],
];

/**
 * tellOfReviews picks entry (water + i * 3) % length with i up to 3. With ten entries the offsets
 * 0, 3, 6 and 9 differ, so no water gets a text twice; with nine, the fourth would repeat the
 * first.
 */
export const REVIEWS_OF_OTHERS: readonly ReviewText[] = [
  [5, 'Loc de vis la prima oră a dimineții.', 'dawn boat', 'fog pier'],
  [4, 'Acces ușor cu mașina, pește variat.'],
  [4, null],
  [3, 'Frumos, dar e mult gunoi pe malul de nord. Hai să-l strângem!'],
  [5, 'Aici mi-am prins recordul. Nu pot fi obiectiv.'],
  [4, 'Apă curată și mult loc. Luați apă de băut la voi.'],
  [3, 'Drumul e rău după ploaie, dar merită.'],
  [5, 'Revin în fiecare toamnă la răpitor.', 'autumn reeds'],
  [2, 'Prea multă lume în weekend.'],
  [4, 'Seara, când se liniștește vântul, e o minune.'],
];

/**
 * No text names its spot, so wording has to stay general here too.
 */
export const REVIEWS_OF_SPOTS: readonly ReviewText[] = [
  [5, 'Exact cum scrie. Am prins doi lini până la prânz.'],
  [4, 'Loc bun, dar încap doar doi oameni. Veniți devreme.', 'morning pier'],
  [5, null],
  [3, 'Frumos, însă e greu de ajuns cu scaunul și lansetele.'],
  [4, 'Adânc aproape de mal. Cu copii mici, atenție!'],
];

/** Of Balta Verde. */
export const REVIEW_OF_ANA: ReviewText = [
  5,
  'A doua mea casă. Pontonul 7, răsăritul și cafeaua lui nea Nelu: mai mult nu-mi trebuie.',
  'dawn boat',
  'evening rods',
];

/** Of Lacul Snagov. */
export const REVIEW_OF_ION: ReviewText = [
  4,
  'Știucă este, trebuie doar căutată. În weekend veniți înaintea bărcilor cu motor.',
  'fog pier',
];
