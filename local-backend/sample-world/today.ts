/*
 * Fills the last hours of the sample world with Ana's follows, a clean-up post, fresh catches and
 * the likes and comments around them. Calls are grouped by the work they concern, not by time,
 * since each one passes its own moment as minutes ago. Adding a work answers the handle that likes
 * and comments need, so a work comes before anything said about it.
 */
import { ANA, ION, MIHAI } from './content/people';
import { TALK_OF_THE_DAY } from './content/talks';
import { addNewestCatchOfIon } from './friends';
import { waterNamed } from './places';
import type { Story } from './Story';
import type { Work } from './works';
import { addCatch, addPost, comment, follow, like } from './works';

/** The last three hours: what stands on top of the feed and of Ana's notifications. */
export function tellOfToday(story: Story, newestCatchOfAna: Work): void {
  const snagov = waterNamed('Lacul Snagov');
  follow(story, `users/${MIHAI.uid}`, ANA.uid, story.minutesAgo(148));
  follow(story, `fishing_waters/${waterNamed('Balta Verde').id}`, ANA.uid, story.minutesAgo(146));
  follow(story, `fishing_waters/${snagov.id}`, ANA.uid, story.minutesAgo(144));
  follow(story, `users/${ION.uid}`, ANA.uid, story.minutesAgo(142));

  // Ana's follow of Ion, 142 minutes ago, lies before this catch at 95, so she already follows him
  // when it appears.
  const pike = addNewestCatchOfIon(story, story.minutesAgo(95));
  like(story, pike, MIHAI.uid, story.minutesAgo(80));

  like(story, newestCatchOfAna, 'pescar05', story.minutesAgo(60));
  comment(
    story,
    newestCatchOfAna,
    'pescar18',
    'Felicitări, Ana! Frumos exemplar.',
    story.minutesAgo(52),
  );
  // A reply is an ordinary comment without a link to the one it answers; only its later moment, 47
  // against 52 minutes ago, puts it after.
  comment(
    story,
    newestCatchOfAna,
    ANA.uid,
    'Mulțumesc, Raluca! Data viitoare vii și tu.',
    story.minutesAgo(47),
  );

  const cleaning = addPost(story, {
    author: 'pescar21',
    number: 20,
    at: story.minutesAgo(72),
    text:
      'Cine vine sâmbătă la curățenie, pe malul de la Cernica? Aduc eu saci, mănuși și ceai. ' +
      'Data trecută am strâns paisprezece saci, două anvelope și un frigider, din păcate gol. ' +
      'De data asta vreau să terminăm până la prânz, ca să rămână timp și de pescuit.',
    pictures: [{ view: 'noon reeds' }],
    water: waterNamed('Lacul Cernica'),
  });
  likeByMany(story, cleaning, { first: 3, count: 11, minutesAgo: 66 });
  comment(story, cleaning, 'pescar05', 'Vin cu băieții mei. La ce oră?', story.minutesAgo(61));
  comment(story, cleaning, 'pescar21', 'La nouă, lângă ponton.', story.minutesAgo(58));
  comment(story, cleaning, 'pescar36', 'Și eu! Aduc gogoși.', story.minutesAgo(33));

  const zander = addCatch(story, {
    author: 'pescar12',
    number: 10,
    at: story.minutesAgo(38),
    species: 'salau',
    text: 'Șalău la prima lansare! Acum pot să plec liniștit la muncă.',
    photos: ['ground'],
    water: snagov,
  });
  like(story, zander, ION.uid, story.minutesAgo(31));
  likeByMany(story, zander, { first: 22, count: 7, minutesAgo: 30 });
  comment(story, zander, 'pescar02', 'La ce nălucă?', story.minutesAgo(29));
  comment(story, zander, 'pescar12', 'Twister alb, aproape de fund.', story.minutesAgo(24));

  // The text names sixteen and a half kilograms, so the weight is passed and replaces the computed
  // one, while the size still sets the length. Change text and weight together.
  const carp = addCatch(story, {
    author: 'pescar07',
    number: 10,
    at: story.minutesAgo(26),
    species: 'crap',
    text: 'Șaisprezece kile și jumătate! Patruzeci de minute de luptă și o noapte pe care n-o uit niciodată. A plecat acasă mai odihnit decât mine.',
    photos: ['hands', 'ground', 'dawn boat'],
    water: waterNamed('Lacul Sărulești'),
    isPersonalRecord: true,
    size: 1.305,
    weight: 16.5,
  });
  likeByMany(story, carp, { first: 10, count: 29, minutesAgo: 24 });
  like(story, carp, ANA.uid, story.minutesAgo(9));
  // Comments come 0.8 minutes apart, at 22, 21.2, 20.4 and so on. The 28th falls at 0.4; a longer
  // list would give negative minutes.
  TALK_OF_THE_DAY.forEach(([author, text], index) =>
    comment(story, carp, author, text, story.minutesAgo(22 - index * 0.8)),
  );
}

function likeByMany(
  story: Story,
  work: Work,
  { first, count, minutesAgo }: { first: number; count: number; minutesAgo: number },
): void {
  for (let i = 0; i < count; i++) {
    const liker = `pescar${String(first + i).padStart(2, '0')}`;
    // Spreads the likes evenly up to the present without reaching it: with 11 likes from minute
    // 66, pescar03 likes at 66, pescar04 at 60 and pescar13 at 6.
    like(story, work, liker, story.minutesAgo(minutesAgo * (1 - i / count)));
  }
}
