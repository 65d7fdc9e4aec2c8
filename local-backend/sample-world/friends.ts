/*
 * Tables of water and species become catches, and lists of texts become posts, each dated back
 * from the present through the Story passed in. A row's index carries much of the meaning:
 * addCatches derives the age, the photos, the size and the record flag from it, and addPosts the
 * age, before each entry goes on to addCatch or addPost. Moving a row therefore changes more than
 * its position. Ion's newest catch bypasses the tables, because its moment is given by the caller.
 */
import { ANA, ION, MIHAI } from './content/people';
import { ION_NEWEST_CATCH } from './content/catchTexts';
import { POST_OF_MIHAI, type PostText, POSTS_OF_ANA, POSTS_OF_ION } from './content/postTexts';
import type { SpeciesId } from './content/species';
import { photosOf } from './photos';
import { waterNamed } from './places';
import { type Sayings, sayings } from './sayings';
import type { Story } from './Story';
import { addCatch, addPost, type Work } from './works';

// Ana, Ion and Mihai, whose accounts are there to sign in with.

type Day = readonly [water: string, species: SpeciesId];

/**
 * Row 0 is the newest catch and later rows are older, since addCatches counts days back by index.
 * The numbers in records point into this order, so a row inserted above them moves the records to
 * other fish.
 */
const DAYS_OF_ANA: readonly Day[] = [
  ['Balta Verde', 'crap'],
  ['Balta Verde', 'amur'],
  ['Balta Verde', 'crap'],
  ['Lacul Snagov', 'stiuca'],
  ['Balta Verde', 'caras'],
  ['Balta Verde', 'crap'],
  ['Lacul Căldărușani', 'biban'],
  ['Balta Verde', 'crap'],
  ['Lacul Cernica', 'lin'],
  ['Balta Verde', 'amur'],
  ['Balta Verde', 'crap'],
  ['Lacul Căldărușani', 'stiuca'],
  ['Balta Verde', 'novac'],
  ['Balta Verde', 'crap'],
  ['Complexul Razim-Sinoe', 'salau'],
  ['Balta Verde', 'crap'],
  ['Lacul Vidraru', 'pastrav'],
  ['Balta Verde', 'somn'],
  ['Balta Verde', 'caras'],
  ['Lacul Cernica', 'rosioara'],
  ['Balta Verde', 'crap'],
  ['Lacul Sărulești', 'crap'],
  ['Balta Verde', 'amur'],
  ['Lacul Izvorul Muntelui', 'lipan'],
  ['Balta Verde', 'crap'],
];

const DAYS_OF_ION: readonly Day[] = [
  ['Dunărea la Zimnicea', 'avat'],
  ['Lacul Snagov', 'salau'],
  ['Dunărea la Zimnicea', 'somn'],
  ['Lacul Snagov', 'stiuca'],
  ['Brațul Sfântu Gheorghe', 'avat'],
  ['Lacul Căldărușani', 'biban'],
  ['Lacul Snagov', 'stiuca'],
];

const DAYS_OF_MIHAI: readonly Day[] = [
  ['Lacul Snagov', 'crap'],
  ['Lacul Cernica', 'caras'],
  ['Lacul Sărulești', 'crap'],
  ['Lacul Snagov', 'platica'],
  ['Oltul la Turnu Măgurele', 'clean'],
  ['Lacul Sărulești', 'novac'],
  ['Lacul Surduc', 'crap'],
  ['Lacul Cernica', 'rosioara'],
  ['Lacul Snagov', 'crap'],
  ['Mureșul la Deva', 'mreana'],
  ['Lacul Vidraru', 'curcubeu'],
  ['Lacul Sărulești', 'amur'],
];

/** Answers her catches, the newest first. */
export function tellOfAna(story: Story): Work[] {
  const catches = addCatches(story, ANA.uid, DAYS_OF_ANA, {
    every: 3,
    records: [2, 9, 17],
    newest: 130,
    // What others have written lately comes last.
    say: sayings({ fromEnd: true }),
  });
  // The posts are added to the story but left out of the result, so the caller gets the catches
  // alone.
  addPosts(story, ANA.uid, POSTS_OF_ANA, 6);
  return catches;
}

/** All but Ion's newest catch, of which more is told elsewhere. */
export function tellOfIonAndMihai(story: Story, say: Sayings): Work[] {
  // Ion's rows are mapped before Mihai's and both use the same say, so the order of these lines is
  // the order in which it is asked for texts.
  return [
    ...addCatches(story, ION.uid, DAYS_OF_ION, { every: 6, records: [2], say }),
    ...addPosts(story, ION.uid, POSTS_OF_ION, 9),
    ...addCatches(story, MIHAI.uid, DAYS_OF_MIHAI, { every: 5, records: [0, 5, 8], say }),
    ...addPosts(story, MIHAI.uid, [POST_OF_MIHAI], 15),
  ];
}

export function addNewestCatchOfIon(story: Story, at: Date): Work {
  // The table uses the numbers 0 to 6, so its length, 7, is the first number still free among
  // Ion's catches. It grows along with the table.
  return addCatch(story, {
    author: ION.uid,
    number: DAYS_OF_ION.length,
    at,
    species: 'stiuca',
    text: ION_NEWEST_CATCH,
    photos: ['hands', 'ground', 'fog pier'],
    water: waterNamed('Lacul Căldărușani'),
    size: 1.1,
  });
}

interface Rhythm {
  /** Days between two catches. */
  every: number;
  /** Which of them are personal records. */
  records: readonly number[];
  /** The newest is from so many minutes ago. */
  newest?: number;
  say: Sayings;
}

function addCatches(
  story: Story,
  author: string,
  days: readonly Day[],
  { every, records, newest, say }: Rhythm,
): Work[] {
  return days.map(([water, species], number) => {
    // For Ana's records in rows 2, 9 and 17 the sizes are 1.38, 1.24 and 1.08, growing towards the
    // present. Other rows cycle through 0.85, 0.93, 1.01 and 1.09.
    const isPersonalRecord = records.includes(number);
    const isToday = number === 0 && newest !== undefined;
    // With every at 3, rows 0, 1 and 2 fall 2, 5 and 8 days back. When newest is given, row 0
    // drops this date and counts minutes instead.
    const earlier = story.daysAgo((number + 1) * every - 1, 7 + (number % 12), number * 2);
    const [text, ...talk] = say(species);
    // The location is hidden by angler and water, not by species, so a further row of Ana's at
    // that lake would be hidden as well.
    return addCatch(story, {
      author,
      number,
      at: isToday ? story.minutesAgo(newest) : earlier,
      species,
      text,
      talk,
      photos: isPersonalRecord ? ['hands', 'ground'] : photosOf(number),
      water: waterNamed(water),
      // Nobody needs to know where Ana's pike lives.
      isLocationVisible: !(author === ANA.uid && water === 'Lacul Snagov'),
      isPersonalRecord,
      // Each record is larger than the one before it.
      size: isPersonalRecord ? 1.42 - number * 0.02 : 0.85 + (number % 4) * 0.08,
    });
  });
}

function addPosts(story: Story, author: string, posts: readonly PostText[], every: number): Work[] {
  // With every at 6 the posts fall 3, 9 and 15 days back. A post without a picture gets an empty
  // list, one without a water gets null.
  return posts.map(({ text, picture, water, talk }, number) =>
    addPost(story, {
      author,
      number,
      at: story.daysAgo((number + 1) * every - 3, 8 + (number % 11), 20 + number),
      text,
      talk,
      pictures: picture ? [{ view: picture }] : [],
      water: water ? waterNamed(water) : null,
    }),
  );
}
