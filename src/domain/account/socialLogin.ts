import type {SocialSignInResult} from '@/platform/signIn/types';
import type {AuthDeviceFields, SocialLoginRequest} from './requests';

/** What the back end is told of an account that a provider vouches for. `nameless` names who has no name there. */
export function socialLoginRequest(
  account: SocialSignInResult,
  device: AuthDeviceFields,
  nameless?: string,
): SocialLoginRequest | undefined {
  const auth_id = account.id || account.userID || account.identityToken;
  if (!auth_id) return undefined;
  return {
    name: account.name || account.userName || account.fullName?.givenName || nameless,
    auth_id,
    phone_number: '',
    email: account.email || undefined,
    ...device,
  };
}
