export type ReviewText = readonly [rating: number, text: string | null];

export const REVIEWS_OF_BALTA_VERDE: readonly ReviewText[] = [
  [5, 'Baltă îngrijită, pontoane solide și oameni de treabă. Am prins trei crapi într-o noapte.'],
  [5, 'Cea mai curată baltă din jurul Bucureștiului. Toaletele sunt impecabile, lucru rar!'],
  [4, 'Pește mult și frumos. Ar mai trebui puțină umbră pe malul dinspre sud.'],
  [5, 'Ne-am întors a treia oară vara aceasta. Copiii nu mai vor la mare.'],
  [4, 'Prețuri corecte și regulament clar. Seara se aude puțin șoseaua.'],
  [3, 'Frumos locul, dar în weekend e plin. Rezervați din timp.'],
  [5, null],
  [5, 'Paznicul ne-a ajutat la trei noaptea cu un crap de paisprezece kile. Respect!'],
  [4, 'Pontonul 12 e cel mai bun. Acum v-am spus și vouă.'],
  [2, 'Două zile fără nicio trăsătură. Poate am nimerit eu prost, dar m-am întors supărat.'],
  [5, 'Liniște, nuferi și crapi cât ușa. Ce să mai vrei?'],
  [4, 'Bucătăria e simplă și bună. Saramura de crap merită drumul.'],
];

export const REVIEWS_OF_OTHERS: readonly ReviewText[] = [
  [5, 'Loc de vis la prima oră a dimineții.'],
  [4, 'Acces ușor cu mașina, pește variat.'],
  [4, null],
  [3, 'Frumos, dar e mult gunoi pe malul de nord. Hai să-l strângem!'],
  [5, 'Aici mi-am prins recordul. Nu pot fi obiectiv.'],
  [4, 'Apă curată și mult loc. Luați apă de băut la voi.'],
  [3, 'Drumul e rău după ploaie, dar merită.'],
  [5, 'Revin în fiecare toamnă la răpitor.'],
  [2, 'Prea multă lume în weekend.'],
  [4, 'Seara, când se liniștește vântul, e o minune.'],
];

export const REVIEWS_OF_SPOTS: readonly ReviewText[] = [
  [5, 'Exact cum scrie. Am prins doi lini până la prânz.'],
  [4, 'Loc bun, dar încap doar doi oameni. Veniți devreme.'],
  [5, null],
  [3, 'Frumos, însă e greu de ajuns cu scaunul și lansetele.'],
  [4, 'Adânc aproape de mal. Cu copii mici, atenție!'],
];
