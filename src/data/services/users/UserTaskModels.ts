import type { Image } from '@/data/models/Image';
import type { User } from '@/data/models/User';

export namespace UserTaskModels {
  export namespace CreateUser {
    export interface Request {
      /** The account's own id. */
      id: string | undefined;
      email?: string | null;
      firstName?: string | null;
      lastName?: string | null;
      username?: string | null;
      /** Whose share link brought the user to the app. */
      referrerId?: string | null;
    }
    export interface Response {
      user: User;
    }
  }

  export namespace DeleteUser {
    export interface Request {
      id: string | undefined;
    }
  }

  export namespace FetchUser {
    export interface Request {
      id: string | undefined;
    }
    export interface Response {
      user: User;
    }
  }

  export namespace ObserveUser {
    export type Request = FetchUser.Request;
    export type Response = FetchUser.Response;
  }

  export namespace UpdateUser {
    /** What is absent stays as it is stored; null is stored as null. */
    export interface Request {
      id: string;
      firstName?: string | null;
      lastName?: string | null;
      username?: string | null;
      phoneNumber?: string | null;
      description?: string | null;
      coverImage?: Image | null;
      avatarImage?: Image | null;
      activeAt?: Date;
    }
  }

  export namespace UpdateToken {
    export interface Request {
      /** A device's push token. */
      token: string;
      userId: string;
    }
  }

  export namespace DeleteToken {
    export type Request = UpdateToken.Request;
  }

  export namespace UpdatePushNotificationSettings {
    export interface Request {
      userId: string;
      type: User.PushNotificationSettings.Type;
      value: boolean;
    }
  }

  export namespace Follow {
    export interface Request {
      userId: string;
      /** Who follows. */
      currentUser: User;
    }
  }

  export namespace Unfollow {
    export type Request = Follow.Request;
  }

  export namespace Block {
    export interface Request {
      /** Who blocks. */
      currentUserId: string;
      user: User;
    }
  }

  export namespace Unblock {
    export type Request = Block.Request;
  }

  export namespace FetchFollowedUser {
    export interface Request {
      currentUserId: string;
      userId: string;
    }
    export interface Response {
      isFollowed: boolean;
    }
  }

  export namespace FetchBlockedUser {
    export interface Request {
      currentUserId: string;
      userId: string;
    }
    export interface Response {
      isBlocked: boolean;
    }
  }

  export namespace ObserveBlockedUsers {
    export interface Request {
      userId: string;
    }
  }
}
