import {toCome} from '@/components/PlainPage';
import {ForgotPassword} from './ForgotPassword';
import {Login} from './Login';
import {OtpVerification} from './OtpVerification';
import {OuterScreen} from './OuterScreen';
import {Signup} from './Signup';
import {VerifyAccount} from './VerifyAccount';

// A screen enters by its name: import it above and write `Name: () => Name`. The arrow matters: the screen's code
// runs when it is first opened, not when the app starts. `toCome` marks a screen that is still to be made: a further
// design wears the first one's until then, and where there is none a plain page shows.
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
