/*
 * Provides a small filled backend and builders for the documents that tests write into it.
 * newWorld stores the people and waters, while the builders only return fields or writes, which
 * take effect once a test commits them. Names and waters come from shared tables, so copies inside
 * other documents agree with the stored ones.
 */
import type { Fields, Write } from '../database/records';
import { newUser } from '../callables/users';
import { InstantBackend } from '../InstantBackend';
import { MemoryBlobs } from '../protocols/files/Blobs';

const NAMES: { [uid: string]: [string, string] } = {
  ana: ['Ana', 'Pop'],
  ion: ['Ion', 'Popa'],
  mihai: ['Mihai', 'Ionescu'],
};

/** A Thursday, on which everything in the tests happens. */
export const TODAY = new Date('2025-06-12T18:00:00Z');

/** Ana, Ion and Mihai, a public and a private water, and nothing that has happened yet. */
export function newWorld(deliveries = 1): InstantBackend {
  const backend = new InstantBackend(new MemoryBlobs(), deliveries);
  const people = Object.entries(NAMES).map(([uid, [firstName, lastName]]) => ({
    set: `users/${uid}`,
    fields: {
      ...newUser(uid, { firstName, lastName, username: uid }, TODAY),
      tokens: [`${uid}-phone`],
    },
  }));
  // Each water starts with an empty summary, the same values that no reviews would give.
  const waters = Object.values(WATERS).map((water) => ({
    set: `fishing_waters/${water.uuid}`,
    fields: { ...water, rating: 0, reviewCount: 0 },
  }));
  backend.write([...people, ...waters], TODAY);
  return backend;
}

/**
 * Items carry snagov unless a test passes another fishingWater.
 */
export const WATERS = {
  snagov: { uuid: 'snagov', name: 'Lacul Snagov', bounds: null, isPrivate: false },
  balta: { uuid: 'balta', name: 'Balta Verde', bounds: null, isPrivate: true },
};

/**
 * An unknown uid gives empty names instead of failing.
 */
export function person(uid: string): Fields {
  const [firstName = '', lastName = ''] = NAMES[uid] ?? [];
  return { uuid: uid, firstName, lastName, username: uid, avatarImage: null };
}

/** Written as the app writes them. */
function item(type: string, uuid: string, author: string, others: Fields = {}): Fields {
  // The others come last and so replace any default, the author or date included.
  return {
    uuid,
    createdAt: new Date('2025-06-11T08:00:00Z'),
    user: person(author),
    fishingWater: WATERS.snagov,
    images: null,
    likeCount: 0,
    commentCount: 0,
    type,
    ...others,
  };
}

/**
 * Not a record by default; pass isPersonalRecord: true for one.
 */
export function addCatch(uuid: string, author: string, others: Fields = {}): Write {
  const fields = item('catch', uuid, author, { isPersonalRecord: false, ...others });
  return { set: `catches/${uuid}`, fields };
}

export function addPost(uuid: string, author: string, others: Fields = {}): Write {
  return { set: `user_posts/${uuid}`, fields: item('user_post', uuid, author, others) };
}

/**
 * Takes the whole path of what is followed, such as users/ana or fishing_waters/snagov, but only
 * the uid of the follower.
 */
export function follow(followed: string, follower: string): Write {
  const fields = { ...person(follower), createdAt: new Date('2025-06-10T08:00:00Z') };
  return { set: `${followed}/followers/${follower}`, fields };
}

/**
 * Returns bare fields, unlike the builders above, so the caller chooses the path. The subject
 * comes in through about, for example { fishingWater: WATERS.snagov }.
 */
export function say(uuid: string, author: string, about: Fields, others: Fields = {}): Fields {
  const createdAt = new Date('2025-06-12T08:00:00Z');
  return { uuid, createdAt, text: `${uuid}!`, user: person(author), ...about, ...others };
}
