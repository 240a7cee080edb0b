/** The account details from a provider. Each provider uses its own field names. */
export type SocialSignInResult = {
  /**
   * The account id is in `id` or `userID`, or for Apple inside `identityToken`, a JWT that differs every
   * time.
   */
  id?: string;
  userID?: string;
  identityToken?: string;
  name?: string | null;
  userName?: string;
  fullName?: {givenName?: string | null} | null;
  email?: string | null;
};

/** Each method lets the user choose an account. On cancel it resolves to undefined or rejects. */
export type SocialSignInProviders = Record<
  'googleLogin' | 'fbLogin' | 'handleAppleLogin' | '_twitterSignIn',
  () => Promise<SocialSignInResult | undefined>
>;
