/*
 * Each entry of PEOPLE becomes one user document, passed to story.at together with the moment of
 * signing up. Covers and invitations are looked up by uid in small tables, and whoever is missing
 * there gets null.
 */
import { ANA, ELENA, ION, MIHAI, PEOPLE } from './content/people';
import { newUser } from '../callables/users';
import type { ViewName } from './pictures/album';
import type { Story } from './Story';

const COVERS: { [uid: string]: ViewName } = {
  [ANA.uid]: 'dawn boat',
  [ION.uid]: 'autumn reeds',
  [MIHAI.uid]: 'morning pier',
  pescar07: 'evening rods',
  pescar14: 'mountain river',
};

/** Who came by whose invitation. */
const INVITATIONS: { [uid: string]: string } = {
  [ELENA.uid]: ANA.uid,
  pescar38: ION.uid,
  pescar40: ANA.uid,
};

/** Everybody signs up, one after the other; Elena only just now. */
export function tellOfPeople(story: Story): void {
  for (const [index, person] of PEOPLE.entries()) {
    const { uid, email, firstName, lastName, username, description } = person;
    const isNew = uid === ELENA.uid;
    // Index 0 joins 300 days ago, index 1 297 days ago, and index 99 3 days ago; from index 100 on
    // the count would no longer be positive.
    const at = isNew ? story.minutesAgo(15) : story.daysAgo(300 - index * 3, 18, index);
    const cover = COVERS[uid];
    const referrerId = INVITATIONS[uid] ?? null;
    // Some never choose a picture.
    const hasPicture = !isNew && index % 11 !== 8;
    // newUser is spread first, so the description and images below win over fields of the same
    // name.
    const fields = {
      ...newUser(uid, { email, firstName, lastName, username, referrerId }, at),
      description,
      avatarImage: hasPicture ? story.image('users', uid, { portrait: uid }, at) : null,
      coverImage: cover ? story.image('users', uid, { view: cover }, at) : null,
    };
    story.at(at, () => [{ set: `users/${uid}`, fields }]);
  }
}
