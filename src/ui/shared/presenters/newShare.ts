import { User } from '@/data/models/User';
import { Share } from '@/navigation/Share';
import { fill } from '@/ui/kit/base/fill';

/** A link to something, sent by the current user. */
export function newShare(
  entity: { uuid?: string },
  content: { type: Share.Type; title: string | undefined; message: string; imageUrl?: string },
): Share {
  const referrerId = User.currentUser?.uuid;
  return fill(new Share(), { referrerId, entityId: entity.uuid, ...content });
}
