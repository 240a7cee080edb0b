import {OtpCodeEntry} from './OtpCodeEntry';
import {OuterScreen4} from './OuterScreen4';
import {PhoneEmailEntry} from './PhoneEmailEntry';
import {SignupEntry} from './SignupEntry';
import {SocialLoginEntry} from './SocialLoginEntry';

export const authPreviews = {
  OtpCodeEntry: () => OtpCodeEntry,
  OuterScreen4: () => OuterScreen4,
  PhoneEmailEntry: () => PhoneEmailEntry,
  SignupEntry: () => SignupEntry,
  SocialLoginEntry: () => SocialLoginEntry,
};
