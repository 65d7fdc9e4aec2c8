/*
 * Shares the app rather than an entity: the empty object leaves the entity id undefined, while the
 * current user is still the referrer.
 */
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { Share } from '@/navigation/Share';
import { newShare } from './newShare';

/** A link to the app itself. */
export function invitation(): Share {
  const { shareAppTitle: title, shareAppMessage: message } = ApplicationLocalization.instance;
  return newShare({}, { type: Share.Type.appSharing, title, message });
}
