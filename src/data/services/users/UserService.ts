import { OperationError } from '@/core/OperationError';
import { User } from '@/data/models/User';
import { parseUser } from '@/data/models/UserParser';
import {
  Timestamp,
  arrayRemove,
  arrayUnion,
  deleteDocument,
  setDocument,
  updateDocument,
} from '@/platform/cloud/documents';
import type { Sorting } from '@/platform/cloud/documents.types';
import type { Stop } from '@/platform/stop.types';
import { BaseService } from '../shared/BaseService';
import { callBackend } from '../shared/callBackend';
import type { Callbacks } from '../shared/Callbacks';
import { Collection } from '../shared/Collection';
import { newestFirst } from '../shared/creationTime';
import { relationDocument } from '../shared/documentMaps';
import type { ListCallbacks } from '../shared/ListChanges';
import { LiveList } from '../shared/LiveList';
import { ObservedDocument } from '../shared/ObservedDocument';
import { OneShotList } from '../shared/OneShotList';
import { searchWordsFilter } from '../shared/searchWordsFilter';
import { changeDocument, documentExists, fetchDocument } from '../shared/singleDocuments';
import { UpdatesListener } from '../shared/UpdatesListener';
import { changedFields, type UserChanges } from './userDocuments';

const mostActiveFirst: Sorting[] = [
  { field: 'experience.pointCount', direction: 'desc' },
  { field: 'experience.updatedAt', direction: 'asc' },
];

interface NewUser {
  /** The account's own id. */
  id: string | undefined;
  email?: string;
  firstName?: string;
  lastName?: string;
  username?: string;
  /** Whose share link brought the user to the app. */
  referrerId?: string;
}

interface PushToken {
  token: string;
  userId: string;
}

interface Follow {
  userId: string;
  /** Who follows. */
  currentUser: User;
}

interface Block {
  /** Who blocks. */
  currentUserId: string;
  user: User;
}

interface Relation {
  currentUserId: string;
  userId: string;
}

/** People, and who follows or blocks whom. */
export class UserService extends BaseService {
  protected readonly name = 'UserService';

  private readonly user = new ObservedDocument(this, 'observeUser', parseUser, memoryUser);
  readonly following = new LiveList(
    this,
    'UserFollowing',
    parseUser,
    ({ userId }: { userId: string }) => ({
      collection: `${userPath(userId)}/${Collection.following}`,
    }),
  );
  readonly followers = new OneShotList(
    this,
    'fetchUserFollowers',
    parseUser,
    ({ userId }: { userId: string }) => ({ collection: followersOf(userId), order: newestFirst }),
  );
  readonly blockedUsers = new OneShotList(
    this,
    'fetchBlockedUsers',
    parseUser,
    ({ userId }: { userId: string }) => ({
      collection: blockedUsersOf(userId),
      order: newestFirst,
    }),
  );
  private readonly blockedUsersUpdates = new UpdatesListener(
    this,
    'observeBlockedUsersUpdates',
    parseUser,
  );
  readonly activeUsers = new OneShotList(this, 'fetchActiveUsers', parseUser, () => ({
    collection: Collection.users,
    order: mostActiveFirst,
  }));
  readonly foundUsers = new OneShotList(this, 'searchUsers', parseUser, usersWithWords);

  // Accounts and profiles

  /** May be repeated: the backend then answers with the user that it made before. */
  createUser(account: NewUser): Promise<User> {
    return this.ask('createUser', memoryUser(), async () => {
      if (!account.id) throw OperationError.objectNoId;
      const answer = await callBackend('callableCreateUser', {
        uuid: account.id,
        createdAt: Timestamp.now(),
        email: account.email ?? null,
        firstName: account.firstName ?? null,
        lastName: account.lastName ?? null,
        username: account.username ?? null,
        referrerId: account.referrerId ?? null,
      });
      const user = parseUser(answer);
      if (!user) throw OperationError.cannotParseResponse;
      return user;
    });
  }

  /** Removes the account and all that belongs to it. */
  deleteUser(id: string): Promise<void> {
    return this.ask('deleteUser', undefined, async () => {
      if (!id) throw OperationError.objectNoId;
      await callBackend('callableDeleteUser', { uuid: id });
    });
  }

  fetchUser(id: string): Promise<User> {
    return this.ask('fetchUser', memoryUser(), () => fetchDocument(userPath(id), parseUser));
  }

  observeUser(id: string, callbacks: Callbacks<User>): Stop {
    return this.user.observe(id && userPath(id), callbacks);
  }

  updateUser({ id, ...changes }: UserChanges & { id: string }): Promise<void> {
    return this.ask('updateUser', undefined, async () => {
      const fields = changedFields(changes);
      if (!fields) throw OperationError.noDataAvailable;
      await updateDocument(userPath(id), fields);
    });
  }

  /** What is changed depends on what is stored by then. */
  editUser(id: string, edit: (stored: User) => UserChanges): Promise<void> {
    return this.ask('editUser', undefined, () =>
      changeDocument(userPath(id), parseUser, (stored) => changedFields(edit(stored)) ?? {}),
    );
  }

  updateToken({ token, userId }: PushToken): Promise<void> {
    return this.ask('updateToken', undefined, () =>
      updateDocument(userPath(userId), { tokens: arrayUnion(token) }),
    );
  }

  deleteToken({ token, userId }: PushToken): Promise<void> {
    return this.ask('deleteToken', undefined, () =>
      updateDocument(userPath(userId), { tokens: arrayRemove(token) }),
    );
  }

  updatePushNotificationSettings({
    userId,
    type,
    value,
  }: {
    userId: string;
    type: User.PushNotificationSettings.Type;
    value: boolean;
  }): Promise<void> {
    return this.ask('updatePushNotificationSettings', undefined, () =>
      updateDocument(userPath(userId), {
        'pushNotificationSettings.updatedAt': Timestamp.now(),
        [`pushNotificationSettings.${type}`]: value,
      }),
    );
  }

  // Following and blocking: the app writes the one side, the backend keeps the other

  followUser({ userId, currentUser }: Follow): Promise<void> {
    return this.addTo(followersOf(userId), currentUser, 'followUser');
  }

  unfollowUser({ userId, currentUser }: Follow): Promise<void> {
    return this.removeFrom(followersOf(userId), currentUser, 'unfollowUser');
  }

  blockUser({ currentUserId, user }: Block): Promise<void> {
    return this.addTo(blockedUsersOf(currentUserId), user, 'blockUser');
  }

  unblockUser({ currentUserId, user }: Block): Promise<void> {
    return this.removeFrom(blockedUsersOf(currentUserId), user, 'unblockUser');
  }

  private addTo(collection: string, user: User, operation: string): Promise<void> {
    return this.ask(operation, undefined, async () => {
      if (!user.uuid) throw OperationError.objectNoId;
      await setDocument(`${collection}/${user.uuid}`, relationDocument(user));
    });
  }

  private removeFrom(collection: string, user: User, operation: string): Promise<void> {
    return this.ask(operation, undefined, async () => {
      if (!user.uuid) throw OperationError.objectNoId;
      await deleteDocument(`${collection}/${user.uuid}`);
    });
  }

  /** Whether the current user follows the other one. */
  fetchFollowedUser({ currentUserId, userId }: Relation): Promise<boolean> {
    return this.ask('fetchFollowedUser', true, () =>
      documentExists(`${followersOf(userId)}/${currentUserId}`),
    );
  }

  /** Whether the current user has blocked the other one. */
  fetchBlockedUser({ currentUserId, userId }: Relation): Promise<boolean> {
    return this.ask('fetchBlockedUser', true, () =>
      documentExists(`${blockedUsersOf(currentUserId)}/${userId}`),
    );
  }

  // Lists of people

  observeBlockedUsersUpdates(userId: string, callbacks: ListCallbacks<User>): Stop {
    return this.blockedUsersUpdates.observe({ collection: blockedUsersOf(userId) }, callbacks);
  }
}

function usersWithWords({ searchedText }: { searchedText: string | undefined }) {
  const filter = searchWordsFilter(searchedText);
  return filter && { collection: Collection.users, filters: [filter] };
}

function memoryUser(): User {
  const user = new User();
  user.uuid = 'testUserId';
  return user;
}

function userPath(id: string): string {
  return `${Collection.users}/${id}`;
}

function followersOf(id: string): string {
  return `${userPath(id)}/${Collection.followers}`;
}

function blockedUsersOf(id: string): string {
  return `${userPath(id)}/${Collection.blockedUsers}`;
}
