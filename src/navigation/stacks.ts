import type {RouteEntry, RouteOptions} from './routeEntry';
import {ScreensIndex as S} from './screensIndex';

/** Slides up from the lower edge, and back down. */
const verticalAnimation: RouteOptions = {animation: 'slide_from_bottom', gestureDirection: 'vertical'};

const search: RouteEntry = [
  'SearchProductVendorItem',
  S.SearchProductVendorItem,
  {3: S.SearchProductVendorItem2},
];
const product: RouteEntry = ['productDetail', S.ProductDetail, {2: S.ProductDetail2}];
const menu: RouteEntry = ['productList', S.ProductList, {2: S.ProductList2, 3: S.ProductList3}];
const brandProducts: RouteEntry = ['BrandProducts', S.BrandProducts, {3: S.BrandProducts2}];
const savedProducts: RouteEntry = ['wishlist', S.Wishlist, {3: S.Wishlist2}];

const sending: readonly RouteEntry[] = [
  ['delivery', S.Delivery],
  ['sendProduct', S.SendProduct],
  ['buyProduct', S.BuyProduct],
];

const tracking: readonly RouteEntry[] = [
  ['tracking', S.Tracking],
  ['trackingDetail', S.TrackDetail],
];

/** The catalogue as the tabs beside home show it: here the third design has no lists of its own. */
const besideHome: readonly RouteEntry[] = [
  search,
  product,
  ['vendor', S.Vendors, {2: S.Vendors2}],
  ['productList', S.ProductList, {2: S.ProductList2}],
  ['filter', S.Filter],
  ...sending,
];

const paymentPages: readonly RouteEntry[] = [
  ['webPayment', S.WebPayment],
  ['mobbex', S.Mobbex],
  ['payfast', S.Payfast],
  ['yoco', S.Yoco],
  ['paylink', S.Paylink],
  ['allInOnePayments', S.AllinonePyments],
];

// What each tab can open, its first screen first.

export const homeStack: readonly RouteEntry[] = [
  ['home', S.Home, {4: null}],
  ['taxiHomeScreen', null, {4: S.TaxiHomeScreen}],
  ['supermarket', S.SuperMarket],
  ['vendor', S.Vendors, {2: S.Vendors2, 3: S.Vendors3}],
  ['VendorDetail', S.VendorDetail, {2: S.VendorDetail2, 3: S.VendorDetail3}],
  menu,
  product,
  brandProducts,
  ['SearchProductVendorItem', S.SearchProductVendorItem, {3: S.SearchProductVendorItem2}, verticalAnimation],
  ['filter', S.Filter],
  ['viewAllData', S.ViewAllData],
  ['categoryBrands', S.CategoryBrands],
  ['Location', S.Location],
  ['orderDetail', S.OrderDetail],
  ['addVehicleDetails', S.AddVehicleDetails],
  ...sending,
  ['confirmDetailsBuy', S.ConfirmDetailsBuy],
  ['shippingDetails', S.ShippingDetails],
  ['payment', S.Payment],
  ['paymentSuccess', S.PaymentSuccess],
  ...tracking,
];

export const cartStack: readonly RouteEntry[] = [
  ['Cart', S.Cart, {2: S.Cart2, 3: S.Cart3}],
  ['offers', S.Offers],
  ['allPaymentMethod', S.AllPaymentMethods],
  ...paymentPages,
  ['simplify', S.Simplify],
  ['square', S.Square],
  ['orderSuccess', S.OrderSuccess],
  ['orderDetail', S.OrderDetail],
  ['verifyAccount', S.VerifyAccount],
  savedProducts,
  menu,
  ['filter', S.Filter],
  product,
];

export const brandsStack: readonly RouteEntry[] = [
  ['brands', S.Brands, {3: S.Brands2}],
  brandProducts,
  ...besideHome,
];

export const celebrityStack: readonly RouteEntry[] = [
  ['celebrity', S.Celebrity, {3: S.Celebrity2}],
  ['celebrityDetail', S.CelebrityProduct, {3: S.CelebrityProduct2}],
  ['BrandProducts', S.BrandProducts],
  ...besideHome,
];

export const accountsStack: readonly RouteEntry[] = [
  ['accounts', S.Account, {2: S.Account2, 3: S.Account3, 4: S.Account3}],
  ['myProfile', S.MyProfile, {2: S.MyProfile2, 3: S.MyProfile3}],
  ['settings', S.Settings],
  ['AttachPrinter', S.PrinterConnection],

  ['myOrders', S.MyOrders],
  ['trackOrder', S.MyOrders],
  ['orderDetail', S.OrderDetail],
  ['pickOrderDetail', S.PickupOrderDetail],
  ['rateorder', S.RateOrder],
  ['returnOrder', S.ReturnOrder],
  ...tracking,

  ['wallet', S.Wallet],
  ['addMoney', S.AddMoney],
  ['subscriptions', S.Subscriptions2],
  ['loyalty', S.Loyalty2],
  ['sendRefferal', S.SendRefferal],
  ['tipPaymentOptions', S.TipPaymentOptions],
  ...paymentPages,

  savedProducts,
  ['BrandProducts', S.BrandProducts],
  ...besideHome,

  ['notification', S.Notifications],
  ['aboutus', S.AboutUs],
  ['contactus', S.ContactUs],
  ['cmslinks', S.CMSLinks],
  ['weblinks', S.WebLinks],
  ['webViewScreen', S.WebviewScreen],
];

// A store owner's three tabs.

const stores: RouteEntry = ['vendorlist', S.VendorList];

export const vendorOrdersStack: readonly RouteEntry[] = [
  ['vendorOrder', S.VendorOrders],
  stores,
  ['orderDetail', S.OrderDetail],
  product,
];

export const vendorProductsStack: readonly RouteEntry[] = [
  ['vendorProduct', S.VendorProducts],
  stores,
  ['orderDetail', S.OrderDetail],
  product,
];

export const vendorRevenueStack: readonly RouteEntry[] = [['vendorRevenue', S.VendorRevenue], stores];
