import { User } from './User';

/** Two absent ids are nobody's. */
export function isCurrentUser(user: User | undefined): boolean {
  return user?.uuid !== undefined && user.uuid === User.currentUser?.uuid;
}
