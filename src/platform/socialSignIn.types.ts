import type { SocialCredential } from './cloud/accounts.types';

/** What a sign-in provider tells about somebody who has just signed in there. */
export interface SocialProof {
  /** Null when the provider signed somebody in but gave no token for it. */
  credential: SocialCredential | null;
  email: string | null;
  firstName: string | null;
  lastName: string | null;
}

export interface AppleSignInOptions {
  /** Both belong to the web sign-in that Android uses. */
  serviceId: string;
  redirectUri: string;
}
