import type {SocialSignInResult} from '@/platform/signIn/types';
import type {AuthDeviceFields, SocialLoginRequest} from './requests';

/** Builds the login request from a provider's result. Returns undefined if the account has no ID. */
export function socialLoginRequest(
  account: SocialSignInResult,
  device: AuthDeviceFields,
  fallbackName?: string,
): SocialLoginRequest | undefined {
  const auth_id = account.id || account.userID || account.identityToken;
  if (!auth_id) return undefined;
  return {
    name: account.name || account.userName || account.fullName?.givenName || fallbackName,
    auth_id,
    phone_number: '',
    email: account.email || undefined,
    ...device,
  };
}
