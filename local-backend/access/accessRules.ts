import type { AccessRules, Caller } from '../backend';
import type { Records } from '../database/records';
import { collectionsOf } from '../pathPattern';
import { mayUploadPicture } from './pictures';
import { isOwnWrite } from './writers';

/** Lists that are their owner's alone: "users/{owner}/…". */
const PRIVATE_LISTS = new Set([
  'users/notifications',
  'users/experiences',
  'users/blocked_users',
  'users/liked_feeds',
  'users/following_feeds',
]);

/**
 * Whoever is signed in and not blocked reads what is shared, and writes only their own.
 *
 * A document is read as a whole: others also find the e-mail address and the push tokens in a
 * person's, and the hidden place in that of a catch, post or spot. The app expects them there; a
 * production backend should keep them in documents of their own.
 */
export const accessRules: AccessRules = {
  mayRead: (caller, path) => mayRead(caller, path),
  mayQuery: (caller, collection) => mayRead(caller, `${collection}/`),

  mayWrite(caller, path, before, after, records, together) {
    const uid = author(caller, records);
    const ids = path.split('/').filter((_, index) => index % 2 === 1);
    return uid !== null && isOwnWrite({ uid, path, ids, before, after, records, together });
  },

  mayUpload(caller, path, contentType, records) {
    const uid = author(caller, records);
    return uid !== null && mayUploadPicture(uid, path, contentType, records);
  },
};

function welcome({ uid, isDisabled }: Caller): string | null {
  return isDisabled ? null : uid;
}

/** Without a user document nobody could tell under which name somebody writes. */
function author(caller: Caller, records: Records): string | null {
  const uid = welcome(caller);
  return uid && records.get(`users/${uid}`) ? uid : null;
}

function mayRead(caller: Caller, path: string): boolean {
  const uid = welcome(caller);
  const collections = collectionsOf(path);
  if (!uid || collections === 'reports') return false;
  return !PRIVATE_LISTS.has(collections) || path.startsWith(`users/${uid}/`);
}
