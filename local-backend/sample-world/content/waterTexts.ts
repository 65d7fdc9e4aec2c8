/** By kind of water, for those of which nothing more is known. */
export const WATER_TEXTS = {
  pond: 'Baltă privată cu crap, caras și amur. Accesul se face pe bază de rezervare, iar capturile se eliberează.',
  river:
    'Râu cu maluri accesibile și pește de apă curgătoare. Verificați permisul și perioada de prohibiție înainte de partidă.',
  mountainLake:
    'Lac de munte cu apă rece și limpede. Vremea se schimbă repede: luați haine groase și plecați devreme.',
  coastalLake: 'Apă întinsă lângă mare, bătută de vânt. Cu barca, ieșiți numai pe vreme liniștită.',
  lake: 'Lac cu maluri largi și stuf pe margini. Se pescuiește cu permis, de pe mal sau din barcă.',
} as const;

export const BALTA_VERDE = {
  name: 'Balta Verde',
  /** Emil Hanganu. */
  owner: 'pescar30',
  description:
    'Baltă privată de patru hectare, la douăzeci de minute de București. Crap, amur, somn și ' +
    'știucă, pontoane acoperite, curent electric și liniște. Se pescuiește numai în sistem ' +
    '„prinde și eliberează”, cu saltea de primire și dezinfectant.',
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
  /** In so many days, for so many days. */
  inactivePeriods: [
    [21, 3, 'Concurs privat de crap.'],
    [75, 30, 'Pauză de iarnă și populare cu pește.'],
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
  stands: ['Pontonul 3', 'Pontonul 7', 'Pontonul 12', 'Standul de la stuf', 'Standul VIP'],
  species: ['crap', 'amur', 'caras', 'novac', 'somn', 'stiuca', 'salau', 'lin'],
} as const;
