import {notImplemented} from '@/components/NotImplementedScreen';
import {ForgotPassword} from './ForgotPassword';
import {Login} from './Login';
import {OtpVerification} from './OtpVerification';
import {OuterScreen} from './OuterScreen';
import {Signup} from './Signup';
import {VerifyAccount} from './VerifyAccount';

export const authScreens = {
  OuterScreen: () => OuterScreen,
  OuterScreen2: notImplemented,
  OuterScreen4: notImplemented,
  Login: () => Login,
  Login2: notImplemented,
  Signup: () => Signup,
  Signup2: notImplemented,
  OtpVerification: () => OtpVerification,
  VerifyAccount: () => VerifyAccount,
  // Carts and bookings use the same verification screen.
  VerifyAccountSecond: () => VerifyAccount,
  forgotPassword: () => ForgotPassword,
  ForgotPassword2: notImplemented,
  ResetPassword: notImplemented,
};
