import type { SpeciesId } from './species';

/** What anglers write under their catches. */
export const CATCH_TEXTS: Record<SpeciesId, readonly [string, ...string[]]> = {
  crap: [
    'Crap sălbatic luat la boilies cu scoică, după o noapte întreagă de așteptat. M-a purtat aproape douăzeci de minute!',
    'A venit la porumb fiert, lângă stuf. O fotografie rapidă și înapoi în apă.',
    'Oglindă superbă, parcă pictată. A plecat în formă maximă.',
    'Ziua a început greu, dar spre seară au intrat la masă. Pelete de halibut și montură scurtă.',
    'Primul run pe ziua de azi, fix când îmi turnam cafeaua. Normal.',
    'Pop-up roz la un metru de fund și răbdare. Merită fiecare oră.',
    'Ploaie, vânt din față și un crap care nu voia la mal. Ce zi!',
  ],
  caras: [
    'Când crapul doarme, carasul îți salvează ziua. Râmă roșie, pe varga de cinci metri.',
    'Caras frumușel la mămăligă cu usturoi, ca pe vremea bunicului.',
  ],
  lin: [
    'Lin auriu la răsărit, printre nuferi. Râmă și mult noroc.',
    'Rar mai vezi așa un lin. L-am ținut cât un clipit și i-am dat drumul.',
  ],
  platica: [
    'Plătică de toată frumusețea, la feeder, cu viermuși și râme tocate în nadă.',
    'Au stat toată noaptea pe nadă. Zece bucăți, toate peste un kil.',
  ],
  rosioara: ['Roșioare la plutitor, în ochiurile dintre stuf. Ce culori!'],
  babusca: ['Babuște cât palma, la pai. Numai bune pentru o zi liniștită.'],
  clean: [
    'Clean la vobler de suprafață, sub sălciile de pe malul celălalt.',
    'A urcat după o cireașă ca după o bomboană. Clean adevărat!',
  ],
  avat: [
    'Avat în plin vârtej, la o nălucă mică, adusă cât am putut de repede.',
    'Se vedea cum sparge bancul de obleți. A treia lansare, bum!',
  ],
  mreana: [
    'Mreană la brânză, pe repezișul de sub pod. Ce forță are peștele ăsta!',
    'Plumb de optzeci de grame și tot o lua la vale. A meritat.',
  ],
  scobar: ['Scobari la plutitor, în curent, unul după altul până la prânz.'],
  amur: [
    'Amur luat cu stuf fraged. N-a vrut nici boilies, nici porumb.',
    'A venit blând până la mal, apoi a văzut minciogul...',
  ],
  novac: ['Novac după două zile de pândă, la suprafață. Brațele încă îmi tremură.'],
  stiuca: [
    'Știucă la oscilantă, pe marginea nuferilor. Atac de manual!',
    'A lovit la a treia lansare, chiar sub mal. Inima mi-a stat o secundă.',
    'Toamna e a ei. Softbait alb, condus încet, aproape de fund.',
    'Mică, dar rea. Mi-a făcut praf năluca preferată.',
  ],
  salau: [
    'Șalău de seară la jig, pe praguri, la patru metri adâncime.',
    'Twister de opt centimetri și răbdare. Apoi și mai multă răbdare.',
    'Se simte doar ca o greutate. Înțepi și speri!',
  ],
  biban: [
    'Bibani la microjig, unul după altul. Cea mai bună școală pentru copii.',
    'Dungatul zilei! Pe ultraușoară e o adevărată plăcere.',
  ],
  somn: [
    'Somn la clonc, pe Dunăre. Mâine nu mai ridic nimic.',
    'Mănunchi de râme negre, în groapă, la miezul nopții. Cel mai mare al meu de până acum!',
  ],
  pastrav: [
    'Păstrăv indigen la muscă uscată, pe firul de sus. Înapoi în apă, evident.',
    'Apă rece, limpede și bulinele astea roșii. Atât îmi trebuie.',
  ],
  curcubeu: ['Curcubeu la rotativă numărul doi, la prima oră. Sare mai mult decât înoată.'],
  lipan: ['Lipan la nimfă. Stindardul ăsta nu încape în nicio poză.'],
};

export const ION_NEWEST_CATCH =
  'Trei știuci într-o dimineață, toate pe aceeași margine de nuferi. Prima a luat oscilanta la a ' +
  'doua lansare, următoarele două au vrut numai softbait alb, tras foarte încet. Apă limpede, ' +
  'vânt ușor din nord și ceață până pe la nouă. Toate înapoi în lac!';

export const COMMENTS = [
  'Felicitări! Frumos exemplar.',
  'Ce montură ai folosit?',
  'Bravo! Fir întins în continuare!',
  'La ce oră a tras?',
  'Superb! Respect pentru eliberare.',
  'Am fost și eu duminică și n-am văzut nicio mișcare...',
  'Ce frumos e la voi acolo!',
  'Asta da captură! Când mergem împreună?',
  'Se vede că știi locul.',
  'Data viitoare iau și eu boilies de-ăla.',
  'Mamă, ce pește! Câte minute te-a ținut?',
  'Bună poza! Cu ce ai făcut-o?',
  'La mine doar caras toată ziua. Felicitări!',
  'Așa arată o dimineață reușită.',
  'Nada a fost dulce sau sărată?',
  'Mai e apă destulă la baraj?',
] as const;
