/*
 * Answers the SDK's sign-in requests: it checks each request's shape, finds or makes the account
 * in the stored accounts and has the sessions issue tokens for it. Sign-up and both kinds of
 * sign-in end in the same private step, which refuses blocked accounts and notes the time. Lookup
 * and refresh start from a token instead and go through a second check that the account is still
 * there. Refusals are thrown as request errors whose message is the code that the SDK reads.
 */
import { randomBytes } from 'node:crypto';
import { z } from 'zod';
import type { Database } from '../../database/Database';
import { parse } from '../http/parse';
import { RequestError } from '../../RequestError';
import type { Account } from './Account';
import { hashPassword, isPassword } from './passwords';
import type { Sessions } from './Sessions';
import type { StoredAccounts } from './StoredAccounts';

/**
 * In UTF-16 units, as string length counts them. The page for a new password applies the same
 * limit.
 */
export const MINIMUM_PASSWORD = 6;

const credentials = z.object({ email: z.string(), password: z.string() });

/** The operations of the SDK's sign-in, by the name that they have in its requests. */
export class SignIn {
  constructor(
    private readonly database: Database,
    private readonly accounts: StoredAccounts,
    private readonly sessions: Sessions,
  ) {}

  signUp(request: unknown) {
    // The checks run in this order, so a taken address is reported even when the password is too
    // short as well. Nothing is stored until all have passed.
    const { email, password } = parse(credentials, request);
    if (!/^[^@\s]+@[^@\s]+$/.test(email)) throw refusal('INVALID_EMAIL');
    if (this.accounts.withEmail(email)) throw refusal('EMAIL_EXISTS');
    if (password.length < MINIMUM_PASSWORD) throw refusal('WEAK_PASSWORD');
    return this.enter(
      this.accounts.add({ email, passwordHash: hashPassword(password) }),
      'password',
    );
  }

  async signInWithPassword(request: unknown) {
    const { email, password } = parse(credentials, request);
    const account = this.accounts.withEmail(email);
    if (!account) throw refusal('EMAIL_NOT_FOUND');
    // An account that came through a provider has no hash, so it is refused before any hash is
    // derived.
    if (!account.passwordHash || !(await isPassword(password, account.passwordHash))) {
      throw refusal('INVALID_PASSWORD');
    }
    return { ...this.enter(account, 'password'), registered: true };
  }

  /** Takes a made-up token of a social network: JSON with "sub", "email" and "name". */
  signInWithIdp(request: unknown) {
    // The JSON body carries a second, form-encoded body in one string, like
    // "id_token=...&providerId=google.com". Some providers give an access token instead of an id
    // token, so either is read.
    const form = new URLSearchParams(parse(z.object({ postBody: z.string() }), request).postBody);
    const provider = form.get('providerId') ?? '';
    const claims = claimsOf(form.get('id_token') ?? form.get('access_token') ?? '');
    const identity = { provider, subject: claims.sub };
    const known = this.accounts.withIdentity(identity);
    // The identity alone finds a known account; the address matters only for an identity that is
    // seen for the first time.
    const sameEmail = claims.email ? this.accounts.withEmail(claims.email) : null;
    // Anybody can make up a token, but not a password.
    if (!known && sameEmail?.passwordHash) return { needConfirmation: true, email: claims.email };
    // Three cases: a known identity opens its account; a new one whose address belongs to an
    // account without a password is added to that account; otherwise an account is made. So after
    // "sub" 1 with an address, "sub" 2 with the same address opens the same account, which then
    // has two identities.
    const account =
      known ??
      (sameEmail
        ? this.accounts.update(sameEmail.uid, { identities: [...sameEmail.identities, identity] })
        : this.accounts.add({ email: claims.email, name: claims.name, identities: [identity] }));
    return {
      ...this.enter(account, provider),
      providerId: provider,
      federatedId: claims.sub,
      isNewUser: !known && !sameEmail,
      rawUserInfo: JSON.stringify(claims),
    };
  }

  /** Asked after each sign-in and at each start of the app. */
  lookup(request: unknown) {
    // A bad or expired token gives null here, which the check of the account turns into
    // TOKEN_EXPIRED.
    const uid = this.sessions.uidOf(parse(z.object({ idToken: z.string() }), request).idToken);
    return { users: [userInfo(this.present(uid))] };
  }

  sendOobCode(request: unknown) {
    const schema = z.object({ email: z.string(), requestType: z.literal('PASSWORD_RESET') });
    const { email } = parse(schema, request);
    const account = this.accounts.withEmail(email);
    if (!account) throw refusal('EMAIL_NOT_FOUND');
    // 16 random bytes give 32 hex digits, which fit the \w+ in the address of the mail's page.
    const code = randomBytes(16).toString('hex');
    this.database.write([['mails', code, { code, uid: account.uid, email, sentAt: Date.now() }]]);
    return { email };
  }

  refresh(refreshToken: string) {
    // An unusable token leaves null and is refused on the next line, so the empty provider never
    // reaches a session. The new tokens keep the provider of the first sign-in.
    const known = this.sessions.readRefreshToken(refreshToken);
    const account = this.present(known?.uid ?? null);
    const session = this.sessions.start(account, known?.provider ?? '');
    return {
      access_token: session.idToken,
      id_token: session.idToken,
      refresh_token: session.refreshToken,
      expires_in: session.expiresIn,
      token_type: 'Bearer',
      user_id: account.uid,
    };
  }

  /**
   * The block is checked first, so a blocked account gets neither tokens nor a new sign-in time.
   */
  private enter(account: Account, provider: string) {
    if (account.isDisabled) throw refusal('USER_DISABLED');
    this.accounts.update(account.uid, { lastSignInAt: Date.now() });
    return {
      localId: account.uid,
      ...(account.email !== null && { email: account.email }),
      ...(account.name !== null && { displayName: account.name }),
      ...this.sessions.start(account, provider),
    };
  }

  /** The SDK signs out by itself when the account is gone or blocked. */
  private present(uid: string | null): Account {
    const account = uid === null ? null : this.accounts.get(uid);
    if (!account) throw refusal('TOKEN_EXPIRED');
    if (account.isDisabled) throw refusal('USER_DISABLED');
    return account;
  }
}

/**
 * An account with a password and one social identity lists two providers, one with neither lists
 * none. Times go out as strings of milliseconds.
 */
function userInfo(account: Account) {
  const { uid, email, name, createdAt, lastSignInAt } = account;
  const known = { ...(email !== null && { email }), ...(name !== null && { displayName: name }) };
  const password = { providerId: 'password', rawId: email, federatedId: email, ...known };
  return {
    localId: uid,
    ...known,
    emailVerified: account.identities.length > 0,
    createdAt: String(createdAt),
    lastLoginAt: String(lastSignInAt),
    providerUserInfo: [
      ...(account.passwordHash ? [password] : []),
      ...account.identities.map(({ provider, subject }) => ({
        providerId: provider,
        rawId: subject,
        federatedId: subject,
        ...known,
      })),
    ],
  };
}

/**
 * A loose object keeps claims that aren't named here, so they come back to the SDK in rawUserInfo.
 */
const claimsSchema = z.looseObject({
  sub: z.string().min(1),
  email: z.string().optional(),
  name: z.string().optional(),
});

function claimsOf(token: string): z.infer<typeof claimsSchema> {
  try {
    // Text that is no JSON and JSON without a usable "sub" end in the same refusal.
    return claimsSchema.parse(JSON.parse(token));
  } catch {
    throw refusal('INVALID_IDP_RESPONSE : Expected a token like {"sub":"1","email":"ana@pop.ro"}');
  }
}

/** The SDK knows its errors by their message. */
function refusal(message: string): RequestError {
  return new RequestError('INVALID_ARGUMENT', message);
}
