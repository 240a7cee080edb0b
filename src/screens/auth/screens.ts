import {ForgotPassword} from './ForgotPassword';
import {ForgotPassword2} from './ForgotPassword2';
import {Login} from './Login';
import {Login2} from './Login2';
import {OtpVerification} from './OtpVerification';
import {OuterScreen} from './OuterScreen';
import {OuterScreen2} from './OuterScreen2';
import {ResetPassword} from './ResetPassword';
import {Signup} from './Signup';
import {Signup2} from './Signup2';
import {VerifyAccount} from './VerifyAccount';

export const authScreens = {
  OuterScreen: () => OuterScreen,
  OuterScreen2: () => OuterScreen2,
  Login: () => Login,
  Login2: () => Login2,
  Signup: () => Signup,
  Signup2: () => Signup2,
  OtpVerification: () => OtpVerification,
  VerifyAccount: () => VerifyAccount,
  // Carts and bookings use the same verification screen.
  VerifyAccountSecond: () => VerifyAccount,
  forgotPassword: () => ForgotPassword,
  ForgotPassword2: () => ForgotPassword2,
  ResetPassword: () => ResetPassword,
};
