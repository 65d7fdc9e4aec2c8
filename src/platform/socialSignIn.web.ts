import type { SocialCredential } from './cloud/accounts.types';
import type { AppleSignInOptions, SocialProof } from './socialSignIn.types';
import { chooseAccount, type SampleAccount } from './web/chooseAccount';

export function configureGoogleSignIn(_webClientId: string): void {}

export async function signInWithFacebook(): Promise<SocialProof> {
  const account = await chooseAccount('Facebook');
  return proof(account, { provider: 'facebook', accessToken: token('facebook', account) });
}

export async function signInWithGoogle(): Promise<SocialProof> {
  const account = await chooseAccount('Google');
  return proof(account, { provider: 'google', idToken: token('google', account) });
}

export async function signInWithApple(_options: AppleSignInOptions): Promise<SocialProof> {
  const account = await chooseAccount('Apple');
  return proof(account, { provider: 'apple', idToken: token('apple', account), nonce: null });
}

/** The local backend takes a plain description of the account for a token. */
function token(provider: string, { id, email, firstName, lastName }: SampleAccount): string {
  const name = firstName && lastName ? `${firstName} ${lastName}` : undefined;
  return JSON.stringify({ sub: `${provider}-${id}`, email: email ?? undefined, name });
}

function proof(
  { email, firstName, lastName }: SampleAccount,
  credential: SocialCredential,
): SocialProof {
  return { credential, email, firstName, lastName };
}
