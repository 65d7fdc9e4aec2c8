import { appleAuth, appleAuthAndroid } from '@invertase/react-native-apple-authentication';
import { GoogleSignin, statusCodes } from '@react-native-google-signin/google-signin';
import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto';
import { AccessToken, AuthenticationToken, LoginManager, Profile } from 'react-native-fbsdk-next';
import type { SocialCredential } from './cloud/accounts.types';
import { CloudError } from './cloud/CloudError';
import { operatingSystem } from './operatingSystem';
import { hasFirebase } from './phoneFirebase';
import type { AppleSignInOptions, SocialProof } from './socialSignIn.types';

const FACEBOOK_PERMISSIONS = ['public_profile', 'email'];

/** Without Google's files an iPhone reports an error here, and signing in would end the app. */
export function configureGoogleSignIn(webClientId: string): void {
  if (hasFirebase) GoogleSignin.configure({ webClientId });
}

export async function signInWithFacebook(): Promise<SocialProof> {
  // It remembers the last account, and Android refuses every other one.
  LoginManager.logOut();
  const isIos = operatingSystem === 'ios';
  const credential = await (isIos ? facebookOnIos() : facebookOnAndroid());
  // Android's module can answer twice, which ends the app. There the cloud reads who it is.
  const profile = isIos ? await Profile.getCurrentProfile() : null;
  return {
    credential,
    email: profile?.email ?? null,
    firstName: profile?.firstName ?? null,
    lastName: profile?.lastName ?? null,
  };
}

async function facebookOnAndroid(): Promise<SocialCredential | null> {
  const login = await LoginManager.logInWithPermissions(FACEBOOK_PERMISSIONS);
  if (login.isCancelled) throw cancelled();
  const token = await AccessToken.getCurrentAccessToken();
  return token && { provider: 'facebook', accessToken: token.accessToken };
}

/** Who doesn't allow tracking, which the app never asks for, gets no access token. */
async function facebookOnIos(): Promise<SocialCredential | null> {
  const nonce = randomUUID();
  const hash = await digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce);
  const login = await LoginManager.logInWithPermissions(FACEBOOK_PERMISSIONS, 'limited', hash);
  if (login.isCancelled) throw cancelled();
  const token = await AuthenticationToken.getAuthenticationTokenIOS();
  return token && { provider: 'facebook', idToken: token.authenticationToken, nonce };
}

export async function signInWithGoogle(): Promise<SocialProof> {
  if (!hasFirebase) throw new Error("Google's sign-in needs Google's files.");
  await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
  // It remembers the last account and would not ask which one is meant now.
  await GoogleSignin.signOut().catch(() => {});
  const answer = await GoogleSignin.signIn().catch((error) => {
    throw error?.code === statusCodes.SIGN_IN_CANCELLED ? cancelled() : error;
  });
  if (answer.type === 'cancelled') throw cancelled();
  const { idToken, user } = answer.data;
  return {
    credential: idToken === null ? null : { provider: 'google', idToken },
    email: user.email,
    firstName: user.givenName,
    lastName: user.familyName,
  };
}

export function signInWithApple(options: AppleSignInOptions): Promise<SocialProof> {
  return operatingSystem === 'ios' ? signInWithAppleDevice() : signInWithAppleWebsite(options);
}

async function signInWithAppleDevice(): Promise<SocialProof> {
  const answer = await appleAuth
    .performRequest({
      requestedOperation: appleAuth.Operation.LOGIN,
      requestedScopes: [appleAuth.Scope.FULL_NAME, appleAuth.Scope.EMAIL],
    })
    .catch((error) => {
      // A device without an Apple account reports "unknown" when its user turns back.
      const turnedBack = [appleAuth.Error.CANCELED, appleAuth.Error.UNKNOWN].includes(error?.code);
      throw turnedBack ? cancelled() : error;
    });
  return {
    credential: answer.identityToken
      ? { provider: 'apple', idToken: answer.identityToken, nonce: answer.nonce }
      : null,
    email: answer.email,
    firstName: answer.fullName?.givenName ?? null,
    lastName: answer.fullName?.familyName ?? null,
  };
}

async function signInWithAppleWebsite(options: AppleSignInOptions): Promise<SocialProof> {
  const state = randomUUID();
  appleAuthAndroid.configure({
    clientId: options.serviceId,
    redirectUri: options.redirectUri,
    responseType: appleAuthAndroid.ResponseType.ALL,
    scope: appleAuthAndroid.Scope.ALL,
    nonce: randomUUID(),
    state,
  });
  const answer = await appleAuthAndroid.signIn().catch((error) => {
    throw error?.message === appleAuthAndroid.Error.SIGNIN_CANCELLED ? cancelled() : error;
  });
  if (answer.state !== state) throw new Error('The answer belongs to another sign-in.');
  return {
    credential: answer.id_token
      ? { provider: 'apple', idToken: answer.id_token, nonce: answer.nonce ?? null }
      : null,
    email: answer.user?.email ?? null,
    firstName: answer.user?.name?.firstName ?? null,
    lastName: answer.user?.name?.lastName ?? null,
  };
}

function cancelled(): CloudError {
  return new CloudError('-5', 'The user cancelled the sign-in.');
}
