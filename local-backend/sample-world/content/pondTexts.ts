/*
 * Describes four made-up private ponds in full: prices, contacts, rules, closures, posts, stands
 * and fish. All follow one interface, and between them they cover the cases a pond can be in, from
 * long lists to empty ones and from fixed hours to none at all. Owners are given as uids that
 * people.ts derives from the position of a row, so the two files depend on each other. Closures
 * are given as days relative to today, which keeps them current whenever the data is built. The
 * ponds are collected in one list at the end, and one of them is also exported by itself.
 */
import type { ViewName } from '../pictures/album';
import type { SpeciesId } from './species';

/**
 * "as const" turns the names into literal types, so the closed days of a pond can only be one of
 * these seven and a misspelt day fails to compile.
 */
export const DAYS = [
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
  'sunday',
] as const;

/**
 * Lists of tuples keep the long tables below readable; the labels in the types tell which position
 * holds what. All lists are readonly and may be empty.
 */
export interface PondText {
  name: string;
  /**
   * A uid, not a name. For these ponds it is one of the numbered people, so pescar30 means the
   * 30th row of the table in people.ts.
   */
  owner: string;
  description: string;
  /** Null for day and night. */
  hours: { from: number; to: number; closed: readonly (typeof DAYS)[number][] } | null;
  /**
   * A price of 0 is a real value, used for children who fish free of charge, so it must not be
   * treated as a missing price.
   */
  services: readonly (readonly [name: string, description: string, price: number])[];
  contacts: readonly (readonly [name: string, role: string, phoneNumber: string])[];
  regulations: readonly (readonly [title: string, url: string])[];
  /** From today on, and how long. */
  inactivePeriods: readonly (readonly [inDays: number, days: number, description: string])[];
  /**
   * The picture names a view from the album instead of a file, and the compiler checks that the
   * view exists.
   */
  posts: readonly { text: string; picture: ViewName }[];
  stands: readonly string[];
  /**
   * Only ids known to the species list are accepted, so a new fish has to be added there first.
   */
  species: readonly SpeciesId[];
}

/**
 * The fullest of the ponds, with 25 services and something in every list. Its stands are partly
 * generated: Array.from counts from index 0, so the twelve names run from "Pontonul 1" to
 * "Pontonul 12", and two named stands bring the total to 14. One of the posts speaks of numbers 5
 * and 6, so the generated part must not become shorter than six. The closures run from day 21 to
 * day 24 and from day 75 to day 105, counted from today.
 */
export const BALTA_VERDE: PondText = {
  name: 'Balta Verde',
  /** Emil Hanganu. */
  owner: 'pescar30',
  description:
    'Baltă privată de patru hectare, la douăzeci de minute de București. Crap, amur, somn și ' +
    'știucă, pontoane acoperite, curent electric și liniște. Se pescuiește numai în sistem ' +
    '„prinde și eliberează”, cu saltea de primire și dezinfectant.',
  hours: { from: 7, to: 21, closed: ['monday'] },
  services: [
    ['Partidă de zi', 'De la 7:00 la 19:00, două lansete.', 90],
    ['Partidă de noapte', 'De la 19:00 la 7:00, două lansete.', 110],
    ['Partidă de 24 de ore', 'Trei lansete, ponton inclus.', 160],
    ['Partidă de 48 de ore', 'Trei lansete, ponton inclus.', 290],
    ['Partidă de 72 de ore', 'Trei lansete, ponton inclus.', 400],
    ['Partidă de weekend', 'De vineri la 18:00 până duminică la 18:00.', 320],
    ['Lansetă suplimentară', 'Pe zi, cel mult una.', 30],
    ['Copil sub 14 ani', 'O vargă, însoțit de un adult.', 0],
    ['Însoțitor', 'Fără drept de pescuit.', 20],
    ['Ponton acoperit', 'Masă, bănci și priză.', 50],
    ['Căsuță de lemn, 2 persoane', 'Pe noapte, cu lenjerie.', 180],
    ['Căsuță de lemn, 4 persoane', 'Pe noapte, cu lenjerie și baie.', 280],
    ['Loc de cort', 'Pe noapte, cu acces la dușuri.', 40],
    ['Loc pentru rulotă', 'Pe noapte, cu curent electric.', 70],
    ['Închiriere lansetă', 'Lansetă, mulinetă și montură.', 35],
    ['Închiriere rod-pod', 'Cu trei avertizoare.', 30],
    ['Închiriere barcă', 'Numai pentru nădire, o oră.', 40],
    ['Închiriere saltea de primire', 'Obligatorie pentru crap.', 15],
    ['Închiriere minciog', 'De 42 de inci.', 15],
    ['Nadă de casă', 'Găleată de 5 kg, porumb și pelete.', 45],
    ['Boilies', 'Pungă de 1 kg, căpșună sau scoică.', 55],
    ['Lemne de foc', 'Un sac, numai în locurile amenajate.', 25],
    ['Grătar', 'Cu masă și umbrar, jumătate de zi.', 60],
    ['Saramură de crap', 'Cu mămăligă și mujdei.', 42],
    ['Cafea la ponton', 'O aducem noi, până la ora 22:00.', 10],
  ],
  contacts: [
    ['Emil Hanganu', 'Administrator', '+40 700 000 101'],
    ['Mirela Hanganu', 'Rezervări', '+40 700 000 102'],
    ['Nelu Dobre', 'Paznic de noapte', '+40 700 000 103'],
  ],
  regulations: [
    ['Regulament de pescuit', 'https://example.com/balta-verde/regulament.pdf'],
    ['Regulament de concurs', 'https://example.com/balta-verde/concursuri.pdf'],
  ],
  inactivePeriods: [
    [21, 3, 'Concurs privat de crap.'],
    [75, 30, 'Pauză pentru popularea cu pește.'],
  ],
  posts: [
    {
      text: 'Am populat balta cu opt sute de kilograme de crap între trei și șase kile. Pescuitul se redeschide vineri!',
      picture: 'pond noon',
    },
    {
      text: 'Pontoanele 5 și 6 au acoperiș nou. Vă așteptăm!',
      picture: 'morning pier',
    },
  ],
  stands: [
    ...Array.from({ length: 12 }, (_, index) => `Pontonul ${index + 1}`),
    'Standul de la stuf',
    'Standul VIP',
  ],
  species: ['crap', 'amur', 'caras', 'novac', 'somn', 'stiuca', 'salau', 'lin'],
};

/**
 * The pond without opening hours: null means it is open day and night, which its description and
 * the second contact also say. It has no planned closures either, so its inactivePeriods list is
 * empty.
 */
const TREI_STEJARI: PondText = {
  name: 'Balta Trei Stejari',
  /** Viorel Tănase. */
  owner: 'pescar28',
  description:
    'Șase hectare de apă, trei stejari bătrâni și niciun program: veniți când vreți, plecați ' +
    'când puteți. Crap mare, amur și multă umbră. Toate capturile se eliberează.',
  hours: null,
  services: [
    ['Partidă de 12 ore', 'Două lansete, la orice oră.', 80],
    ['Partidă de 24 de ore', 'Trei lansete.', 140],
    ['Partidă de 48 de ore', 'Trei lansete.', 250],
    ['Lansetă suplimentară', 'Pe zi.', 25],
    ['Copil sub 12 ani', 'O vargă, însoțit de un adult.', 0],
    ['Însoțitor', 'Fără drept de pescuit.', 15],
    ['Căsuță, 3 persoane', 'Pe noapte, cu sobă și lenjerie.', 200],
    ['Loc de cort', 'Sub stejari, cu apă curentă aproape.', 30],
    ['Închiriere saltea și minciog', 'Obligatorii pentru crap.', 25],
    ['Ciorbă de pește', 'Sâmbăta și duminica, la ceaun.', 28],
  ],
  contacts: [
    ['Viorel Tănase', 'Administrator', '+40 700 000 111'],
    ['Paza bălții', 'Zi și noapte', '+40 700 000 112'],
  ],
  regulations: [['Regulament de pescuit', 'https://example.com/trei-stejari/regulament.pdf']],
  inactivePeriods: [],
  posts: [
    {
      text: 'De azi avem lumină la toate standurile. Stejarii rămân în întuneric, așa le place.',
      picture: 'evening rods',
    },
  ],
  stands: ['Standul de la stejari', 'Standul de la izvor', 'Digul mic'],
  species: ['crap', 'amur', 'caras', 'biban'],
};

/**
 * The sparse case: no regulations, no posts and no stands. Its empty closed list differs from null
 * hours: the pond has opening hours, 6 to 20, and keeps them on all seven days. Its one closure
 * starts in 40 days and ends in 54.
 */
const IAZUL_CU_NUFERI: PondText = {
  name: 'Iazul cu Nuferi',
  /** Anca Roșca. */
  owner: 'pescar33',
  description:
    'Iaz mic și liniștit, cu lin, caras și roșioară. Se pescuiește numai la plută, de pe ' +
    'podețe de lemn. Nuferii nu se rup, nici măcar pentru doamne.',
  hours: { from: 6, to: 20, closed: [] },
  services: [
    ['Partidă de zi', 'O vargă, de la răsărit la apus.', 45],
    ['Partidă de jumătate de zi', 'Până la ora 13:00 sau după.', 30],
    ['Închiriere vargă', 'Cu plută și cârlige de rezervă.', 15],
    ['Râme', 'O cutie, adunate azi.', 8],
  ],
  contacts: [['Anca Roșca', 'Rezervări', '+40 700 000 121']],
  regulations: [],
  inactivePeriods: [[40, 14, 'Curățăm iazul și reparăm podețele.']],
  posts: [],
  stands: [],
  species: ['lin', 'caras', 'rosioara', 'crap'],
};

/**
 * The pond that is closed at this very moment. The negative start in [-1, 4] lies one day in the
 * past, and four days from there end three days from now, so today falls inside the period. The
 * second closure runs from day 90 to day 135. It is also the one with two closed days in the week,
 * so code cannot assume a single one.
 */
const LA_RACHITA: PondText = {
  name: 'Balta La Răchită',
  /** Corina Mocanu. */
  owner: 'pescar25',
  description:
    'Baltă de familie, cu loc de joacă, grătar și un paznic care știe toate poveștile. Știucă ' +
    'și biban la năluci, caras la plută.',
  hours: { from: 7, to: 19, closed: ['monday', 'tuesday'] },
  services: [
    ['Partidă de zi', 'Două lansete.', 60],
    ['Partidă de răpitor', 'Numai năluci cu un singur cârlig, fără barbă.', 70],
    ['Bilet de familie', 'Doi adulți și copiii lor, trei varge.', 100],
    ['Grătar', 'Cu lemne și masă la umbră.', 40],
    ['Închiriere barcă', 'O oră, vâslele sunt incluse.', 35],
    ['Pește la pachet', 'Caras și crap, pe kilogram.', 25],
  ],
  contacts: [
    ['Corina Mocanu', 'Proprietară', '+40 700 000 131'],
    ['Toader Mocanu', 'Paznic', '+40 700 000 132'],
  ],
  regulations: [['Regulament de pescuit', 'https://example.com/la-rachita/regulament.pdf']],
  inactivePeriods: [
    [-1, 4, 'Populăm cu știucă. Ne vedem după!'],
    [90, 45, 'Balta se odihnește.'],
  ],
  posts: [],
  stands: ['Malul cu răchită', 'Podul'],
  species: ['stiuca', 'biban', 'caras', 'crap'],
};

/** The ponds that tell more than a name. */
export const PONDS: readonly PondText[] = [BALTA_VERDE, TREI_STEJARI, IAZUL_CU_NUFERI, LA_RACHITA];
