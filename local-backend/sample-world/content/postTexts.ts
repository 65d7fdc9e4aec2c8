import type { ViewName } from '../pictures/album';

export interface PostText {
  text: string;
  picture: ViewName | null;
}

export const POSTS_OF_ANA: readonly PostText[] = [
  {
    text: 'Răsăritul de azi de la Balta Verde. Peștii au dormit, dar cui îi pasă?',
    picture: 'dawn boat',
  },
  {
    text: 'Caut companie pentru o partidă de 48 de ore în weekendul viitor. Avem pontonul 7, cafea și glume proaste.',
    picture: 'evening rods',
  },
  {
    text: 'Rețeta mea de nadă pentru plătică: pesmet, turtă de floarea-soarelui, coriandru și un praf de sare. Simplu și merge.',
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
  },
];

export const POSTS_OF_ION: readonly PostText[] = [
  {
    text: 'Dunărea a crescut cu jumătate de metru. Avatul e la mal, la gura canalelor.',
    picture: 'river plain',
  },
  {
    text: 'Am pierdut azi patru năluci în același buștean. A cincea a adus șalăul.',
    picture: null,
  },
  { text: 'Snagov la prima oră: ceață, liniște și vidre. Da, vidre!', picture: 'fog pier' },
  {
    text: 'Vând sau schimb lansetă de 2,40 m, 10–30 g. Aproape nouă, am dat de două ori cu ea în portieră.',
    picture: null,
  },
  { text: 'Se deschide sezonul la știucă. Cine vine la Căldărușani?', picture: 'autumn reeds' },
  { text: 'Toamnă pe lac, cu barca și termosul. Nu-mi trebuie altceva.', picture: 'autumn boat' },
];

export const POST_OF_MIHAI: PostText = {
  text: 'Băieții au prins azi primii lor bibani. Eu am dezlegat fire toată ziua și a fost cea mai frumoasă partidă din viața mea.',
  picture: 'morning pier',
};

export const POSTS_OF_OTHERS: readonly PostText[] = [
  {
    text: 'Apă mare pe Siret, tulbure ca o cafea cu lapte. Mai așteptăm câteva zile.',
    picture: 'river hills',
  },
  {
    text: 'Deschidem concursul de feeder duminică la ora șapte. Mai sunt patru locuri!',
    picture: 'noon reeds',
  },
  {
    text: 'Întrebare pentru cei cu experiență: viermuși roșii sau albi la roșioară?',
    picture: null,
  },
  {
    text: 'Lacul Roșu, dimineața devreme. Merită drumul chiar și fără undiță.',
    picture: 'mountain morning',
  },
  {
    text: 'Am găsit o cutie cu momeli la Cernica, pe malul dinspre mănăstire. Cine a pierdut-o să-mi scrie.',
    picture: null,
  },
  {
    text: 'Prima noapte la somn din anul acesta. Cât am tremurat, atâta am râs.',
    picture: 'night tent',
  },
  {
    text: 'Păstrăvul urcă. Apa are opt grade și nicio umbră de om pe vale.',
    picture: 'mountain river',
  },
  { text: 'Cu barca pe Razim, la doi pași de pelicani. Țara asta e un vis.', picture: 'dawn boat' },
  { text: 'Mi-a luat trei ierni să-mi fac singur plutele. Ieri au mers toate.', picture: null },
  {
    text: 'La Vidraru bate vântul de te ia cu tot cu scaun. Lipanul însă mușcă.',
    picture: 'mountain noon',
  },
  {
    text: 'Tabără de trei zile pe Dunăre, la Zimnicea. Țânțarii au câștigat la puncte.',
    picture: 'sunset angler',
  },
  {
    text: 'Sfat gratuit: verificați permisul înainte să plecați de acasă, nu după o sută de kilometri.',
    picture: null,
  },
  { text: 'Seara asta pe malul Oltului. Fără pește, fără regrete.', picture: 'evening rods' },
  {
    text: 'Copiii au învățat azi nodul palomar. Mâine îi învăț și răbdarea.',
    picture: 'morning pier',
  },
];

export interface SpotText extends PostText {
  name: string;
  picture: ViewName;
}

export const SPOTS_OF_ANA: readonly SpotText[] = [
  {
    name: 'Colțul cu nuferi',
    text: 'Mal înclinat, doi metri de apă la cinci pași. Crap dimineața, lin spre seară.',
    picture: 'noon reeds',
  },
  {
    name: 'La salcia căzută',
    text: 'Adăpost bun când bate vântul din nord. Atenție la crengile de sub apă!',
    picture: 'sunset reeds',
  },
];
