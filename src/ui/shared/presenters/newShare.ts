import { fill } from '@/core/helpers/fill';
import { User } from '@/data/models/User';
import { Share } from '@/navigation/Share';

/** A link to something, sent by the current user. */
export function newShare(
  entity: { uuid?: string },
  content: { type: Share.Type; title: string | undefined; message: string; imageUrl?: string },
): Share {
  const referrerId = User.currentUser?.uuid;
  return fill(new Share(), { referrerId, entityId: entity.uuid, ...content });
}
