/*
 * Describes the bodies of the account requests, from sign-in and sign-up to verification, password
 * changes and the contact form. The sign-in and sign-up bodies also carry AuthDeviceFields; the
 * others don't. Key styles differ between types, as with `dial_code` and `dialCode`, so take each
 * key from the type in use.
 */
import type {Numeric} from '@/domain/flag';

/** Identifies the device that receives the user's push notifications. */
export type AuthDeviceFields = {device_type: 'android' | 'ios'; device_token: string; fcm_token: string};

export type EmailLoginRequest = {email: string; password: string} & AuthDeviceFields;

/** `username` is an e-mail address or a phone number. Without `password`, the request resends the code. */
export type UsernameLoginRequest = {
  username: string;
  password?: string;
  dialCode: Numeric;
  countryData: string;
} & AuthDeviceFields;

export type PhoneOtpLoginRequest = {
  username: string;
  dialCode: Numeric;
  verifyToken: string;
} & AuthDeviceFields;

export type SocialProvider = 'google' | 'facebook' | 'apple' | 'twitter';

export type SocialLoginRequest = {
  name?: string;
  /**
   * The provider's account ID or, if it gives none, its identity token; see socialLoginRequest.
   */
  auth_id: string;
  phone_number: '';
  email?: string;
} & AuthDeviceFields;

export type SignupRequest = {
  name: string;
  phone_number: string;
  dial_code: string;
  country_code: string;
  email: string;
  password: string;
  /**
   * Spelt as in UserRecord.
   */
  refferal_code: string;
} & AuthDeviceFields;

/**
 * `type` selects the variant: `phone_number` is required for a phone and isn't part of the e-mail
 * variant.
 */
export type VerifyAccountRequest =
  {type: 'email'; otp: string} | {type: 'phone'; otp: string; phone_number: string};

export type SendTokenRequest =
  {type: 'email'; email: string} | {type: 'phone'; phone_number: string; dial_code: string};

export type ResetPasswordRequest = {
  email: string;
  otp: string;
  new_password: string;
  confirm_password: string;
};

export type PasswordChangeRequest = {
  current_password: string;
  new_password: string;
  confirm_password: string;
};

export type ProfileUpdateRequest = {
  name?: string;
  email?: string;
  phone_number: string;
  /** Two-letter ISO code. */
  country_code: string;
  callingCode: string;
};

export type ContactUsRequest = {
  name: string;
  email: string;
  phone_number: string;
  message: string;
  callingCode: string;
};
