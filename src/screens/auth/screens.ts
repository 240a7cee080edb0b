import {PlainPage} from '@/components/PlainPage';
import {ForgotPassword} from './ForgotPassword';
import {Login} from './Login';
import {OtpVerification} from './OtpVerification';
import {OuterScreen} from './OuterScreen';
import {Signup} from './Signup';
import {VerifyAccount} from './VerifyAccount';

// A screen enters by its name: import it above and write `Name: () => Name`. The arrow matters: the screen's code
// runs when it is first opened, not when the app starts. A plain page stands where a screen is still to come.
export const authScreens = {
  OuterScreen: () => OuterScreen,
  OuterScreen2: () => PlainPage,
  OuterScreen4: () => PlainPage,
  Login: () => Login,
  Login2: () => PlainPage,
  Signup: () => Signup,
  Signup2: () => PlainPage,
  OtpVerification: () => OtpVerification,
  VerifyAccount: () => VerifyAccount,
  // Carts and bookings ask for the same things.
  VerifyAccountSecond: () => VerifyAccount,
  forgotPassword: () => ForgotPassword,
  ForgotPassword2: () => PlainPage,
  ResetPassword: () => PlainPage,
};
