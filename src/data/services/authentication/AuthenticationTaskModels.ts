import type { User } from '@/data/models/User';

export namespace AuthenticationTaskModels {
  export namespace Login {
    export interface Request {
      email: string;
      password: string;
    }
    export interface Response {
      user: User;
    }
  }

  export namespace Register {
    export type Request = Login.Request;
    export type Response = Login.Response;
  }

  export namespace ResetPassword {
    export interface Request {
      email: string;
    }
  }

  export namespace FacebookConnect {
    export interface Request {
      /** Between the provider's dialog and the use of its token. Ends the sign-in by failing. */
      beforeExchange?: () => Promise<void>;
    }
    export interface Response {
      user: User;
      /** The account was made just now. */
      isNew: boolean;
    }
  }

  export namespace GoogleConnect {
    export type Request = FacebookConnect.Request;
    export type Response = FacebookConnect.Response;
  }

  export namespace AppleConnect {
    export type Request = FacebookConnect.Request;
    export type Response = FacebookConnect.Response;
  }
}
