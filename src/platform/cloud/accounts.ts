import {
  FacebookAuthProvider,
  GoogleAuthProvider,
  OAuthProvider,
  type Auth,
  type AuthCredential,
  type User,
  type UserCredential,
  createUserWithEmailAndPassword,
  getAdditionalUserInfo,
  onAuthStateChanged,
  sendPasswordResetEmail,
  signInWithCredential as signInWithFirebaseCredential,
  signInWithEmailAndPassword,
  signOut as signOutOfFirebase,
  updateCurrentUser,
} from 'firebase/auth';
import type { Account, SocialAccount, SocialCredential } from './accounts.types';
import { getCloud } from './cloud';
import { CloudError } from './CloudError';
import { accountError } from './cloudErrors';
import { AnswerLimit, answerWithin } from './connection';

function toAccount({ uid, email }: User): Account {
  return { uid, email };
}

async function ask<T>(operation: () => Promise<T>): Promise<T> {
  try {
    return await answerWithin(AnswerLimit.document, operation);
  } catch (error) {
    throw accountError(error);
  }
}

/** Tried apart from the session, so that an answer that comes too late signs nobody in. */
async function enter(signIn: (entrance: Auth) => Promise<UserCredential>): Promise<UserCredential> {
  const { auth, entrance } = getCloud();
  const result = await ask(() => signIn(entrance));
  await updateCurrentUser(auth, result.user);
  await signOutOfFirebase(entrance);
  return result;
}

export async function signInWithEmail(email: string, password: string): Promise<Account> {
  try {
    const { user } = await enter((entrance) =>
      signInWithEmailAndPassword(entrance, email, password),
    );
    return toAccount(user);
  } catch (error) {
    // Projects that hide which addresses have an account say only this.
    if (error instanceof CloudError && error.code === 'auth/invalid-credential') {
      throw new CloudError('auth/wrong-password', error.message);
    }
    throw error;
  }
}

export async function signUpWithEmail(email: string, password: string): Promise<Account> {
  const { user } = await enter((entrance) =>
    createUserWithEmailAndPassword(entrance, email, password),
  );
  return toAccount(user);
}

export function sendPasswordReset(email: string): Promise<void> {
  return ask(() => sendPasswordResetEmail(getCloud().auth, email));
}

export async function signInWithCredential(credential: SocialCredential): Promise<SocialAccount> {
  const result = await enter((entrance) =>
    signInWithFirebaseCredential(entrance, toFirebaseCredential(credential)),
  );
  const information = getAdditionalUserInfo(result);
  const profile = information?.profile ?? {};
  return {
    ...toAccount(result.user),
    isNewUser: information?.isNewUser ?? false,
    firstName: textOrNull(profile.first_name),
    lastName: textOrNull(profile.last_name),
    profileEmail: textOrNull(profile.email),
  };
}

function textOrNull(value: unknown): string | null {
  return typeof value === 'string' ? value : null;
}

function toFirebaseCredential(credential: SocialCredential): AuthCredential {
  switch (credential.provider) {
    case 'facebook':
      if ('accessToken' in credential) {
        return FacebookAuthProvider.credential(credential.accessToken);
      }
      return new OAuthProvider('facebook.com').credential({
        idToken: credential.idToken,
        rawNonce: credential.nonce,
      });
    case 'google':
      return GoogleAuthProvider.credential(credential.idToken);
    case 'apple':
      return new OAuthProvider('apple.com').credential({
        idToken: credential.idToken,
        rawNonce: credential.nonce ?? undefined,
      });
  }
}

export function signOut(): Promise<void> {
  return signOutOfFirebase(getCloud().auth);
}

export function currentAccount(): Account | null {
  const { currentUser } = getCloud().auth;
  return currentUser && toAccount(currentUser);
}

/** Tells who is signed in, now and at every change. The first answer waits for the restored session. */
export function observeAccount(onChange: (account: Account | null) => void): () => void {
  return onAuthStateChanged(getCloud().auth, (user) => onChange(user && toAccount(user)));
}
