import type {RouteEntry} from './routeEntry';
import {ScreensIndex as S} from './screensIndex';

/** Slides in from the bottom. */
const verticalAnimation: RouteEntry['options'] = {
  animation: 'slide_from_bottom',
  gestureDirection: 'vertical',
};

const search: RouteEntry = {
  name: 'SearchProductVendorItem',
  screen: S.SearchProductVendorItem,
  designs: {3: S.SearchProductVendorItem2},
};
const productDetail: RouteEntry = {
  name: 'productDetail',
  screen: S.ProductDetail,
  designs: {2: S.ProductDetail2},
};
const productList: RouteEntry = {
  name: 'productList',
  screen: S.ProductList,
  designs: {2: S.ProductList2, 3: S.ProductList3},
};
const vendorDetail: RouteEntry = {
  name: 'VendorDetail',
  screen: S.VendorDetail,
  designs: {2: S.VendorDetail2, 3: S.VendorDetail3},
};
const brandProducts: RouteEntry = {
  name: 'BrandProducts',
  screen: S.BrandProducts,
  designs: {3: S.BrandProducts2},
};
const wishlist: RouteEntry = {name: 'wishlist', screen: S.Wishlist, designs: {3: S.Wishlist2}};

const deliveryRoutes: readonly RouteEntry[] = [
  {name: 'delivery', screen: S.Delivery},
  {name: 'buyProduct', screen: S.BuyProduct},
  {name: 'confirmDetailsBuy', screen: S.ConfirmDetailsBuy},
  {name: 'payment', screen: S.Payment},
  {name: 'paymentSuccess', screen: S.PaymentSuccess},
];

const trackingRoutes: readonly RouteEntry[] = [
  {name: 'tracking', screen: S.Tracking},
  {name: 'trackingDetail', screen: S.TrackDetail},
];

// A push only reaches the tab's own stack, so a stack with a search needs the route of every search result.

/** Catalogue routes for the home and cart tabs. */
const menuRoutes: readonly RouteEntry[] = [
  productDetail,
  {name: 'vendor', screen: S.Vendors, designs: {2: S.Vendors2, 3: S.Vendors3}},
  vendorDetail,
  productList,
  brandProducts,
  {name: 'filter', screen: S.Filter},
  ...deliveryRoutes,
];

/** Catalogue routes for the brands, celebrity and account tabs, where design 3 uses the default lists. */
const catalogueRoutes: readonly RouteEntry[] = [
  search,
  productDetail,
  {name: 'vendor', screen: S.Vendors, designs: {2: S.Vendors2}},
  vendorDetail,
  {name: 'productList', screen: S.ProductList, designs: {2: S.ProductList2}},
  {name: 'filter', screen: S.Filter},
  ...deliveryRoutes,
];

/** Only in the cart's stack: from any other, their outcome would reach the cart's tab instead of its screen. */
export const cartPaymentRoutes: readonly RouteEntry[] = [
  {name: 'webPayment', screen: S.WebPayment},
  {name: 'mobbex', screen: S.Mobbex},
  {name: 'payfast', screen: S.Payfast},
  {name: 'yoco', screen: S.Yoco},
  {name: 'paylink', screen: S.Paylink},
  {name: 'simplify', screen: S.Simplify},
  {name: 'square', screen: S.Square},
];

const allInOnePayments: RouteEntry = {name: 'allInOnePayments', screen: S.AllinonePyments};

/** For the tabs with an order list, so that a tip returns to the order that it is for. */
const orderRoutes: readonly RouteEntry[] = [
  {name: 'orderDetail', screen: S.OrderDetail},
  {name: 'tipPaymentOptions', screen: S.TipPaymentOptions},
  allInOnePayments,
];

// One stack per tab. The first entry is the tab's initial route.

export const homeStack: readonly RouteEntry[] = [
  {name: 'home', screen: S.Home, designs: {4: null}},
  {name: 'taxiHomeScreen', screen: null, designs: {4: S.TaxiHomeScreen}},
  {name: 'supermarket', screen: S.SuperMarket},
  ...menuRoutes,
  {...search, options: verticalAnimation},
  {name: 'viewAllData', screen: S.ViewAllData},
  {name: 'categoryBrands', screen: S.CategoryBrands},
  {name: 'Location', screen: S.Location},
  {name: 'orderDetail', screen: S.OrderDetail},
  {name: 'addVehicleDetails', screen: S.AddVehicleDetails},
  ...trackingRoutes,
];

export const cartStack: readonly RouteEntry[] = [
  {name: 'Cart', screen: S.Cart, designs: {2: S.Cart2, 3: S.Cart3}},
  {name: 'offers', screen: S.Offers, designs: {3: S.Offers3}},
  {name: 'allPaymentMethod', screen: S.AllPaymentMethods},
  ...cartPaymentRoutes,
  allInOnePayments,
  {name: 'orderSuccess', screen: S.OrderSuccess},
  {name: 'orderDetail', screen: S.OrderDetail},
  {name: 'verifyAccount', screen: S.VerifyAccount},
  wishlist,
  ...menuRoutes,
  search,
];

export const brandsStack: readonly RouteEntry[] = [
  {name: 'brands', screen: S.Brands, designs: {3: S.Brands2}},
  brandProducts,
  ...catalogueRoutes,
];

export const celebrityStack: readonly RouteEntry[] = [
  {name: 'celebrity', screen: S.Celebrity, designs: {3: S.Celebrity2}},
  {name: 'celebrityDetail', screen: S.CelebrityProduct, designs: {3: S.CelebrityProduct2}},
  {name: 'BrandProducts', screen: S.BrandProducts},
  ...catalogueRoutes,
];

export const accountsStack: readonly RouteEntry[] = [
  {name: 'accounts', screen: S.Account, designs: {2: S.Account2, 3: S.Account3, 4: S.Account3}},
  {name: 'myProfile', screen: S.MyProfile, designs: {2: S.MyProfile2, 3: S.MyProfile3}},
  {name: 'settings', screen: S.Settings},
  {name: 'AttachPrinter', screen: S.PrinterConnection},

  {name: 'myOrders', screen: S.MyOrders},
  {name: 'trackOrder', screen: S.MyOrders},
  ...orderRoutes,
  {name: 'pickOrderDetail', screen: S.PickupOrderDetail},
  {name: 'rateorder', screen: S.RateOrder},
  {name: 'returnOrder', screen: S.ReturnOrder},
  ...trackingRoutes,

  {name: 'wallet', screen: S.Wallet},
  {name: 'addMoney', screen: S.AddMoney},
  {name: 'subscriptions', screen: S.Subscriptions2},
  {name: 'loyalty', screen: S.Loyalty2},
  {name: 'sendRefferal', screen: S.SendRefferal},

  wishlist,
  {name: 'BrandProducts', screen: S.BrandProducts},
  ...catalogueRoutes,

  {name: 'notification', screen: S.Notifications},
  {name: 'aboutus', screen: S.AboutUs},
  {name: 'contactus', screen: S.ContactUs},
  {name: 'supportChat', screen: S.Support},
  {name: 'cmslinks', screen: S.CMSLinks},
  {name: 'weblinks', screen: S.WebLinks},
  {name: 'webViewScreen', screen: S.WebviewScreen},
];

/** The taxi design's order list has a tab of its own. */
export const ridesStack: readonly RouteEntry[] = [{name: 'myOrders', screen: S.MyOrders}, ...orderRoutes];

// The stacks of the three vendor mode tabs.

const vendorList: RouteEntry = {name: 'vendorlist', screen: S.VendorList};

export const vendorOrdersStack: readonly RouteEntry[] = [
  {name: 'vendorOrder', screen: S.VendorOrders},
  vendorList,
  {name: 'orderDetail', screen: S.OrderDetail},
  productDetail,
];

export const vendorProductsStack: readonly RouteEntry[] = [
  {name: 'vendorProduct', screen: S.VendorProducts},
  vendorList,
  {name: 'orderDetail', screen: S.OrderDetail},
  productDetail,
];

export const vendorRevenueStack: readonly RouteEntry[] = [
  {name: 'vendorRevenue', screen: S.VendorRevenue},
  vendorList,
];
