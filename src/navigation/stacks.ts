import type {Row, RowOptions} from './row';
import {ScreensIndex as S} from './screensIndex';

/** Slides up from the lower edge, and back down. */
const verticalAnimation: RowOptions = {animation: 'slide_from_bottom', gestureDirection: 'vertical'};

// What each tab can open, its first screen first. The third column holds the screens of other designs.

export const homeStack: readonly Row[] = [
  ['home', S.Home, {4: null}],
  ['taxiHomeScreen', null, {4: S.TaxiHomeScreen}],
  ['delivery', S.Delivery],
  ['supermarket', S.SuperMarket],
  ['vendor', S.Vendors, {2: S.Vendors2, 3: S.Vendors3}],
  ['VendorDetail', S.VendorDetail, {2: S.VendorDetail2, 3: S.VendorDetail3}],
  ['productList', S.ProductList, {2: S.ProductList2, 3: S.ProductList3}],
  ['addVehicleDetails', S.AddVehicleDetails],
  ['tracking', S.Tracking],
  ['trackingDetail', S.TrackDetail],
  ['sendProduct', S.SendProduct],
  ['buyProduct', S.BuyProduct],
  ['confirmDetailsBuy', S.ConfirmDetailsBuy],
  ['productDetail', S.ProductDetail, {2: S.ProductDetail2}],
  ['SearchProductVendorItem', S.SearchProductVendorItem, {3: S.SearchProductVendorItem2}, verticalAnimation],
  ['Location', S.Location],
  ['filter', S.Filter],
  ['BrandProducts', S.BrandProducts, {3: S.BrandProducts2}],
  ['payment', S.Payment],
  ['paymentSuccess', S.PaymentSuccess],
  ['shippingDetails', S.ShippingDetails],
  ['orderDetail', S.OrderDetail],
  ['viewAllData', S.ViewAllData],
  ['categoryBrands', S.CategoryBrands],
];

export const cartStack: readonly Row[] = [
  ['Cart', S.Cart, {2: S.Cart2, 3: S.Cart3}],
  ['offers', S.Offers],
  ['allPaymentMethod', S.AllPaymentMethods],
  ['orderSuccess', S.OrderSuccess],
  ['orderDetail', S.OrderDetail],
  ['webPayment', S.WebPayment],
  ['verifyAccount', S.VerifyAccount],
  ['wishlist', S.Wishlist, {3: S.Wishlist2}],
  ['productList', S.ProductList, {2: S.ProductList2, 3: S.ProductList3}],
  ['productDetail', S.ProductDetail, {2: S.ProductDetail2}],
  ['mobbex', S.Mobbex],
  ['payfast', S.Payfast],
  ['yoco', S.Yoco],
  ['paylink', S.Paylink],
  ['allInOnePayments', S.AllinonePyments],
  ['simplify', S.Simplify],
  ['square', S.Square],
];

export const brandsStack: readonly Row[] = [
  ['brands', S.Brands, {3: S.Brands2}],
  ['BrandProducts', S.BrandProducts, {3: S.BrandProducts2}],
  ['productDetail', S.ProductDetail, {2: S.ProductDetail2}],
  ['filter', S.Filter],
  ['SearchProductVendorItem', S.SearchProductVendorItem, {3: S.SearchProductVendorItem2}],
  ['sendProduct', S.SendProduct],
  ['buyProduct', S.BuyProduct],
  ['vendor', S.Vendors, {2: S.Vendors2}],
  ['delivery', S.Delivery],
  ['productList', S.ProductList, {2: S.ProductList2}],
];

export const celebrityStack: readonly Row[] = [
  ['celebrity', S.Celebrity, {3: S.Celebrity2}],
  ['celebrityDetail', S.CelebrityProduct, {3: S.CelebrityProduct2}],
  ['SearchProductVendorItem', S.SearchProductVendorItem, {3: S.SearchProductVendorItem2}],
  ['filter', S.Filter],
  ['productDetail', S.ProductDetail, {2: S.ProductDetail2}],
  ['BrandProducts', S.BrandProducts],
  ['sendProduct', S.SendProduct],
  ['buyProduct', S.BuyProduct],
  ['vendor', S.Vendors, {2: S.Vendors2}],
  ['delivery', S.Delivery],
  ['productList', S.ProductList, {2: S.ProductList2}],
];

export const accountsStack: readonly Row[] = [
  ['accounts', S.Account, {2: S.Account2, 3: S.Account3, 4: S.Account3}],
  ['myProfile', S.MyProfile, {2: S.MyProfile2, 3: S.MyProfile3}],
  ['myOrders', S.MyOrders],
  ['orderDetail', S.OrderDetail],
  ['notification', S.Notifications],
  ['aboutus', S.AboutUs],
  ['contactus', S.ContactUs],
  ['settings', S.Settings],
  ['AttachPrinter', S.PrinterConnection],
  ['wallet', S.Wallet],
  ['addMoney', S.AddMoney],
  ['wishlist', S.Wishlist, {3: S.Wishlist2}],
  ['productDetail', S.ProductDetail, {2: S.ProductDetail2}],
  ['tracking', S.Tracking],
  ['trackingDetail', S.TrackDetail],
  ['SearchProductVendorItem', S.SearchProductVendorItem, {3: S.SearchProductVendorItem2}],
  ['BrandProducts', S.BrandProducts],
  ['sendProduct', S.SendProduct],
  ['buyProduct', S.BuyProduct],
  ['vendor', S.Vendors, {2: S.Vendors2}],
  ['delivery', S.Delivery],
  ['productList', S.ProductList, {2: S.ProductList2}],
  ['rateorder', S.RateOrder],
  ['sendRefferal', S.SendRefferal],
  ['cmslinks', S.CMSLinks],
  ['weblinks', S.WebLinks],
  ['webPayment', S.WebPayment],
  ['trackOrder', S.MyOrders],
  ['pickOrderDetail', S.PickupOrderDetail],
  ['webViewScreen', S.WebviewScreen],
  ['subscriptions', S.Subscriptions2],
  ['loyalty', S.Loyalty2],
  ['returnOrder', S.ReturnOrder],
  ['tipPaymentOptions', S.TipPaymentOptions],
  ['mobbex', S.Mobbex],
  ['payfast', S.Payfast],
  ['yoco', S.Yoco],
  ['paylink', S.Paylink],
  ['allInOnePayments', S.AllinonePyments],
];

// A store owner's three tabs.

export const vendorOrdersStack: readonly Row[] = [
  ['vendorOrder', S.VendorOrders],
  ['orderDetail', S.OrderDetail],
  ['vendorlist', S.VendorList],
  ['productDetail', S.ProductDetail, {2: S.ProductDetail2}],
];

export const vendorProductsStack: readonly Row[] = [
  ['vendorProduct', S.VendorProducts],
  ['orderDetail', S.OrderDetail],
  ['vendorlist', S.VendorList],
  ['productDetail', S.ProductDetail, {2: S.ProductDetail2}],
];

export const vendorRevenueStack: readonly Row[] = [
  ['vendorRevenue', S.VendorRevenue],
  ['vendorlist', S.VendorList],
];
