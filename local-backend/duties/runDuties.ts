/*
 * Carries out the duties that follow from a changed document. It picks those whose collections
 * match the path, then asks each for its effects and applies them before turning to the next.
 * Later duties therefore read what earlier ones have written, which makes the order of the list
 * part of the behaviour.
 */
import type { BackendServices } from '../backend';
import { DiskError } from '../database/DiskError';
import type { Change, Write } from '../database/records';
import { collectionsOf } from '../pathPattern';
import type { Duty, Effect } from './Duty';
import { accountDuties } from './accounts';
import { bestCatchDuties } from './bestCatches';
import { commentDuties } from './comments';
import { correctionDuties } from './corrections';
import { experienceDuties } from './experience';
import { feedDuties } from './feeds';
import { fishingWaterDuties } from './fishingWaters';
import { followDuties } from './follows';
import { likeDuties } from './likes';
import { notificationDuties } from './notifications';
import { pictureDuties } from './pictures';
import { reviewDuties } from './reviews';

/** In this order. */
const DUTIES: Duty[] = [
  ...correctionDuties,
  ...accountDuties,
  ...fishingWaterDuties,
  ...feedDuties,
  ...followDuties,
  ...likeDuties,
  ...commentDuties,
  ...reviewDuties,
  ...bestCatchDuties,
  ...experienceDuties,
  ...notificationDuties,
  ...pictureDuties,
];

/** Does all that follows from one change. A duty that fails doesn't keep the others from theirs. */
export function runDuties(change: Change, services: BackendServices, at = new Date()): void {
  // Ids drop out of the comparison: users/ana/followers/ion becomes users/followers, so a change
  // of users/ana alone doesn't match.
  const collections = collectionsOf(change.path);
  for (const duty of DUTIES.filter((one) => one.collections === collections)) {
    try {
      carryOut(duty.effectsOf(change, services.records, at), services);
    } catch (error) {
      // A disk error ends the whole run, leaving the remaining duties undone, so that the caller
      // learns of it.
      if (error instanceof DiskError) throw error;
      console.error(`A duty failed after the change of ${change.path}`, error);
    }
  }
}

function carryOut(effects: Effect[], { records, files, push }: BackendServices): void {
  const writes = effects.filter(
    (effect): effect is Write => !('send' in effect || 'removeFiles' in effect),
  );
  // Writes go first and together: if the commit throws, no push is sent and no file removed for
  // this duty.
  if (writes.length > 0) records.commit(writes);
  for (const effect of effects) {
    if ('send' in effect) push.send(effect.to, effect.send);
    if ('removeFiles' in effect)
      files.list(effect.removeFiles).forEach((path) => files.delete(path));
  }
}
