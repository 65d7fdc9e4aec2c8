import { Platform } from 'react-native';
import { emitter, nativeModules } from './nativeModules';

let firstName = 'ana';

/** Signs in whenever the app asks. */
export function chooseFacebookAccount(name: string) {
  firstName = name;
}

const account = () => ({ sub: `facebook-${firstName}`, email: `${firstName}@lumaro.test` });

interface AuthenticationToken {
  authenticationToken: string;
  nonce: string;
  graphDomain: string;
}

let authenticationToken: AuthenticationToken | null = null;

/**
 * An iPhone whose user never allowed tracking is signed in with a token that only tells who it is.
 * The local backend takes a plain description of the account for a token.
 */
const onIos = {
  FBLoginManager: {
    logOut() {},
    async logInWithPermissions(_permissions: string[], _tracking?: string, nonce = 'own') {
      const token = JSON.stringify({ ...account(), nonce });
      authenticationToken = { authenticationToken: token, nonce, graphDomain: 'facebook' };
      return { isCancelled: false };
    },
  },
  FBAccessToken: {
    ...emitter,
    getCurrentAccessToken: (answer: (token: null) => void) => answer(null),
  },
  FBAuthenticationToken: {
    getAuthenticationToken: (answer: (token: AuthenticationToken | null) => void) =>
      answer(authenticationToken),
  },
  FBProfile: { getCurrentProfile: (answer: (profile: object) => void) => answer({ firstName }) },
};

let accessToken: string | null = null;

const onAndroid = {
  FBLoginManager: {
    logOut() {
      accessToken = null;
    },
    async logInWithPermissions() {
      const token = JSON.stringify(account());
      if (accessToken && accessToken !== token) {
        throw new Error('User logged in as different Facebook user.');
      }
      accessToken = token;
      return { isCancelled: false };
    },
  },
  FBAccessToken: {
    ...emitter,
    getCurrentAccessToken: (answer: (token: { accessToken: string } | null) => void) =>
      answer(accessToken === null ? null : { accessToken }),
  },
  // Right after a sign-in there is no profile yet; it waits half a minute for one.
  FBProfile: { getCurrentProfile() {} },
};

Object.assign(nativeModules, Platform.OS === 'ios' ? onIos : onAndroid);
