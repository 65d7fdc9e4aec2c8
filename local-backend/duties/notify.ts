/*
 * Builds one notification and one push message for an event, then decides for each receiver
 * whether to store the first and send the second. It only reads records and returns effects, which
 * the caller has to carry out. The source path determines the id, and that ties notify and
 * withdraw together: both reach the same document without a search.
 */
import type { Notification } from '@/data/models/Notification';
import { notificationWays } from '@/navigation/notificationWays';
import type { PushMessage } from '../backend';
import type { Fields, Records, Write } from '../database/records';
import { derivedId } from '../derivedId';
import { pick, textAt, textsAt, valueAt } from '../fields';
import { coverAddress } from '../pictures/addresses';
import { type Effect, keepDocument } from './Duty';
import { NOTIFICATION_KINDS, type PushSwitch } from './notificationKinds';
import { nameOf, personOf } from './people';

interface Notice {
  type: Notification.Type;
  /** The document that it tells of: one person hears of one document once. */
  source: string;
  /**
   * With null, the checks for telling oneself and for blocking don't apply, and the text falls
   * back to the general name from nameOf.
   */
  sender: string | null;
  feed?: Fields | null;
  fishingWater?: Fields | null;
  /** In place of the type's own. */
  switch?: PushSwitch;
  at: Date;
}

/** Adds the notification to each receiver's list and sends it to their phones, if they want it. */
export function notify(records: Records, receivers: string[], notice: Notice): Effect[] {
  const { type, source, at } = notice;
  const kind = NOTIFICATION_KINDS[type];
  const sender = notice.sender ? personOf(records, notice.sender) : null;
  // Only these fields are copied, and a missing one becomes null; later edits of the item don't
  // pass through here.
  const feed = notice.feed ? pick(notice.feed, ['uuid', 'type', 'images']) : null;
  const fishingWater = notice.fishingWater
    ? pick(notice.fishingWater, ['uuid', 'name', 'isPrivate', 'images'])
    : null;
  const uuid = idOf(source);
  // A discussion opens by the id of the item it belongs to, hence the same feed twice.
  const subjects = { sender, feed, discussion: feed };
  const message: PushMessage = {
    title: kind.title,
    body: kind.text({ sender: nameOf(sender), water: textAt(fishingWater, 'name') ?? '' }),
    data: {
      type,
      id: textAt(subjects[notificationWays[type].leadsTo], 'uuid') ?? '',
      notificationId: uuid,
      ...coverAddress(feed),
    },
  };

  return receivers.flatMap((receiver): Effect[] => {
    const path = pathOf(receiver, source);
    const person = records.get(`users/${receiver}`);
    // An existing notification ends the matter for this receiver, so a change handled twice
    // neither stores nor pushes again.
    if (receiver === notice.sender || !person || records.get(path)) return [];
    if (notice.sender && records.get(`users/${receiver}/blocked_users/${notice.sender}`)) return [];
    const fields = {
      uuid,
      createdAt: at,
      updatedAt: at,
      type,
      sender,
      receiver: { uuid: receiver },
      feed,
      fishingWater,
    };
    // A missing setting counts as off for the push, but the notification still enters the list.
    const isWanted =
      valueAt(person, `pushNotificationSettings.${notice.switch ?? kind.switch}`) === true;
    const phones = isWanted ? textsAt(person, 'tokens') : [];
    return [{ set: path, fields }, ...phones.map((token) => ({ send: message, to: token }))];
  });
}

/** Takes a notification back when what it tells of is no longer so. */
export function withdraw(records: Records, receiver: string, source: string): Write[] {
  return keepDocument(records, pathOf(receiver, source), null);
}

function idOf(source: string): string {
  return derivedId('notification', source);
}

function pathOf(receiver: string, source: string): string {
  return `users/${receiver}/notifications/${idOf(source)}`;
}
