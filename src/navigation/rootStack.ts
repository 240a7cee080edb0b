import type {RouteEntry, RouteOptions} from './routeEntry';
import {ScreensIndex as S} from './screensIndex';
import {CustomerTabs, TaxiTabs, VendorTabs} from './tabs/frames';

const noSwipeBack: RouteOptions = {gestureEnabled: false};

/** What covers the whole screen, tab bar included. */
export const rootStack: readonly RouteEntry[] = [
  ['shortCode', S.ShortCodeScreen],

  // Coming in
  ['outerScreen', S.OuterScreen, {2: S.OuterScreen2}],
  ['signUp', S.Signup, {2: S.Signup2}],
  ['login', S.Login, {2: S.Login2}],
  ['OtpVerfication', S.OtpVerification],
  ['verifyAccount', S.VerifyAccount],
  ['forgotPassword', S.forgotPassword, {2: S.ForgotPassword2}],
  ['Location', S.Location],
  ['resetPassword', S.ResetPassword],
  ['weblinks', S.WebLinks],

  // Courier jobs
  ['homeScreenCourier', S.HomeScreenCourier],
  ['pickupLocation', S.PickupLocation],
  ['SetLocationInMap', S.SetLocationInMap],
  ['ChooseCarTypeAndTime', S.ChooseCarTypeAndTime],
  ['cabDriverLocationTrackAndDetail', S.CabDriverLocationTrackAndDetail],
  ['multiselectcategory', S.MultipleDropOffSelection],
  ['pickOrderDetail', S.PickupOrderDetail, undefined, noSwipeBack],
  ['verifyAccountSecond', S.VerifyAccountSecond],
  ['myOrders', S.MyOrders],
  ['offers', S.Offers],

  // Taxi rides
  ['homeScreenTaxi', S.HomeScreenTaxi],
  ['addAddress', S.Addaddress],
  ['pinAddressOnMap', S.PinAddressOnMap],
  ['paymentoptions', S.PaymentOptions],
  ['ChooseCarTypeAndTimeTaxi', S.ChooseCarTypeAndTimeTaxi],
  ['OFFERS2', S.Offers],
  ['PickupTaxiOrderDetails', S.PickupTaxiOrderDetail],
  ['rateorder', S.RateOrder, undefined, {fresh: true}],

  ['app_intro', S.AppIntro, undefined, noSwipeBack],
  ['tabRoutes', () => CustomerTabs, {4: () => TaxiTabs}, noSwipeBack],
  ['tabRoutesVendor', () => VendorTabs, undefined, noSwipeBack],
];
