/*
 * Turns short facts about catches, posts, spots, reviews, likes, comments and follows into the
 * documents of the sample world. Each function derives an id from its facts and hands the story a
 * moment with a callback, which looks up people and waters in the records it is given and answers
 * the writes. Because ids come from the facts, repeating the same facts names the same document
 * again. The handle of a new work carries its id and type, from which likes and comments find
 * their target.
 */
import { addSeconds } from 'date-fns';
import type { Fields, Position } from '../database/records';
import { derivedId } from '../derivedId';
import { addLike } from '../duties/likes';
import { personOf } from '../duties/people';
import { shownWater } from '../duties/fishingWaters';
import type { Talk } from './content/catchTexts';
import type { ReviewText } from './content/reviewTexts';
import { type SpeciesId, SIZES } from './content/species';
import { motifOf, type Photo } from './photos';
import type { Motif } from './pictures/album';
import { randomNumbers } from './pictures/svg';
import type { Water } from './places';
import { speciesMap } from './reference';
import type { Story } from './Story';

// Catches, posts and what people do with them, written as the app writes them.

export interface Work {
  /**
   * Together with the type it gives the path of the work's document.
   */
  uuid: string;
  type: 'catch' | 'user_post' | 'fishing_water_post';
  author: string;
  at: Date;
  /** What others say about it. */
  talk: readonly Talk[];
}

interface Facts {
  author: string;
  /** Which of the author's works of its kind it is. */
  number: number;
  at: Date;
  text: string | null;
  talk?: readonly Talk[];
  pictures: readonly Motif[];
  water: Water | null;
  isLocationVisible?: boolean;
}

interface CatchFacts extends Omit<Facts, 'pictures'> {
  species: SpeciesId;
  photos: readonly Photo[];
  isPersonalRecord?: boolean;
  /** Against a usual specimen. */
  size?: number;
  /** In kilograms, where the text names it. */
  weight?: number;
}

/**
 * Document collections only. Pictures go by a separate folder name, which both kinds of post
 * share.
 */
const COLLECTIONS = {
  catch: 'catches',
  user_post: 'user_posts',
  fishing_water_post: 'fishing_water_posts',
};

export function addCatch(story: Story, facts: CatchFacts): Work {
  const { author, number, at, text, size = 1 } = facts;
  // The same three parts make the work's id in addWork, so the measurements and pictures hang on
  // the catch's identity and not on the order of calls. The first draw goes to the length and the
  // second to the weight; another draw in between would change existing catches.
  const seed = parseInt(derivedId('catch', author, String(number)).slice(0, 5), 16);
  const random = randomNumbers(seed);
  const [usualWeight, usualLength] = SIZES[facts.species];
  // Some are longer, some are fatter.
  const length = Math.round(usualLength * size * (0.95 + random() * 0.1));
  // Weight grows with the cube of length. For a usual fish of 2 kg and 50 cm, size 1.2 and two
  // draws of 0.5 give 60 cm and 2 × 1.728 × 1 = 3.456 kg, stored as 3.5.
  const weight = usualWeight * (length / usualLength) ** 3 * (0.88 + random() * 0.24);
  const species = speciesMap(story, facts.species, at);
  // Adding the index gives each photo of one catch a seed of its own. The computed length goes
  // along, so the picture and the document work from the same fish.
  const pictures = facts.photos.map((photo, index) =>
    motifOf(photo, { species: facts.species, length, text, person: author, seed: seed + index }),
  );
  return addWork(
    story,
    'catch',
    'catches',
    { ...facts, pictures },
    {
      isPersonalRecord: facts.isPersonalRecord ?? false,
      capturedAt: addSeconds(at, -25 * 60),
      weight: facts.weight ?? Math.round(weight * 10) / 10,
      length,
      species: [species],
      speciesIds: [species.uuid ?? null],
    },
  );
}

export function addPost(story: Story, facts: Facts): Work {
  return addWork(story, 'user_post', 'posts', facts, {});
}

/** A post in the name of a water. */
export function addWaterPost(story: Story, facts: Facts): Work {
  return addWork(story, 'fishing_water_post', 'posts', facts, {});
}

/**
 * The shared path of catches and posts. What differs between them comes in through the other
 * fields, and the answered handle is ready for likes and comments.
 */
function addWork(
  story: Story,
  type: Work['type'],
  folder: string,
  { author, number, at, text, talk = [], pictures, water, isLocationVisible = true }: Facts,
  others: Fields,
): Work {
  const uuid = derivedId(type, author, String(number));
  const images = story.images(folder, uuid, pictures, at);
  story.at(at, (records) => {
    // Without a water this stays null, and so do the location and the shown water below.
    const waterDocument = water && records.get(`fishing_waters/${water.id}`);
    // The order of the keys matters: the other fields can replace those written above them, such
    // as the description, but not those below, such as the counts or the type.
    const fields: Fields = {
      uuid,
      createdAt: at,
      updatedAt: at,
      description: text,
      ...others,
      location: water && placeAt(water, uuid),
      isLocationVisible,
      user: personOf(records, author),
      fishingWater: waterDocument && shownWater(waterDocument),
      likeCount: 0,
      commentCount: 0,
      type,
      images,
    };
    return [{ set: `${COLLECTIONS[type]}/${uuid}`, fields }];
  });
  return { uuid, type, author, at, talk };
}

/** Somewhere on one of the banks. */
function placeAt({ banks, center }: Water, id: string): Position {
  // Seeded from the id, so a work's place depends only on its id and its water.
  const random = randomNumbers(parseInt(id.slice(0, 6), 16));
  const bank = banks[Math.floor(random() * banks.length)];
  // With no banks the index is 0 and finds nothing, so the centre of the water stands in.
  if (!bank) return center;
  const { start, end } = bank;
  // One draw serves both coordinates, which keeps the point on the line between the bank's ends.
  // From latitude 44.50 to 44.60, a part of 0.25 gives 44.525.
  const part = random();
  return {
    latitude: start.latitude + (end.latitude - start.latitude) * part,
    longitude: start.longitude + (end.longitude - start.longitude) * part,
  };
}

/**
 * The like's id comes from the work and the liker, so a person has one like id for each work.
 */
export function like(story: Story, work: Work, liker: string, at: Date): void {
  const { uuid, type } = work;
  story.at(at, (records) =>
    addLike(records, `${COLLECTIONS[type]}/${uuid}`, liker, {
      uuid: derivedId('like', uuid, liker),
      createdAt: at,
      updatedAt: at,
      user: personOf(records, liker),
      feed: { uuid, type },
    }),
  );
}

export function comment(story: Story, work: Work, author: string, text: string, at: Date): void {
  // The text is part of the id, so one author can comment repeatedly on a work, but the same words
  // twice would land on one document.
  const uuid = derivedId('comment', work.uuid, author, text);
  const feed = { uuid: work.uuid, type: work.type };
  story.at(at, (records) => {
    const user = personOf(records, author);
    const fields = { uuid, createdAt: at, updatedAt: at, text, user, feed };
    return [{ set: `comments/${uuid}`, fields }];
  });
}

/** Of a water or of a spot. */
export function review(
  story: Story,
  place: { water: Water } | { spot: string },
  author: string,
  [rating, text, ...views]: ReviewText,
  at: Date,
): void {
  const isWater = 'water' in place;
  // Place and author make the id: a second review of the same place by the same person replaces
  // the first.
  const uuid = derivedId('review', isWater ? place.water.id : place.spot, author);
  // Both keys are written for either kind of place, with null for the one that doesn't apply.
  const about = {
    fishingWater: isWater ? { uuid: place.water.id, isPrivate: place.water.isPrivate } : null,
    fishingSpot: isWater ? null : { uuid: place.spot },
  };
  const pictures = views.map((view) => ({ view }));
  const images = story.images('reviews', uuid, pictures, at);
  story.at(at, (records) => {
    const said = { uuid, createdAt: at, updatedAt: at, text, user: personOf(records, author) };
    return [{ set: `reviews/${uuid}`, fields: { ...said, rating, images, ...about } }];
  });
}

/** `followed` is a path: "users/ana", "fishing_waters/…". */
export function follow(story: Story, followed: string, follower: string, at: Date): void {
  story.at(at, (records) => {
    // The follower's own fields come first, so the two times here win over any of the same name.
    // The document is named after the follower, which leaves one entry per person.
    const fields = { ...personOf(records, follower), createdAt: at, updatedAt: at };
    return [{ set: `${followed}/followers/${follower}`, fields }];
  });
}

/** Answers its id. */
export function addSpot(
  story: Story,
  facts: Pick<Facts, 'number' | 'at' | 'text' | 'pictures' | 'water'> & {
    /** Null for a stand of the water itself. */
    author: string | null;
    name: string;
    /** Somewhere at the water, if left out. */
    location?: Position;
    isHidden?: boolean;
  },
): string {
  const { author, number, at, text, name, isHidden = false, pictures, water } = facts;
  // A stand without an author takes the water's id in the author's place, so its number counts
  // within that water.
  const uuid = derivedId('spot', author ?? water?.id ?? '', String(number));
  // A given location wins; otherwise the id just derived picks a point on a bank, or null when
  // there is no water.
  const location = facts.location ?? (water && placeAt(water, uuid));
  const images = story.images('fishing_spots', uuid, pictures, at);
  story.at(at, (records) => {
    const fishingWater = water && records.get(`fishing_waters/${water.id}`);
    const fields: Fields = {
      uuid,
      createdAt: at,
      updatedAt: at,
      description: text,
      name,
      location,
      isLocationVisible: !isHidden,
      user: author ? personOf(records, author) : null,
      fishingWater: fishingWater && shownWater(fishingWater),
      images,
    };
    return [{ set: `fishing_spots/${uuid}`, fields }];
  });
  return uuid;
}
