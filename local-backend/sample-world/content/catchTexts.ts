/*
 * Holds the Romanian texts for sample catches, grouped by species, along with the short
 * conversations that may follow them. A text and its talk form one tuple, so a remark that only
 * makes sense under a certain catch cannot drift away from it. Remarks that suit any catch are
 * kept apart in a flat list and carry no answers. One longer text stands alone as a plain string.
 * Everything here is constant data; the types make the compiler check that no species is left out
 * and that none has an empty list.
 */
import type { SpeciesId } from './species';

/** What somebody writes under a catch or post and, at times, what the author answers. */
export type Talk = readonly [remark: string, answer?: string];

/**
 * The text comes first and any number of talks may follow, including none: a bare ['...'] is
 * valid, and slicing from index 1 gives the talks. The entries below have at most one talk each,
 * though the type allows more. Within a talk the answer may be missing, so its second element can
 * be undefined. The Record type demands a key for every SpeciesId, and its tuple demands at least
 * one text, so element 0 is always there. Beyond that the lengths differ, from 3 texts for lin to
 * 14 for crap, so an index must be kept within the list of its own species.
 */
export type CatchText = readonly [text: string, ...talk: Talk[]];

/** What anglers write under their catches. */
export const CATCH_TEXTS: Record<SpeciesId, readonly [CatchText, ...CatchText[]]> = {
  crap: [
    [
      'A venit la porumb fiert, lângă stuf. O fotografie rapidă și înapoi în apă.',
      ['Cât ai nădit înainte?', 'O găleată, cu o seară înainte.'],
    ],
    [
      'Patru ani l-am căutat pe ăsta. Are o pată lângă coadă, îl știe toată balta.',
      ['Pe ăsta l-am prins și eu! Avea două kile mai puțin.', 'A mâncat bine de atunci.'],
    ],
    [
      'Ultima lansare, lansetele aproape strânse. Știți voi cum e.',
      ['Mereu la ultima lansare!', 'De mâine încep cu ultima.'],
    ],
    [
      'Pop-up roz la un metru de fund și răbdare. Merită fiecare oră.',
      ['La ce adâncime?', 'Trei metri și jumătate, lângă prag.'],
    ],
    [
      'Am mutat lanseta cinci metri mai la stânga și atât a trebuit.',
      ['Cinci metri fac cât cinci ore.'],
    ],
    [
      'Mămăligă tare, ca la bunicul. Boilies-urile au stat degeaba.',
      ['Cu ce arome?', 'Cu nimic. Mălai, apă și răbdare.'],
    ],
    ['Oglindă superbă, parcă pictată. A plecat în formă maximă.'],
    [
      'Method feeder, nadă de pește și cârlig mic. N-a stat nici două minute.',
      ['Ce cârlig folosești?', 'Numărul 10, scurt în tijă.'],
    ],
    ['Doisprezece grade în apă și tot au mâncat. Puțin și bun, asta a fost secretul.'],
    ['L-am văzut sărind toată dimineața. La prânz s-a răzgândit.'],
    ['Ploaie, vânt din față și un crap care nu voia la mal. Ce zi!'],
    [
      'Primul run pe ziua de azi, fix când îmi turnam cafeaua. Normal.',
      ['Data viitoare toarnă două cafele!'],
    ],
    [
      'Ziua a început greu, dar spre seară au intrat la masă. Pelete de halibut și montură scurtă.',
      ['Pelete de casă sau cumpărate?', 'Cumpărate. Pe cele de casă le-a mâncat câinele.'],
    ],
    [
      'Crap sălbatic luat la boilies cu scoică, după o noapte întreagă de așteptat. M-a purtat aproape douăzeci de minute!',
      ['Ce mărime de boilies?', 'De 20, câte două.'],
    ],
  ],
  caras: [
    [
      'Treizeci de carași până la prânz. Pe ăsta l-am ales pentru poză.',
      ['Și ceilalți?', 'Înapoi, la crescut.'],
    ],
    ['Plută de un gram, râmă și soare. Nici nu mi-a trebuit altceva.'],
    [
      'Caras frumușel la mămăligă cu usturoi, ca pe vremea bunicului.',
      ['Mămăliga cu usturoi nu dă greș.'],
    ],
    ['Când crapul doarme, carasul îți salvează ziua. Râmă roșie, pe varga de cinci metri.'],
  ],
  lin: [
    [
      'Lin auriu la răsărit, printre nuferi. Râmă și mult noroc.',
      ['Cu ce i-ai adus la loc?', 'Râme tocate, câte puțin, de trei ori.'],
    ],
    ['Bule mici lângă nuferi, apoi pluta a plecat încet într-o parte. Numai linul mușcă așa.'],
    ['Rar mai vezi lin pe la noi. L-am ținut cât ai clipi și i-am dat drumul.'],
  ],
  platica: [
    [
      'Feeder la patruzeci de metri, nadă dulce cu coriandru. Prima a venit după un sfert de oră.',
      ['Nada e de casă?', 'Pesmet și turtă. Restul e secret de familie.'],
    ],
    ['Plătică de toată frumusețea, la feeder, cu viermuși și râme tocate în nadă.'],
    ['Au stat toată noaptea pe nadă. Zece bucăți, toate peste un kil.'],
  ],
  rosioara: [
    ['Nu e mare, dar uitați-vă la aripioarele alea!', ['Parcă e pictată.']],
    ['Am venit după știucă și am plecat cu roșioare. Nu mă plâng.'],
    ['La viermuș alb, aproape de suprafață. Au mușcat până la asfințit.'],
    ['Roșioare la plutitor, în ochiurile dintre stuf. Ce culori!'],
  ],
  babusca: [
    [
      'Toată familia la plute. Fetița a prins cele mai multe.',
      ['Așa cresc pescarii!', 'Acum îmi cere undiță de ziua ei.'],
    ],
    ['Vânt dinspre larg și babușcă la mal. Două ore de poveste.'],
    ['Cârlig mic, fir subțire și o grămadă de zâmbete.'],
    ['Babuște cât palma, una după alta. Numai bune pentru o zi liniștită.'],
  ],
  clean: [
    [
      'Rotativă mică, lansată sub crengi. Prima lansare în pom, a doua în clean.',
      ['Și năluca din pom?', 'E tot acolo. Cine trece, să-mi dea de veste.'],
    ],
    ['L-am păcălit cu o coajă de pâine, lăsată pe apă.', ['Simplu și bun.']],
    ['Bănuitor cum îl știți. M-am apropiat în genunchi.'],
    ['Clean la vobler de suprafață, sub sălciile de pe malul celălalt.'],
    ['A urcat după o cireașă ca după o bomboană. Clean adevărat!'],
    ['Lăcustă pe cârlig, fără plumb. Ca în copilărie.'],
  ],
  avat: [
    [
      'La prima oră vânează sus. Popper mic și mână rapidă.',
      ['Ce culoare de popper?', 'Argintiu, ca obletele.'],
    ],
    ['Trei lansări în gol, a patra în plin. Trebuie să fii mai iute decât el.'],
    ['A tras o dată și mi-a luat treizeci de metri de fir.', ['Ce frână!', 'Ce frică!']],
    ['Am stat după digul de pietre și am așteptat să pornească. A meritat.'],
    ['Se vedea cum sparge bancul de obleți. A treia lansare, bum!'],
    ['Avat în plin vârtej, la o nălucă mică, adusă cât am putut de repede.'],
  ],
  mreana: [
    [
      'Plumb plat, fir subțire și degetul pe fir. Așa se simte.',
      ['Numai cu degetul pe fir, corect!'],
    ],
    ['Noaptea urcă la pietriș. Două ore de liniște și trei minute de nebunie.'],
    ['Mreană la brânză, pe repezișul de sub pod. Ce forță are peștele ăsta!'],
    ['Plumb de optzeci de grame și tot o lua la vale. A meritat.'],
  ],
  scobar: [
    [
      'Au intrat în cârd. Când mușcă unul, mușcă toți.',
      ['Iar când se opresc, se opresc toți.', 'Fix la ora mesei.'],
    ],
    ['Viermuș și plutire lungă, cu firul întins. Se simte ca un ciupit.'],
    ['Scobari la plutitor, unul după altul, până la prânz.'],
  ],
  amur: [
    [
      'Amur luat cu stuf fraged. N-a vrut nici boilies, nici porumb.',
      ['Stuf?! Cum îl pui pe cârlig?', 'Vârful, îndoit în două și legat cu ață.'],
    ],
    [
      'Lung cât copilul meu și de trei ori mai încăpățânat.',
      ['Copilul ce zice?', 'Că peștele e mai frumos.'],
    ],
    [
      'A venit blând până la mal, apoi a văzut minciogul...',
      ['Clasic amur!', 'Trei fugi de câte cincizeci de metri.'],
    ],
    ['Boilies verde, cu gust de iarbă. Toți au râs de mine până la ora opt.'],
    ['Am găsit locul unde ies la păscut după frunzele rupte de pe apă.'],
    ['Porumb crud, la suprafață, lângă nuferi. Un sorbit și gata.'],
    ['Frână slăbită și răbdare. Amurul nu se grăbește, nici eu.'],
  ],
  novac: [
    [
      'Doi oameni la minciog și tot am căzut în apă.',
      ['Poză cu căzutul aveți?', 'Din fericire, nu.'],
    ],
    [
      'Plută mare, nadă care se face nor și ochii pe ea de dimineața până seara.',
      ['La ce adâncime ai pus-o?', 'La un metru și jumătate, apoi tot mai sus.'],
    ],
    ['Nu pare că trage. Doar pleacă și te ia cu el.'],
    ['Novac după două zile de pândă, la suprafață. Brațele încă îmi tremură.'],
    ['Norul de nadă s-a ridicat, pluta s-a scufundat. Simplu, după opt ore.'],
    ['Abia a încăput pe saltea. A plecat singur, fără grabă.'],
  ],
  stiuca: [
    [
      'Prima mea știucă la muscă! Am strigat de m-a auzit tot lacul.',
      ['Am crezut că a căzut cineva în apă.', 'Aproape.'],
    ],
    [
      'Mi-a rupt două strune, a treia a ținut.',
      ['Titan sau fluorocarbon?', 'De azi înainte, numai titan.'],
    ],
    ['Jerkbait mare, pește mare. Umărul meu nu e de acord.', ['Umărul trece, poza rămâne!']],
    [
      'Spinnerbait printre stufuri și o umbră cât o scândură.',
      ['Ce greutate avea năluca?', 'Paisprezece grame.'],
    ],
    ['Softbait alb, condus încet, aproape de fund. Asta i-a plăcut.'],
    ['Din barcă, de-a lungul ierbii. A urmărit-o până la mal și abia atunci s-a hotărât.'],
    ['Rea de gură, cum îi stă bine. Mi-a făcut praf năluca preferată.'],
    ['Apă tulbure, nălucă galbenă. Uneori e chiar așa de simplu.'],
    ['A lovit la a treia lansare, chiar sub mal. Inima mi-a stat o secundă.'],
    ['Știucă la oscilantă, pe marginea nuferilor. Atac de manual!'],
  ],
  salau: [
    [
      'Am coborât la nouă metri și l-am găsit acasă.',
      ['Cu sonarul?', 'Cu plumbul, ca pe vremuri.'],
    ],
    [
      'Șalău de seară la jig, pe praguri, la patru metri adâncime.',
      ['Câte grame avea jigul?', 'Paisprezece, că bătea vântul.'],
    ],
    ['Vobler lung, noaptea, la doi pași de mal. Nici nu trebuie lansat departe.'],
    ['Ochii ăștia de sticlă! Nu mă satur de ei.', ['Te privește el pe tine.']],
    ['Trei mușcături, un șalău. Accept scorul.'],
    ['Jig portocaliu, fund tare și vânt din spate.'],
    ['Twister de opt centimetri și răbdare. Apoi și mai multă răbdare.'],
    ['Se simte doar ca o greutate. Înțepi și speri!'],
  ],
  biban: [
    [
      'Am numărat patruzeci. Pe ăsta l-am fotografiat, restul sunt în poveste.',
      ['Patruzeci de bibani sau de lansări?', 'Nu răspund la întrebări grele.'],
    ],
    [
      'Rotativă numărul unu, cu smoc roșu. Clasica nu moare.',
      ['Am și eu una de la tata. Tot prinde!'],
    ],
    ['Cocoșat și supărat. Exact cum îmi plac.', ['Ăsta e biban de înrămat!']],
    ['Vierme de silicon, cu aromă de creveți. Mie îmi miroase groaznic, lui nu.'],
    ['Au ieșit la vânătoare sub pescăruși. Cinci minute de nebunie, apoi liniște.'],
    ['Stă lângă fiecare par din apă. Trebuie doar să-i bați la ușă.'],
    ['Dungatul zilei! Pe ultraușoară e o adevărată plăcere.'],
    ['Bibani la microjig, unul după altul. Cea mai bună școală pentru copii.'],
  ],
  somn: [
    [
      'A pornit cu barca după el. Noi eram în barcă.',
      ['Până unde v-a dus?', 'Până la cotul următor, trei sute de metri.'],
    ],
    [
      'Somn la clonc, din barcă. Mâine nu mai ridic nimic.',
      ['Din ce lemn e cloncul?', 'Din vișin, făcut de unchiul meu.'],
    ],
    ['I-am dat drumul în zori. S-a uitat o dată înapoi, jur!', ['Te cred!', 'Ești singurul om.']],
    ['Liniște, clopoțelul, apoi o oră pe care n-o mai țin minte.'],
    ['Mănunchi de râme negre, în groapă, la miezul nopții.'],
    ['Fir de 0,60 și tot am avut emoții.'],
  ],
  pastrav: [
    [
      'Păstrăv indigen la muscă uscată, la gura pârâului. Înapoi în apă, evident.',
      ['Ce muscă?', 'Una gri, numărul 16, legată aseară.'],
    ],
    ['Două ore de mers pe jos pentru trei minute cu el. Aș mai merge o dată.'],
    ['Apă rece, limpede și bulinele astea roșii. Atât îmi trebuie.'],
  ],
  curcubeu: [
    [
      'Trei salturi, două tumbe și un zâmbet cât lacul.',
      ['Tumbele ale cui au fost?', 'Una a mea, pe pietre.'],
    ],
    ['Am venit pentru liniște. El a avut alte planuri.', ['Ce bine sună!']],
    ['Streamer măsliniu, tras scurt. L-a luat din întoarcere.'],
    ['Când s-a ridicat ceața, a început să mănânce la suprafață.'],
    ['Lingură mică, apă adâncă, cer închis. Rețeta zilei.'],
    ['Curcubeu la rotativă numărul doi, la prima oră. Sare mai mult decât înoată.'],
  ],
  lipan: [
    ['Miroase a cimbru, nu e legendă.', ['Serios?', 'Serios. Miroase-l data viitoare.']],
    ['Muscă mică, fir de 0,12 și inima cât un purice.'],
    [
      'Lipan la nimfă. Stindardul ăsta nu încape în nicio poză.',
      ['Cea mai frumoasă înotătoare din toate apele.'],
    ],
  ],
};

/**
 * A plain string, not a CatchText, so it has no talk attached and is not part of the lists above.
 * It is far longer than those texts. The pieces are joined without a separator: the space at the
 * end of the first two literals keeps the words apart, and there are no line breaks in the result.
 */
export const ION_NEWEST_CATCH =
  'Trei știuci într-o dimineață, toate pe aceeași margine de nuferi. Prima a luat oscilanta la a ' +
  'doua lansare, următoarele două au vrut numai softbait alb, tras foarte încet. Apă limpede, ' +
  'vânt ușor din nord și ceață până pe la nouă. Toate înapoi în lac!';

/** What fits under any catch. */
export const PRAISE = [
  'Felicitări! Frumos exemplar.',
  'Bravo! Fir întins în continuare!',
  'Superb! Respect pentru eliberare.',
  'Am fost și eu duminică și n-am văzut nicio mișcare...',
  'Ce frumos e la voi acolo!',
  'Asta da captură! Când mergem împreună?',
  'Se vede că știi locul.',
  'Mamă, ce pește!',
  'La mine, liniște toată ziua. Felicitări!',
  'Mi-ai făcut poftă de pescuit.',
  'Bravo! Câte minute te-a ținut?',
  'Așa arată o zi reușită.',
] as const;
