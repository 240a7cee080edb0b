/** What a provider tells of an account. Each has names of its own for the same things. */
export type SocialSignInResult = {
  /** The account's id: of Google and Facebook, of Twitter, and of Apple in a signed text that is new each time. */
  id?: string;
  userID?: string;
  identityToken?: string;
  name?: string | null;
  userName?: string;
  fullName?: {givenName?: string | null} | null;
  email?: string | null;
};

/** Each lets the person choose an account. Nothing comes of it, or a refusal, when they think better of it. */
export type SocialSignIn = Record<
  'googleLogin' | 'fbLogin' | 'handleAppleLogin' | '_twitterSignIn',
  () => Promise<SocialSignInResult | undefined>
>;
