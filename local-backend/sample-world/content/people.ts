/** Everybody here is made up. All sign in with the password "parola1". */
export interface Person {
  /**
   * The key by which other sample data refers to a person, such as the owner of a pond.
   */
  uid: string;
  email: string;
  firstName: string;
  lastName: string;
  username: string;
  isWoman: boolean;
  /**
   * Null when the person has written nothing about themselves, which is the case for some of the
   * people below.
   */
  description: string | null;
}

/**
 * Short form for the table below; uid, email and description are not given here but worked out
 * from the row's position.
 */
type Row = [firstName: string, lastName: string, username: string, sex: 'f' | 'm'];

/**
 * The order matters, because a row's position decides the uid: the 30th row becomes pescar30. The
 * pond texts name their owners by such uids, so new rows belong at the end; one inserted earlier
 * would hand the ponds to other people.
 */
const ANGLERS: readonly Row[] = [
  ['Andrei', 'Munteanu', 'andrei.munteanu', 'm'],
  ['Ștefan', 'Dumitrescu', 'stefan_feeder', 'm'],
  ['Cristina', 'Băcilă', 'cristina.bacila', 'f'],
  ['Radu', 'Țurcanu', 'radu.pe.dunare', 'm'],
  ['Ioana', 'Șerban', 'ioana.serban', 'f'],
  ['Gheorghe', 'Crișan', 'nea.gigi', 'm'],
  ['Marius', 'Bălan', 'marius.crapar', 'm'],
  ['Vasile', 'Pădurariu', 'vasile.padurariu', 'm'],
  ['Alexandra', 'Neagu', 'alexandra.neagu', 'f'],
  ['Florin', 'Stănescu', 'florin_spinning', 'm'],
  ['Daniela', 'Văduva', 'dana.vaduva', 'f'],
  ['Cătălin', 'Rusu', 'catalin.rusu', 'm'],
  ['Sorin', 'Moldoveanu', 'sorin.moldoveanu', 'm'],
  ['Bogdan', 'Lăzărescu', 'bogdan.musca', 'm'],
  ['Mădălina', 'Ciobanu', 'mada.ciobanu', 'f'],
  ['Nicolae', 'Oprișan', 'nicu.oprisan', 'm'],
  ['Tudor', 'Ilie', 'tudor.ilie', 'm'],
  ['Raluca', 'Drăghici', 'raluca.draghici', 'f'],
  ['Lucian', 'Petruș', 'lucian.petrus', 'm'],
  ['Dănuț', 'Cojocaru', 'danut.somnar', 'm'],
  ['Simona', 'Ungureanu', 'simona.ungureanu', 'f'],
  ['Costel', 'Bârsan', 'costel.barsan', 'm'],
  ['Adrian', 'Zamfir', 'adi.zamfir', 'm'],
  ['Ovidiu', 'Fărcaș', 'ovidiu.farcas', 'm'],
  ['Corina', 'Mocanu', 'corina.mocanu', 'f'],
  ['Petru', 'Sârbu', 'petru.sarbu', 'm'],
  ['Răzvan', 'Chiriță', 'razvan.chirita', 'm'],
  ['Viorel', 'Tănase', 'viorel.tanase', 'm'],
  ['Laura', 'Enache', 'laura.enache', 'f'],
  ['Emil', 'Hanganu', 'emil.hanganu', 'm'],
  ['Grigore', 'Ciocan', 'grig.ciocan', 'm'],
  ['Ionuț', 'Preda', 'ionut.preda', 'm'],
  ['Anca', 'Roșca', 'anca.rosca', 'f'],
  ['Dorin', 'Văcaru', 'dorin.vacaru', 'm'],
  ['Mircea', 'Șandru', 'mircea.sandru', 'm'],
  ['Liviu', 'Pârvu', 'liviu.parvu', 'm'],
  ['Oana', 'Stoica', 'oana.stoica', 'f'],
  ['Silviu', 'Gâlcă', 'silviu.galca', 'm'],
  ['Traian', 'Bucur', 'traian.bucur', 'm'],
  ['Iulian', 'Călin', 'iulian.calin', 'm'],
];

/**
 * Handed out in turn by row. The two nulls belong to the cycle and leave some people without a
 * description.
 */
const MOTTOES = [
  'Fir întins!',
  'Pescuiesc de când mă știu. Prind, fotografiez, eliberez.',
  'Mai bine o zi proastă la baltă decât una bună la birou.',
  null,
  'Feeder, method și multă cafea.',
  'Spinning pe râuri, iarna la legat muște.',
  null,
  'Crapul nu știe ce zi e. Eu da: e zi de pescuit.',
];

export const ANA: Person = {
  uid: 'ana',
  email: 'ana@lumaro.test',
  firstName: 'Ana',
  lastName: 'Pop',
  username: 'ana.pop',
  isWoman: true,
  description: 'Crap la Balta Verde, știucă la Snagov și răsărituri peste tot.',
};

export const ION: Person = {
  uid: 'ion',
  email: 'ion@lumaro.test',
  firstName: 'Ion',
  lastName: 'Popa',
  username: 'ion.popa',
  isWoman: false,
  description: 'Pescar de răpitori. Mereu cu o lansetă în portbagaj.',
};

/**
 * The case of a description at full length, to be kept when the text is edited.
 */
export const MIHAI: Person = {
  uid: 'mihai',
  email: 'mihai@lumaro.test',
  firstName: 'Mihai',
  lastName: 'Ionescu',
  username: 'mihai.ionescu',
  isWoman: false,
  // As long as a description may be.
  description:
    'Pescar de weekend, tată a doi băieți care știu deja să-și lege singuri cârligul. ' +
    'Iubesc crapul, dar și o vargă ușoară pe marginea stufului. Eliberez tot ce prind și las ' +
    'malul mai curat decât l-am găsit. Dacă ne vedem la baltă, cafeaua e la mine. Hai!',
};

/**
 * The named person without a description, the counterpart to the longest one above.
 */
export const ELENA: Person = {
  uid: 'elena',
  email: 'elena@lumaro.test',
  firstName: 'Elena',
  lastName: 'Radu',
  username: 'elena.radu',
  isWoman: true,
  description: null,
};

/**
 * Built once when the module loads, in the order of ANGLERS, so index n here is always the person
 * numbered n + 1.
 */
export const OTHERS: readonly Person[] = ANGLERS.map(
  ([firstName, lastName, username, sex], index) => {
    // Counts from one and pads to two digits: index 0 gives pescar01 and index 29 gives pescar30.
    // The email is built from the same uid, so both are as unique as the position.
    const uid = `pescar${String(index + 1).padStart(2, '0')}`;
    // The eight mottoes repeat, so each one goes to five of the 40 people. Index 11 gives 11 % 8 =
    // 3, which is a null, so pescar12 has no description. The fallback turns a missing element
    // into null, as the type of description does not allow undefined.
    const description = MOTTOES[index % MOTTOES.length] ?? null;
    const isWoman = sex === 'f';
    return {
      uid,
      email: `${uid}@lumaro.test`,
      firstName,
      lastName,
      username,
      isWoman,
      description,
    };
  },
);

/**
 * The four named people come first, so index 4 here is index 0 in OTHERS.
 */
export const PEOPLE: readonly Person[] = [ANA, ION, MIHAI, ELENA, ...OTHERS];

/** So that every level occurs: no level yet, each of the twelve, and beyond the last. */
export const POINTS_OF_OTHERS = [
  1200, 320, 40, 16500, 750, 60000, 54300, 3100, 5, 7300, 0, 10400, 520, 31200, 150, 41000, 880,
  280, 5200, 24800, 410, 1900, 8600, 3, 610, 35500, 3900, 45500, 680, 28900, 50600, 480, 2700, 5900,
  39800, 960, 4800, 49900, 9800, 58200,
];
