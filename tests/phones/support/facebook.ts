import { Platform } from 'react-native';
import { emitter, nativeModules } from './nativeModules';

const ACCOUNT = { sub: 'facebook-ana', email: 'ana@lumaro.test', name: 'Ana Pop' };
const PROFILE = { firstName: 'Ana', lastName: 'Pop', email: 'ana@lumaro.test' };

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
    async logInWithPermissions(_permissions: string[], _tracking?: string, nonce = 'own') {
      const token = JSON.stringify({ ...ACCOUNT, nonce });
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
};

const onAndroid = {
  FBLoginManager: { logInWithPermissions: async () => ({ isCancelled: false }) },
  FBAccessToken: {
    ...emitter,
    getCurrentAccessToken: (answer: (token: { accessToken: string }) => void) =>
      answer({ accessToken: JSON.stringify(ACCOUNT) }),
  },
};

Object.assign(nativeModules, Platform.OS === 'ios' ? onIos : onAndroid, {
  FBProfile: { getCurrentProfile: (answer: (profile: object) => void) => answer(PROFILE) },
});
