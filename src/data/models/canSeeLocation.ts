import { isCurrentUser } from './isCurrentUser';
import type { User } from './User';

/** Hidden places are shown to their author only. */
export function canSeeLocation(entity: { isLocationVisible: boolean; user?: User }): boolean {
  return entity.isLocationVisible || isCurrentUser(entity.user);
}
