import type {SocialSignInProviders} from '@/platform/signIn/types';

/** By default no provider returns an account. A test can override that with a spy. */
const noAccount = async () => undefined;

export const SocialSignIn: SocialSignInProviders = {
  googleLogin: noAccount,
  fbLogin: noAccount,
  handleAppleLogin: noAccount,
  _twitterSignIn: noAccount,
};
