import type { Caller } from '../../backend';
import { RequestError } from '../../RequestError';
import { PROJECT } from '../project';
import type { Account } from './Account';
import type { StoredAccounts } from './StoredAccounts';
import type { SignedTokens } from './SignedTokens';

/** Seconds for which an id token is good. The SDK fetches the next one in time. */
const TOKEN_LIFE = 3600;

const NOBODY: Caller = { uid: null, isDisabled: false };

interface Session {
  idToken: string;
  refreshToken: string;
  expiresIn: string;
}

/** Knows by their tokens who is signed in. */
export class Sessions {
  constructor(
    private readonly accounts: StoredAccounts,
    private readonly tokens: SignedTokens,
  ) {}

  start({ uid, email, name }: Account, provider: string): Session {
    const now = Math.floor(Date.now() / 1000);
    const idToken = this.tokens.sign({
      iss: `https://securetoken.google.com/${PROJECT}`,
      aud: PROJECT,
      sub: uid,
      user_id: uid,
      auth_time: now,
      iat: now,
      exp: now + TOKEN_LIFE,
      ...(email !== null && { email }),
      ...(name !== null && { name }),
      firebase: { identities: {}, sign_in_provider: provider },
    });
    const refreshToken = this.tokens.sign({ refresh: uid, provider, at: Date.now() });
    return { idToken, refreshToken, expiresIn: String(TOKEN_LIFE) };
  }

  /** The account that an id token belongs to, or null: also when it has run out. */
  uidOf(idToken: string): string | null {
    const claims = this.tokens.read(idToken);
    if (typeof claims?.sub !== 'string' || Number(claims.exp) < Date.now() / 1000) return null;
    return claims.sub;
  }

  /** The account and the provider that a refresh token stands for. A new password ends it. */
  readRefreshToken(refreshToken: string): { uid: string; provider: string } | null {
    const claims = this.tokens.read(refreshToken);
    if (typeof claims?.refresh !== 'string') return null;
    const { passwordChangedAt = 0 } = this.accounts.get(claims.refresh) ?? {};
    if (Number(claims.at) < passwordChangedAt) return null;
    return { uid: claims.refresh, provider: String(claims.provider) };
  }

  /** Who asks, by the request's "Authorization". */
  callerOf(authorization: string | undefined): Caller {
    return this.followCaller(authorization)();
  }

  /** Who asks in a long conversation: it goes on when the token runs out, not when the account is blocked. */
  followCaller(authorization: string | undefined): () => Caller {
    if (!authorization) return () => NOBODY;
    const uid = this.uidOf(authorization.replace(/^\w+ /, ''));
    if (uid === null)
      throw new RequestError('UNAUTHENTICATED', 'The sign-in is not valid any more');
    return () => {
      if (!this.accounts.get(uid)) return NOBODY;
      return { uid, isDisabled: this.accounts.isDisabled(uid) };
    };
  }
}
