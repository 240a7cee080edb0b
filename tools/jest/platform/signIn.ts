import type {SocialSignIn as Contract} from '@/platform/signIn/types';

/** Nobody has an account elsewhere; a test may say otherwise. */
const nobody = async () => undefined;

export const SocialSignIn: Contract = {
  googleLogin: nobody,
  fbLogin: nobody,
  handleAppleLogin: nobody,
  _twitterSignIn: nobody,
};
