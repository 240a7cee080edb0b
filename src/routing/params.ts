import type {NavigatorScreenParams} from '@react-navigation/native';
import type {
  AddaddressParams,
  CabBookingParams,
  CourierCategoryParams,
  DriverPlaceholderParams,
  MapPinParams,
  PinnedPlaceParams,
} from '@/domain/booking/routeParams';
import type {
  CartRouteParams,
  OffersParams,
  OrderSuccessParams,
  WebPaymentParams,
} from '@/domain/cart/routeParams';
import type {
  BrandProductsParams,
  CelebrityProductParams,
  FilterParams,
  ProductDetailParams,
  ProductListParams,
  SearchParams,
  VendorDetailParams,
  VendorListParams,
} from '@/domain/catalogue/routeData';
import type {Vendor} from '@/domain/catalogue/vendor';
import type {CmsPageItem} from '@/domain/content/records';
import type {HomeCategory} from '@/domain/home/records';
import type {ImageRef} from '@/domain/image';
import type {OrderVendorProduct} from '@/domain/order/records';
import type {ReturnOrderParams} from '@/domain/order/returns';
import type {OrderDetailParams} from '@/domain/order/routeParams';
import type {PinAddressParams} from '@/domain/place/pin';
import type {
  AllInOnePaymentParams,
  GatewayPaymentParams,
  TipPaymentParams,
} from '@/domain/payment/routeParams';
import type {StoreListParams} from '@/domain/order/store';
import type {PlaceDetails} from '@/domain/place/records';

/** Selects one of a navigator's screens. */
type NestedParams<Name extends RouteName> = NavigatorScreenParams<Pick<RouteParams, Name>> | undefined;

/** Params are wrapped in `data` unless a screen reads top-level fields. They must be serialisable. */
export type RouteParams = {
  tabRoutes: NestedParams<'homestack' | 'Cart' | 'brands' | 'celebrity' | 'myOrders' | 'accounts'>;
  taxiTabRoutes: NestedParams<'homestack' | 'myOrders' | 'accounts'>;
  tabRoutesVendor: NestedParams<'vendorOrder' | 'Products' | 'Revenue'>;
  homestack: NestedParams<'productList'>;
  Products: undefined;
  Revenue: undefined;
  shortCode: undefined;
  outerScreen: undefined;
  signUp: undefined;
  login: undefined;
  OtpVerfication: {username: string; dialCode: string; countryData: string};
  forgotPassword: undefined;
  resetPassword: {data: {email: string}};
  /** With `formCart` set, the screen returns to the cart or booking that opened it. */
  verifyAccount: {data: {formCart?: boolean}} | undefined;
  verifyAccountSecond: {data: {formCart?: boolean}} | undefined;
  accounts: undefined;
  myProfile: undefined;
  settings: undefined;
  supportChat: undefined;
  contactus: undefined;
  notification: undefined;
  aboutus: undefined;
  cmslinks: undefined;
  weblinks: CmsPageItem | undefined;
  webViewScreen: {title?: string; url?: string | null} | undefined;
  app_intro: {images: {file_name: ImageRef}[]};
  /** `details` is a place the user picked, which becomes the home screen's location. */
  home: {details?: PlaceDetails} | undefined;
  /** The calling screen receives the picked place as its `details` param. */
  Location: {type: 'Home1'} | {type: 'Pickup'; addressType: 'pickup' | 'dropoff'};
  pinAddressOnMap: PinAddressParams;
  taxiHomeScreen: {details?: PlaceDetails} | undefined;
  addVehicleDetails: {
    data: Partial<ProductListParams> & {id: number; translation?: {name?: string}[] | null};
  };
  addAddress: AddaddressParams;
  /** A stops screen passes all of a booking's params. The screens that return a result pass only that. */
  ChooseCarTypeAndTimeTaxi: Partial<CabBookingParams>;
  ChooseCarTypeAndTime: Partial<CabBookingParams>;
  shippingDetails: Partial<CabBookingParams>;
  paymentoptions: undefined;
  PickupTaxiOrderDetails: OrderDetailParams;
  pickOrderDetail: OrderDetailParams;
  delivery: CourierCategoryParams | undefined;
  homeScreenCourier: CourierCategoryParams | undefined;
  sendProduct: CourierCategoryParams | undefined;
  multiselectcategory: (CourierCategoryParams & PinnedPlaceParams) | undefined;
  SetLocationInMap: MapPinParams | undefined;
  pickupLocation: Omit<PinnedPlaceParams, 'type'> | undefined;
  homeScreenTaxi: AddaddressParams | undefined;
  cabDriverLocationTrackAndDetail: DriverPlaceholderParams | undefined;
  buyProduct: undefined;
  confirmDetailsBuy: Record<string, never> | undefined;
  payment: {screenName: string} | undefined;
  paymentSuccess: undefined;
  tracking: undefined;
  trackingDetail: {data?: {trackId?: string}} | undefined;
  vendor: {data: VendorListParams};
  VendorDetail: {data: VendorDetailParams};
  /** `type` is the heading of the section that the vendors come from. */
  viewAllData: {data?: readonly Vendor[] | null; type: string};
  categoryBrands: {data: HomeCategory};
  productList: {data: ProductListParams};
  productDetail: {data: ProductDetailParams};
  BrandProducts: {data: BrandProductsParams};
  celebrityDetail: {data: CelebrityProductParams};
  brands: undefined;
  celebrity: undefined;
  supermarket: undefined;
  wishlist: undefined;
  filter: {data: FilterParams};
  SearchProductVendorItem: {data: SearchParams} | undefined;
  Cart: CartRouteParams | undefined;
  offers: {data: OffersParams};
  OFFERS2: {data: OffersParams};
  allPaymentMethod: undefined;
  webPayment: WebPaymentParams;
  allInOnePayments: {data: AllInOnePaymentParams};
  payfast: GatewayPaymentParams;
  mobbex: GatewayPaymentParams;
  yoco: GatewayPaymentParams;
  paylink: GatewayPaymentParams;
  simplify: GatewayPaymentParams;
  square: GatewayPaymentParams;
  tipPaymentOptions: {data: TipPaymentParams};
  wallet: undefined;
  addMoney: undefined;
  subscriptions: undefined;
  loyalty: undefined;
  sendRefferal: undefined;
  orderSuccess: OrderSuccessParams | undefined;
  vendorOrder: undefined;
  vendorProduct: undefined;
  vendorRevenue: undefined;
  vendorlist: StoreListParams | undefined;
  AttachPrinter: undefined;
  myOrders: undefined;
  trackOrder: undefined;
  rateorder: {item: Pick<OrderVendorProduct, 'product_rating'>};
  returnOrder: ReturnOrderParams;
  orderDetail: OrderDetailParams | undefined;

  // Reserved names that no navigator registers.
  drawerRoutes: undefined;
  TopTabRoutes: undefined;
  cartScreen: undefined;
  orders: undefined;
  orderDetail2: undefined;
  pickOrderDetail2: undefined;
  packageDetails: undefined;
  confirmDetailsSend: undefined;
  myStores: undefined;
};

export type RouteName = keyof RouteParams;

/** A REST client for the sandbox, signed in to the example's account. Responses are untyped. */
export type ExampleApi = {
  get(path: string): Promise<any>;
  post(path: string, body?: unknown): Promise<any>;
};

type ExampleScreen =
  | {[Name in RouteName]: {open: Name; with?: RouteParams[Name]}}[RouteName]
  /** A screen without a route, by its name in `navigation/unrouted/previews.ts`. */
  | {preview: string; with?: object};

/**
 * A screen in a given state. Each area lists its own in `examples.ts`; the gallery and the smoke tests open
 * them all. These files run in Node, so they can't import components.
 */
export type Example = ExampleScreen & {
  /** The screen on top, if `open` names a navigator. */
  shows?: RouteName;
  /** The signed-in account; a guest if omitted. */
  as?: 'customer' | 'owner' | 'new';
  /** The sandbox tenants for which the screen looks different. */
  tenants: readonly number[];
  /** Sets up data before the launch. It may return the route's params, for example with a new order's id. */
  prepare?: (api: ExampleApi, tenant: number) => Promise<object | void>;
  /** Buttons to press once the screen has loaded, to open a sheet, say: string keys, or patterns for names. */
  press?: readonly (string | RegExp)[];
  /** True for a tab that exists only while the home page lists a category of its kind. */
  needsCategory?: boolean;
};

declare global {
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends RouteParams {}
  }
}
