import {toCome} from '@/components/PlainPage';
import {ForgotPassword} from './ForgotPassword';
import {Login} from './Login';
import {OtpVerification} from './OtpVerification';
import {OuterScreen} from './OuterScreen';
import {Signup} from './Signup';
import {VerifyAccount} from './VerifyAccount';

export const authScreens = {
  OuterScreen: () => OuterScreen,
  OuterScreen2: toCome,
  OuterScreen4: toCome,
  Login: () => Login,
  Login2: toCome,
  Signup: () => Signup,
  Signup2: toCome,
  OtpVerification: () => OtpVerification,
  VerifyAccount: () => VerifyAccount,
  // Carts and bookings ask for the same things.
  VerifyAccountSecond: () => VerifyAccount,
  forgotPassword: () => ForgotPassword,
  ForgotPassword2: toCome,
  ResetPassword: toCome,
};
