export interface Account {
  uid: string;
  email: string | null;
}

/** What a social sign-in gives the cloud to prove who somebody is. */
export type SocialCredential =
  | { provider: 'facebook'; accessToken: string }
  | { provider: 'facebook'; idToken: string; nonce: string }
  | { provider: 'google'; idToken: string }
  | { provider: 'apple'; idToken: string; nonce: string | null };

export interface SocialAccount extends Account {
  isNewUser: boolean;
  firstName: string | null;
  lastName: string | null;
  /** The address that the provider's profile names; the account may have none. */
  profileEmail: string | null;
}
