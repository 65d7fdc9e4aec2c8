/*
 * Fills the sample world with the doings of its many minor users: catches, posts, likes, comments,
 * follows, reviews and points. Nearly everything is derived from list positions by remainders,
 * which spreads people, waters and dates without a table of single events. tellOfOthers returns
 * the works that it adds, and tellOfLikesAndComments takes such a list, so works have to exist
 * before the reactions to them. All functions write into the Story that they are given.
 */
import { addMinutes, min } from 'date-fns';
import { personOf } from '../duties/people';
import { ANA, ELENA, ION, MIHAI, OTHERS, PEOPLE, POINTS_OF_OTHERS } from './content/people';
import { PRAISE, type Talk } from './content/catchTexts';
import { POSTS_OF_OTHERS } from './content/postTexts';
import { REVIEW_OF_ANA, REVIEW_OF_ION, REVIEWS_OF_OTHERS } from './content/reviewTexts';
import type { SpeciesId } from './content/species';
import { photosOf } from './photos';
import { randomNumbers } from './pictures/svg';
import { waterNamed } from './places';
import { speciesMap } from './reference';
import type { Sayings } from './sayings';
import type { Story } from './Story';
import { addCatch, addPost, comment, follow, like, review, type Work } from './works';

/**
 * At least one species is required, so kinds[0] is a sure fallback for an index the compiler can't
 * prove.
 */
type Place = readonly [water: string, species: readonly [SpeciesId, ...SpeciesId[]]];

/** Where people fish, and what bites there. */
const PLACES: readonly [Place, ...Place[]] = [
  ['Lacul Snagov', ['stiuca', 'platica', 'salau', 'crap']],
  ['Balta Verde', ['crap', 'amur', 'caras', 'somn']],
  ['Dunărea la Zimnicea', ['somn', 'salau', 'avat']],
  ['Lacul Căldărușani', ['stiuca', 'crap', 'biban']],
  ['Lacul Vidraru', ['pastrav', 'lipan', 'clean']],
  ['Lacul Sărulești', ['crap', 'novac']],
  ['Oltul la Turnu Măgurele', ['mreana', 'scobar', 'clean']],
  ['Lacul Izvorul Muntelui', ['pastrav', 'biban', 'scobar']],
  ['Complexul Razim-Sinoe', ['salau', 'crap', 'babusca']],
  ['Lacul Cernica', ['caras', 'rosioara', 'lin']],
  ['Lacul Roșu', ['curcubeu', 'pastrav']],
  ['Lacul Surduc', ['crap', 'salau', 'platica']],
  ['Brațul Sfântu Gheorghe', ['somn', 'avat', 'salau']],
  ['Lacul Știucilor', ['stiuca', 'biban', 'rosioara']],
  ['Lacul Siutghiol', ['salau', 'babusca', 'biban']],
  ['Mureșul la Deva', ['mreana', 'clean', 'somn']],
];

/** Everybody's home water, and another one for a change. */
export function tellOfOthers(story: Story, say: Sayings): Work[] {
  // People at a position divisible by 3 skip number 0 and go out twice, the others three times.
  // Days run from 1 to 55: person 1 with number 2 gives 1 + (3 + 34) % 55 = 38.
  const outings = OTHERS.flatMap(({ uid }, person) =>
    [0, 1, 2]
      .slice(person % 3 === 0 ? 1 : 0)
      .map((number) => ({ uid, person, number, daysAgo: 1 + ((person * 3 + number * 17) % 55) })),
  );
  // This order is also that of the returned catches, and tellOfLikesAndComments derives its
  // numbers from it.
  const newestFirst = outings.toSorted((a, b) => a.daysAgo - b.daysAgo);
  const catches = newestFirst.map(({ uid, person, number, daysAgo }) => {
    // Person 1 goes to places 1, 6 and 11. Offsets of 0, 5 and 10 never meet among 16 places, so
    // nobody returns to the same water.
    const [water, kinds] = PLACES[(person + number * 5) % PLACES.length] ?? PLACES[0];
    const species = kinds[(person + number) % kinds.length] ?? kinds[0];
    // Number 1 is the one outing that nobody skips, so every seventh person, from position 3 on,
    // gets exactly one record. Its size of 1.3 stays above the others, which end at 1.15.
    const isPersonalRecord = person % 7 === 3 && number === 1;
    const [text, ...talk] = say(species);
    return addCatch(story, {
      author: uid,
      number,
      at: story.daysAgo(daysAgo, 6 + (person % 14), person),
      species,
      text,
      talk,
      photos: isPersonalRecord ? ['hands'] : photosOf(person + number),
      water: waterNamed(water),
      isLocationVisible: person % 4 !== 2,
      isPersonalRecord,
      size: isPersonalRecord ? 1.3 : 0.8 + (person % 6) * 0.07,
    });
  });
  // Should OTHERS be empty, the remainder is NaN, the lookup finds nothing and ION becomes the
  // author.
  const posts = POSTS_OF_OTHERS.map(({ text, talk, picture, water }, number) =>
    addPost(story, {
      author: OTHERS[(number * 2) % OTHERS.length]?.uid ?? ION.uid,
      number,
      at: story.daysAgo(1 + number * 3, 9 + (number % 10), 10),
      text,
      talk,
      pictures: picture ? [{ view: picture }] : [],
      water: water ? waterNamed(water) : null,
    }),
  );
  return [...catches, ...posts];
}

/** Whom Ana doesn't want to hear of any more, and why. */
export function tellOfBlockedPeople(story: Story): void {
  const [seller, grumbler] = ['pescar34', 'pescar22'];
  // The result isn't returned, so this post doesn't join the works that get likes. It is dated a
  // day before its author is blocked.
  addPost(story, {
    author: seller,
    number: 1,
    at: story.daysAgo(2, 13),
    text: 'MOMEALA SECRETĂ!!! Peștele vine SINGUR la mal!!! Numai azi, trei pungi la preț de patru!!!',
    pictures: [],
    water: null,
  });
  // The seller is blocked one day ago and the grumbler 41 days ago.
  [seller, grumbler].forEach((uid, index) => {
    const at = story.daysAgo(1 + index * 40, 14);
    story.at(at, (records) => [
      {
        set: `users/${ANA.uid}/blocked_users/${uid}`,
        // The app notes names and pictures: points would soon be out of date.
        fields: { ...personOf(records, uid), experience: null, createdAt: at, updatedAt: at },
      },
    ]);
  });
}

/** Nobody knows Elena yet. */
const REGULARS = PEOPLE.filter((person) => person !== ELENA);

/**
 * The index of a work feeds its random numbers, the choice of praise and the time limit, so
 * reordering the works changes the reactions.
 */
export function tellOfLikesAndComments(story: Story, works: readonly Work[]): void {
  works.forEach((work, index) => {
    const random = randomNumbers(index);
    // Without the author, nobody likes or praises their own work.
    const others = REGULARS.filter(({ uid }) => uid !== work.author);
    const first = Math.floor(random() * others.length);
    // In steps that meet everybody before they come round.
    const nextOne = (step: number) => others[(first + step * 5) % others.length] ?? ANA;
    // Holds reactions back to at least 150 to 189 minutes before now, so none lies in the future.
    // A work has to be older than that for its reactions to come after it.
    const later = (minutes: number) =>
      min([addMinutes(work.at, minutes), story.minutesAgo(150 + (index % 40))]);
    // Between 2 and 13. Squaring favours small numbers: 0.5 gives 2 + 3 = 5, not 8.
    const likes = 2 + Math.floor(random() ** 2 * 12);
    for (let i = 0; i < likes; i++) like(story, work, nextOne(i).uid, later(9 + i * 23));

    const praiseCount = work.type === 'catch' ? Math.floor(random() * 3) : 0;
    const praise = Array.from({ length: praiseCount }, (_, i): Talk => {
      return [PRAISE[(index + i * 5) % PRAISE.length] ?? PRAISE[0]];
    });
    // Scripted talk goes first and praise follows. The second remark comes after 78 minutes and
    // its answer after 90, well before the third at 125, unless the limit in later draws them
    // together.
    [...work.talk, ...praise].forEach(([remark, answer], i) => {
      comment(story, work, nextOne(i + 20).uid, remark, later(31 + i * 47));
      if (answer) comment(story, work, work.author, answer, later(43 + i * 47));
    });
  });
}

export function tellOfFriendships(story: Story): void {
  const followers = (followed: string, people: readonly string[], daysAgo: number) =>
    people.forEach((uid, index) =>
      follow(story, followed, uid, story.daysAgo(daysAgo + index * 2, 19, index)),
    );
  // Walks through OTHERS in steps and starts over at the end: some(4, 12, 3) begins with positions
  // 4, 7 and 10.
  const some = (first: number, count: number, step = 1) =>
    Array.from({ length: count }, (_, i) => OTHERS[(first + i * step) % OTHERS.length]?.uid ?? '');

  /** Two pages of people, and two of waters. */
  const followedByIon = [
    ...some(3, 11, 3).map((uid) => `users/${uid}`),
    ...PLACES.slice(0, 12).map(([name]) => `fishing_waters/${waterNamed(name).id}`),
  ];
  followedByIon.forEach((followed, index) =>
    follow(story, followed, ION.uid, story.daysAgo(30 + index * 3, 20)),
  );
  followers(`users/${ANA.uid}`, [ION.uid, MIHAI.uid, ...some(0, 19)], 2);
  followers(`users/${ION.uid}`, [MIHAI.uid, ...some(4, 12, 3)], 5);
  followers(`users/${MIHAI.uid}`, [ION.uid, ...some(10, 5, 4)], 8);
  // Gives 0 to 4 followers by position. The person at 7 gets those at 8 and 11; starting at index
  // + 1 keeps people from following themselves while the list is longer than the walk.
  OTHERS.forEach(({ uid }, index) => followers(`users/${uid}`, some(index + 1, index % 5, 3), 20));
  // Counts fall from 12 at the first water to 4 at the ninth, then start at 12 again.
  PLACES.forEach(([name], index) =>
    followers(`fishing_waters/${waterNamed(name).id}`, some(index * 2, 12 - (index % 9), 3), 10),
  );
}

export function tellOfReviews(story: Story): void {
  review(story, { water: waterNamed('Balta Verde') }, ANA.uid, REVIEW_OF_ANA, story.daysAgo(8, 21));
  review(
    story,
    { water: waterNamed('Lacul Snagov') },
    ION.uid,
    REVIEW_OF_ION,
    story.daysAgo(11, 21),
  );
  // Balta Verde is left out because it has review texts of its own.
  const waters = PLACES.filter(([name]) => name !== 'Balta Verde').map(([name]) => name);
  const ponds = ['Balta Trei Stejari', 'Iazul cu Nuferi', 'Balta La Răchită', 'Balta Sub Plopi'];
  // Lacul Snagov comes fifth, at index 4: three reviews with texts 4, 7 and 0, dated 11, 20 and 29
  // days back, besides the one by ION.
  [...ponds, ...waters].forEach((name, water) => {
    for (let i = 0; i < 2 + (water % 3); i++) {
      const author = OTHERS[(water * 5 + i * 11) % OTHERS.length]?.uid ?? ION.uid;
      const text = REVIEWS_OF_OTHERS[(water + i * 3) % REVIEWS_OF_OTHERS.length] ?? [5, null];
      review(
        story,
        { water: waterNamed(name) },
        author,
        text,
        story.daysAgo(3 + water * 2 + i * 9, 20),
      );
    }
  });
}

/** What lives in the better known waters. */
export function tellOfFish(story: Story): void {
  // Far earlier than the outings above, which go back 55 days at most, so the waters have their
  // fish before anybody catches one.
  const at = story.daysAgo(390, 9);
  story.at(at, () =>
    PLACES.map(([name, kinds]) => ({
      update: `fishing_waters/${waterNamed(name).id}`,
      changes: { species: kinds.map((id) => speciesMap(story, id, at)) },
    })),
  );
}

/** The only thing that isn't earned: some have fished here for longer than the sample tells. */
export function giveOthersTheirPoints(story: Story): void {
  // Points belong to people by position, so both lists need the same order; a person without an
  // entry gets 0.
  story.at(story.now, () =>
    OTHERS.map(({ uid }, index) => ({
      update: `users/${uid}`,
      changes: { 'experience.pointCount': POINTS_OF_OTHERS[index] ?? 0 },
    })),
  );
}
