import {isSet} from '@/domain/flag';
import type {UserRecord} from './user';

/** Returns the channels that the tenant requires and the user has not verified yet. */
export function missingVerification(user: Partial<UserRecord> | undefined): ('email' | 'phone')[] {
  const {verify_email, verify_phone} = user?.client_preference ?? {};
  const {is_email_verified, is_phone_verified} = user?.verify_details ?? {};
  return [
    ...(isSet(verify_email) && !isSet(is_email_verified) ? (['email'] as const) : []),
    ...(isSet(verify_phone) && !isSet(is_phone_verified) ? (['phone'] as const) : []),
  ];
}
