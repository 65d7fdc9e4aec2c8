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
import type { StopListening } from '@/platform/cloud/documents.types';
import { signInWithApple, signInWithFacebook, signInWithGoogle } from '@/platform/socialSignIn';
import type { SocialProof } from '@/platform/socialSignIn.types';
import type { Callbacks } from '../shared/Callbacks';
import { CloudService } from '../shared/CloudService';
import type { AuthenticationTaskModels } from './AuthenticationTaskModels';

type SocialConnect = AuthenticationTaskModels.FacebookConnect.Response;

/**
 * Accounts alone: the users that it answers with know only what the sign-in told. Their profiles
 * are the `UserService`'s.
 */
export class AuthenticationService extends CloudService {
  protected readonly name = 'AuthenticationService';

  private stopObservingAccount: StopListening | null = null;

  login({
    email,
    password,
  }: AuthenticationTaskModels.Login.Request): Promise<AuthenticationTaskModels.Login.Response> {
    return this.ask('login', { user: memoryUser() }, async () => {
      const { uid } = await signInWithEmail(email, password);
      return { user: accountUser(uid) };
    });
  }

  /** Makes an account and signs it in. */
  register({
    email,
    password,
  }: AuthenticationTaskModels.Register.Request): Promise<AuthenticationTaskModels.Register.Response> {
    return this.ask('register', { user: memoryUser() }, async () => {
      const { uid } = await signUpWithEmail(email, password);
      return { user: accountUser(uid) };
    });
  }

  resetPassword({ email }: AuthenticationTaskModels.ResetPassword.Request): Promise<void> {
    return this.ask('resetPassword', undefined, () => sendPasswordReset(email));
  }

  connectWithFacebook(
    request: AuthenticationTaskModels.FacebookConnect.Request = {},
  ): Promise<AuthenticationTaskModels.FacebookConnect.Response> {
    const noToken = OperationError.authFacebookNoAccessToken;
    return this.connect('connectWithFacebook', request, signInWithFacebook, noToken);
  }

  connectWithGoogle(
    request: AuthenticationTaskModels.GoogleConnect.Request = {},
  ): Promise<AuthenticationTaskModels.GoogleConnect.Response> {
    const noToken = OperationError.noDataAvailable;
    return this.connect('connectWithGoogle', request, signInWithGoogle, noToken);
  }

  connectWithApple(
    request: AuthenticationTaskModels.AppleConnect.Request = {},
  ): Promise<AuthenticationTaskModels.AppleConnect.Response> {
    const { appleSignInServiceId, appleSignInRedirectUri } = Configuration.instance;
    const signIn = () =>
      signInWithApple({ serviceId: appleSignInServiceId, redirectUri: appleSignInRedirectUri });
    const noToken = OperationError.authAppleNoIdentityToken;
    return this.connect('connectWithApple', request, signIn, noToken);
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
    { beforeExchange }: AuthenticationTaskModels.FacebookConnect.Request,
    signIn: () => Promise<SocialProof>,
    noToken: OperationError,
  ): Promise<SocialConnect> {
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
