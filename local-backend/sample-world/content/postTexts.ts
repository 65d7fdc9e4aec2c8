/*
 * Holds the wording of sample posts as plain data, grouped by who writes them: one list each for
 * two authors, a single post for a third, and one shared list for the crowd. A post joins its text
 * to a view and, where given, to a water by name and to a scripted exchange underneath. For the
 * shared list, tellOfOthers supplies what the data leaves out, the author and the time, from an
 * entry's position, so order matters there as much as wording. The views are checked by the
 * compiler, while the water names are plain strings.
 */
import type { ViewName } from '../pictures/album';
import type { Talk } from './catchTexts';

/**
 * One post without author or date. Text, picture, water and talk should describe the same scene,
 * as with the foggy morning at Snagov that has the view 'fog pier' and the water 'Lacul Snagov'.
 * The compiler checks the view name but accepts any string as a water, so a misspelt one shows up
 * no earlier than the lookup by name.
 */
export interface PostText {
  /**
   * Shown as written, in Romanian with its diacritics. Lengths differ on purpose of the data: the
   * lists mix one-line remarks with a full paragraph.
   */
  text: string;
  /**
   * Null stands for a post of words alone. The property can't be left out, so a new entry has to
   * decide: tellOfOthers turns a view into a list with one picture and null into an empty list.
   */
  picture: ViewName | null;
  /** The name of the water that it is about. */
  water?: string;
  /**
   * Exchanges in the order in which they are said. In each, the first string is a remark by
   * somebody else and the optional second one is the reply of the post's author, so ['Mulțumesc de
   * pont!'] stays unanswered. tellOfLikesAndComments adds general praise to catches but not to
   * posts, so under a post this is the whole conversation it tells.
   */
  talk?: readonly Talk[];
}

/**
 * None of these twelve posts brings a talk. Some details return elsewhere and have to change
 * together: pontoon 7 of Balta Verde also appears in REVIEW_OF_ANA and in a hidden entry of SPOTS,
 * and the first carp at Snagov, caught with the grandfather, matches the hidden spot 'Locul
 * bunicului'. A water is set on the first, second and last entries.
 */
export const POSTS_OF_ANA: readonly PostText[] = [
  {
    text: 'Răsăritul de azi de la Balta Verde. Peștii au dormit, dar cui îi pasă?',
    picture: 'dawn boat',
    water: 'Balta Verde',
  },
  {
    text: 'Caut companie pentru o partidă de 48 de ore în weekendul viitor. Avem pontonul 7, cafea și glume proaste.',
    picture: 'evening rods',
    water: 'Balta Verde',
  },
  {
    text: 'Rețeta mea de nadă pentru plătică: două părți de pesmet, o parte de turtă de floarea-soarelui, coriandru proaspăt măcinat și un praf de sare. Se udă de două ori, cu un sfert de oră între ele, și se trece prin sită. La urmă vin viermușii și porumbul din conservă. Bile cât o portocală, cinci la început, apoi câte una la fiecare jumătate de oră. Simplu și merge.',
    picture: null,
  },
  {
    text: 'Am strâns trei saci de gunoi de pe mal. Dacă fiecare ar duce acasă ce a adus, n-ar mai fi nevoie.',
    picture: 'morning pier',
  },
  {
    text: 'Ploaia bate în cort, swingerii stau nemișcați. Nicăieri nu dorm mai bine.',
    picture: 'night tent',
  },
  {
    text: 'Ce fir folosiți toamna la crap? Eu am trecut la 0,32 și parcă rupe mai puțin în scoici.',
    picture: null,
  },
  {
    text: 'Lecția de azi: nu pleca de lângă lansete nici măcar cinci minute.',
    picture: 'noon reeds',
  },
  { text: 'Stuful începe să se îngălbenească. Vine vremea știucii!', picture: 'autumn boat' },
  { text: 'Am dus-o pe mama la pescuit. A prins mai mult decât mine.', picture: 'sunset angler' },
  {
    text: 'Baltă ca oglinda și liniște deplină. Dacă aveți o zi proastă, veniți aici.',
    picture: 'fog pier',
  },
  { text: 'Mulinetă nouă! Prima ieșire cu ea e sâmbătă, țineți-mi pumnii.', picture: null },
  {
    text: 'Zece ani de când am prins primul crap, cu bunicul, la Snagov. Tot acolo mă întorc.',
    picture: 'sunset reeds',
    water: 'Lacul Snagov',
  },
];

/**
 * All but the last of these six posts have a talk, and the replies speak in the voice of the
 * post's author. The first shows both forms: a question answered with 'La primul rând de sălcii.'
 * and a word of thanks that gets no reply. Three entries name a water, the others leave it open.
 */
export const POSTS_OF_ION: readonly PostText[] = [
  {
    text: 'Dunărea a crescut cu jumătate de metru. Avatul e la mal, la gura canalelor.',
    picture: 'river plain',
    water: 'Dunărea la Zimnicea',
    talk: [['Până unde a ajuns?', 'La primul rând de sălcii.'], ['Mulțumesc de pont!']],
  },
  {
    text: 'Am pierdut azi patru năluci în același buștean. A cincea a adus șalăul.',
    picture: null,
    talk: [['Cunosc bușteanul. Are și două de-ale mele.', 'Împărțim prada când scade apa.']],
  },
  {
    text: 'Snagov la prima oră: ceață, liniște și vidre. Da, vidre!',
    picture: 'fog pier',
    water: 'Lacul Snagov',
    talk: [['Vidrele au prins ceva?', 'Mai mult decât mine.']],
  },
  {
    text: 'Vând sau schimb lansetă de 2,40 m, 10–30 g. Aproape nouă, am dat de două ori cu ea în portieră.',
    picture: null,
    talk: [['Cât ceri pe ea?', 'Două sute, cu tot cu povești.'], ['Și portiera cum e?']],
  },
  {
    text: 'Se deschide sezonul la știucă. Cine vine la Căldărușani?',
    picture: 'autumn reeds',
    water: 'Lacul Căldărușani',
    talk: [['Eu! Aduc cafeaua.', 'Atunci eu aduc gogoșile.']],
  },
  { text: 'Pe lac, cu barca și termosul. Nu-mi trebuie altceva.', picture: 'autumn boat' },
];

/**
 * A single object, not a list, so code that expects a list has to wrap it. Its talk gives the
 * first question an answer and leaves the second remark, a compliment, as the last word.
 */
export const POST_OF_MIHAI: PostText = {
  text: 'Băieții au prins azi primii lor bibani. Eu am descurcat fire toată ziua și a fost cea mai frumoasă partidă din viața mea.',
  picture: 'morning pier',
  water: 'Lacul Snagov',
  talk: [
    ['Câți ani au băieții?', 'Șase și nouă. Deja negociază cine ține minciogul.'],
    ['Frumos, Mihai! Amintiri pentru toată viața.'],
  ],
};

/**
 * tellOfOthers reads meaning from the position here. Entry number n goes to OTHERS[(n * 2) %
 * OTHERS.length] and is dated 1 + n * 3 days back, so the first is a day old and the last of the
 * 22, with n = 21, is 64 days old. Inserting an entry in the middle therefore gives all later ones
 * another author and an older date; appending leaves them as they are. Waters may lie outside
 * PLACES, as 'Siretul la Bacău' does, but waterNamed must be able to find them.
 */
export const POSTS_OF_OTHERS: readonly PostText[] = [
  {
    text: 'Apă mare pe Siret, tulbure ca o cafea cu lapte. Mai așteptăm câteva zile.',
    picture: 'river hills',
    water: 'Siretul la Bacău',
    talk: [['Scade deja, azi am văzut pietrele.', 'Atunci sâmbătă sunt acolo!']],
  },
  {
    text: 'Deschidem concursul de feeder duminică la ora șapte. Mai sunt patru locuri!',
    picture: 'noon reeds',
    water: 'Lacul Snagov',
    talk: [
      ['Mai e loc pentru cineva la început de drum?', 'Sigur! Te așteptăm la șapte fără un sfert.'],
      ['Care e taxa?', 'Cincizeci de lei, cu tot cu ciorbă.'],
    ],
  },
  {
    text: 'Întrebare pentru cei cu experiență: viermuși roșii sau albi la roșioară?',
    picture: null,
    talk: [
      ['Albi, câte unul singur.'],
      ['Roșii, dacă apa e tulbure.', 'Mulțumesc! Iau din amândoi.'],
    ],
  },
  {
    text: 'Lacul Roșu, dimineața devreme. Merită drumul chiar și fără undiță.',
    picture: 'mountain morning',
    water: 'Lacul Roșu',
    talk: [['Se găsește ușor cazare?', 'În timpul săptămânii, da.']],
  },
  {
    text: 'Am găsit o cutie cu momeli la Cernica, pe malul dinspre mănăstire. Cine a pierdut-o să-mi scrie.',
    picture: null,
    water: 'Lacul Cernica',
    talk: [['Cred că e a mea! Are o gâscă desenată pe capac?', 'Chiar așa! Hai după ea.']],
  },
  {
    text: 'Prima noapte la somn din anul acesta. Cât am tremurat, atâta am râs.',
    picture: 'night tent',
    talk: [['Și somnul?', 'El a dormit.']],
  },
  {
    text: 'Păstrăvul urcă. Apa are opt grade și nicio umbră de om pe vale.',
    picture: 'mountain river',
    talk: [['Opt grade? Îmi iau două perechi de șosete.']],
  },
  {
    text: 'Cu barca pe Razim, la doi pași de pelicani. Țara asta e un vis.',
    picture: 'dawn boat',
    water: 'Complexul Razim-Sinoe',
    talk: [['Anul ăsta vin și eu, promit.', 'Așa ai zis și anul trecut!']],
  },
  {
    text: 'Mi-a luat trei ierni să-mi fac singur plutele. Ieri au mers toate.',
    picture: null,
    talk: [['Din ce le faci?', 'Balsa și tije de carbon.'], ['Pune o poză cu ele!']],
  },
  {
    text: 'La Vidraru bate vântul de te ia cu tot cu scaun. Lipanul însă mușcă.',
    picture: 'mountain noon',
    water: 'Lacul Vidraru',
    talk: [['Scaunul meu l-a găsit cineva?', 'Un verde? Tocmai a trecut pe lângă baraj.']],
  },
  {
    text: 'Tabără de trei zile pe Dunăre, la Zimnicea. Țânțarii au câștigat la puncte.',
    picture: 'sunset angler',
    water: 'Dunărea la Zimnicea',
    talk: [['Lavandă și fum de foc, merge de fiecare dată.', 'Au râs de lavandă.']],
  },
  {
    text: 'Sfat gratuit: verificați permisul înainte să plecați de acasă, nu după o sută de kilometri.',
    picture: null,
    talk: [['Spune drept, câți kilometri ai făcut?', 'O sută. Plus o sută înapoi.']],
  },
  {
    text: 'Seara asta pe malul Oltului. Fără pește, fără regrete.',
    picture: 'evening rods',
    water: 'Oltul la Turnu Măgurele',
    talk: [['Fără pește mai merge, fără cafea nu.']],
  },
  {
    text: 'Copiii au învățat azi nodul palomar. Mâine îi învăț și răbdarea.',
    picture: 'morning pier',
    water: 'Lacul Snagov',
    talk: [['La lecția de răbdare vin și eu!']],
  },
  {
    text: 'Pentru cine vine prima dată la Snagov: permisul se ia de cu seară, iar mașina rămâne la debarcader, nu pe iarbă. Pe malul dinspre pădure aveți umbră toată ziua, dar apă adâncă abia la treizeci de metri. Pe celălalt mal e invers: doi metri chiar lângă stuf și soare până seara. Știuca stă la umbra nuferilor, plătica pe fundul tare din fața insulei. Luați un sac de gunoi și lăsați locul ca pentru prieteni!',
    picture: 'noon reeds',
    water: 'Lacul Snagov',
    talk: [['Asta da fișă! O tipăresc.', 'Să nu uiți s-o iei înapoi de pe mal.']],
  },
  {
    text: 'Ceață atât de deasă la Snagov, încât am nădit o oră barca vecinului.',
    picture: 'fog pier',
    water: 'Lacul Snagov',
    talk: [['Eu eram! Mulțumesc pentru porumb.']],
  },
  {
    text: 'O familie de lebede s-a mutat lângă debarcader. Țineți câinii aproape, vă rog.',
    picture: 'morning pier',
    water: 'Lacul Snagov',
  },
  {
    text: 'Caut loc într-o barcă, duminică, la Snagov. Vin cu vâsle, ciorbă și gura închisă.',
    picture: null,
    water: 'Lacul Snagov',
    talk: [['Ce ciorbă?', 'De perișoare.'], ['Ai loc. Ne vedem la cinci!']],
  },
  {
    text: 'Apa la Snagov s-a limpezit până la un metru. Fire subțiri și năluci mici!',
    picture: null,
    water: 'Lacul Snagov',
  },
  {
    text: 'Mi-am uitat scaunul roșu la Snagov, sub sălcii. Dacă îl găsiți, stați liniștiți pe el până ajung.',
    picture: 'sunset reeds',
    water: 'Lacul Snagov',
    talk: [['Stau pe el chiar acum. E bun.']],
  },
  {
    text: 'Trei ore fără o mișcare, apoi două plătici deodată. Snagovul are umor.',
    picture: null,
    water: 'Lacul Snagov',
  },
  {
    text: 'Fiul meu a dat azi prima lui lansare la Snagov. Cu tot cu lansetă. Caut scafandru.',
    picture: 'autumn boat',
    water: 'Lacul Snagov',
    talk: [['Important e că a aruncat departe!', 'Recordul familiei.']],
  },
];
