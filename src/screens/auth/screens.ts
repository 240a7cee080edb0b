import {PlainPage} from '@/components/PlainPage';

// A screen enters by its name: import it above and write `Name: () => Name`. The arrow matters: the screen's code
// runs when it is first opened, not when the app starts. A plain page stands where a screen is still to come.
export const authScreens = {
  OuterScreen: () => PlainPage,
  OuterScreen2: () => PlainPage,
  OuterScreen4: () => PlainPage,
  Login: () => PlainPage,
  Login2: () => PlainPage,
  Signup: () => PlainPage,
  Signup2: () => PlainPage,
  OtpVerification: () => PlainPage,
  VerifyAccount: () => PlainPage,
  VerifyAccountSecond: () => PlainPage,
  forgotPassword: () => PlainPage,
  ForgotPassword2: () => PlainPage,
  ResetPassword: () => PlainPage,
};
