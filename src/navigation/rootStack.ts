import type {RouteEntry} from './routeEntry';
import {ScreensIndex as S} from './screensIndex';
import {CustomerTabs, TaxiTabs, VendorTabs} from './tabs/navigators';
import {previewRoutes} from './unrouted/previewRoutes';

const noSwipeBack = {gestureEnabled: false};

const authScreens: readonly RouteEntry[] = [
  {name: 'outerScreen', screen: S.OuterScreen, designs: {2: S.OuterScreen2}},
  {name: 'signUp', screen: S.Signup, designs: {2: S.Signup2}},
  {name: 'login', screen: S.Login, designs: {2: S.Login2}},
  {name: 'OtpVerfication', screen: S.OtpVerification},
  {name: 'verifyAccount', screen: S.VerifyAccount},
  {name: 'forgotPassword', screen: S.forgotPassword, designs: {2: S.ForgotPassword2}},
  {name: 'Location', screen: S.Location},
  {name: 'resetPassword', screen: S.ResetPassword},
  {name: 'weblinks', screen: S.WebLinks},
];

const courierScreens: readonly RouteEntry[] = [
  {name: 'homeScreenCourier', screen: S.HomeScreenCourier},
  {name: 'pickupLocation', screen: S.PickupLocation},
  {name: 'SetLocationInMap', screen: S.SetLocationInMap},
  {name: 'ChooseCarTypeAndTime', screen: S.ChooseCarTypeAndTime},
  {name: 'cabDriverLocationTrackAndDetail', screen: S.CabDriverLocationTrackAndDetail},
  {name: 'multiselectcategory', screen: S.MultipleDropOffSelection},
  {name: 'sendProduct', screen: S.SendProduct},
  {name: 'shippingDetails', screen: S.ShippingDetails},
  {name: 'pickOrderDetail', screen: S.PickupOrderDetail, options: noSwipeBack},
  {name: 'verifyAccountSecond', screen: S.VerifyAccountSecond},
  {name: 'myOrders', screen: S.MyOrders},
  {name: 'returnOrder', screen: S.ReturnOrder},
  {name: 'offers', screen: S.Offers, designs: {3: S.Offers3}},
];

const taxiScreens: readonly RouteEntry[] = [
  {name: 'homeScreenTaxi', screen: S.HomeScreenTaxi},
  {name: 'addAddress', screen: S.Addaddress},
  {name: 'pinAddressOnMap', screen: S.PinAddressOnMap},
  {name: 'paymentoptions', screen: S.PaymentOptions},
  {name: 'ChooseCarTypeAndTimeTaxi', screen: S.ChooseCarTypeAndTimeTaxi},
  {name: 'OFFERS2', screen: S.Offers, designs: {3: S.Offers3}},
  {name: 'PickupTaxiOrderDetails', screen: S.PickupTaxiOrderDetail, options: noSwipeBack},
  {name: 'rateorder', screen: S.RateOrder, unmountOnBlur: true},
];

/** Full-screen routes, which also cover the tab bar. */
export const rootStack: readonly RouteEntry[] = [
  {name: 'shortCode', screen: S.ShortCodeScreen},
  ...authScreens,
  ...courierScreens,
  ...taxiScreens,
  // Vendor mode opens tracking pages from outside the account tab.
  {name: 'webViewScreen', screen: S.WebviewScreen},
  {name: 'app_intro', screen: S.AppIntro, options: noSwipeBack},
  {name: 'tabRoutes', screen: () => CustomerTabs, designs: {4: () => TaxiTabs}, options: noSwipeBack},
  {name: 'tabRoutesVendor', screen: () => VendorTabs, options: noSwipeBack},
  ...previewRoutes,
];
