import type {Flag, Numeric} from '@/domain/flag';
import type {ImageRef} from '@/domain/image';

/** The signed-in user, as returned by every sign-in endpoint. */
export type UserRecord = {
  /** A user counts as signed in when this is present. */
  auth_token: string;
  name?: string | null;
  email?: string | null;
  /** Digits without the calling code. */
  phone_number?: Numeric | null;
  dial_code?: Numeric | null;
  /** Two-letter ISO country code of the phone number. */
  cca2?: string | null;
  source?: ImageRef;
  refferal_code?: string | null;
  verify_details?: {is_email_verified?: Flag; is_phone_verified?: Flag};
  client_preference?: {verify_email?: Flag; verify_phone?: Flag};
};
