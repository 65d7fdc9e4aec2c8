import { Configuration } from '@/core/Configuration';
import { OperationError } from '@/core/OperationError';
import { User } from '@/data/models/User';
import {
  currentAccount,
  observeAccount,
  sendPasswordReset,
  signInWithCredential,
  signInWithEmail,
  signOut,
  signUpWithEmail,
} from '@/platform/cloud/accounts';
import { signInWithApple, signInWithFacebook, signInWithGoogle } from '@/platform/socialSignIn';
import type { SocialProof } from '@/platform/socialSignIn.types';
import type { Stop } from '@/platform/stop.types';
import { BaseService } from '../shared/BaseService';
import type { Callbacks } from '../shared/Callbacks';

interface EmailSignIn {
  email: string;
  password: string;
}

export interface SocialSignIn {
  user: User;
  /** The account was made just now. */
  isNew: boolean;
}

/** Between the provider's dialog and the use of its token. Ends the sign-in by failing. */
type BeforeExchange = () => Promise<void>;

/**
 * Accounts alone: the users that it answers with know only what the sign-in told. Their profiles
 * are the `UserService`'s.
 */
export class AuthenticationService extends BaseService {
  protected readonly name = 'AuthenticationService';

  private stopObservingAccount: Stop | null = null;

  login({ email, password }: EmailSignIn): Promise<User> {
    return this.ask('login', memoryUser(), async () => {
      const { uid } = await signInWithEmail(email, password);
      return accountUser(uid);
    });
  }

  /** Makes an account and signs it in. */
  register({ email, password }: EmailSignIn): Promise<User> {
    return this.ask('register', memoryUser(), async () => {
      const { uid } = await signUpWithEmail(email, password);
      return accountUser(uid);
    });
  }

  resetPassword(email: string): Promise<void> {
    return this.ask('resetPassword', undefined, () => sendPasswordReset(email));
  }

  connectWithFacebook(beforeExchange?: BeforeExchange): Promise<SocialSignIn> {
    const noToken = OperationError.authFacebookNoAccessToken;
    return this.connect('connectWithFacebook', beforeExchange, signInWithFacebook, noToken);
  }

  connectWithGoogle(beforeExchange?: BeforeExchange): Promise<SocialSignIn> {
    const noToken = OperationError.noDataAvailable;
    return this.connect('connectWithGoogle', beforeExchange, signInWithGoogle, noToken);
  }

  connectWithApple(beforeExchange?: BeforeExchange): Promise<SocialSignIn> {
    const { appleSignInServiceId, appleSignInRedirectUri } = Configuration.instance;
    const signIn = () =>
      signInWithApple({ serviceId: appleSignInServiceId, redirectUri: appleSignInRedirectUri });
    const noToken = OperationError.authAppleNoIdentityToken;
    return this.connect('connectWithApple', beforeExchange, signIn, noToken);
  }

  logout(): Promise<void> {
    return this.ask('logout', undefined, signOut);
  }

  /** Tells who is signed in, now and at every change; nobody is the failure `authNoCurrentUser`. */
  observeCurrentUser({ success, failure }: Callbacks<User>): void {
    if (this.isInvalidEnvironment()) {
      success(memoryUser());
      return;
    }
    this.removeObserveCurrentUser();
    this.stopObservingAccount = observeAccount((reported) => {
      const account = reported ?? currentAccount();
      if (account) success(accountUser(account.uid));
      else failure(OperationError.authNoCurrentUser);
    });
  }

  removeObserveCurrentUser(): void {
    this.stopObservingAccount?.();
    this.stopObservingAccount = null;
  }

  /** Who turns back from a sign-in leaves no trace in the crash reports. */
  protected override isWorthReporting(failure: OperationError): boolean {
    return failure !== OperationError.authUserCancelled;
  }

  private connect(
    operation: string,
    beforeExchange: BeforeExchange | undefined,
    signIn: () => Promise<SocialProof>,
    noToken: OperationError,
  ): Promise<SocialSignIn> {
    return this.ask(operation, { user: memoryUser(), isNew: false }, async () => {
      const proof = await signIn();
      if (!proof.credential) throw noToken;
      await beforeExchange?.();
      const account = await signInWithCredential(proof.credential);
      const user = accountUser(account.uid);
      user.firstName = account.firstName ?? proof.firstName ?? undefined;
      user.lastName = account.lastName ?? proof.lastName ?? undefined;
      user.email = account.email ?? account.profileEmail ?? proof.email ?? undefined;
      return { user, isNew: account.isNewUser };
    });
  }
}

function accountUser(uid: string): User {
  const user = new User();
  user.uuid = uid;
  return user;
}

const memoryUser = () => accountUser('testUserId');
