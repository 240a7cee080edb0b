import type {
  CartRouteParams,
  OffersParams,
  OrderSuccessParams,
  WebPaymentParams,
} from '@/domain/cart/routeData';
import type {
  BrandProductsParams,
  FilterParams,
  ProductDetailParams,
  ProductListParams,
  SearchParams,
  VendorDetailParams,
  VendorListParams,
} from '@/domain/catalogue/routeData';
import type {HomeCategory} from '@/domain/home/records';
import type {ImageRef} from '@/domain/image';
import type {OrderDetailParams} from '@/domain/order/routeData';
import type {PlaceDetails} from '@/domain/place/records';
import type {RouteName} from './routes';

/** Parameters travel wrapped as `data` unless a screen reads flat fields. Ids and plain data only. */
type Loose = {data?: Record<string, unknown>; [field: string]: unknown} | undefined;

/** Routes whose parameters are known exactly; each grows in with its screen. */
type Known = {
  shortCode: undefined;
  outerScreen: undefined;
  signUp: undefined;
  login: undefined;
  OtpVerfication: {username: string; dialCode: string; countryData: string};
  forgotPassword: undefined;
  /** From a cart or a booking it leads back there. */
  verifyAccount: {data: {formCart?: boolean}} | undefined;
  verifyAccountSecond: {data: {formCart?: boolean}} | undefined;
  app_intro: {images: {file_name: ImageRef}[]};
  /** A place that was picked: the home page moves there. */
  home: {details?: PlaceDetails} | undefined;
  /** Who asks for a place gets it back as `details`. */
  Location: {type: 'Home1'} | {type: 'Pickup'; addressType: 'pickup' | 'dropoff'};
  vendor: {data: VendorListParams};
  VendorDetail: {data: VendorDetailParams};
  categoryBrands: {data: HomeCategory};
  productList: {data: ProductListParams};
  productDetail: {data: ProductDetailParams};
  BrandProducts: {data: BrandProductsParams};
  filter: {data: FilterParams};
  SearchProductVendorItem: {data: SearchParams} | undefined;
  Cart: CartRouteParams | undefined;
  offers: {data: OffersParams};
  OFFERS2: {data: OffersParams};
  webPayment: WebPaymentParams;
  orderSuccess: OrderSuccessParams | undefined;
  myOrders: undefined;
  orderDetail: OrderDetailParams | undefined;
};

export type RouteParams = {[Name in RouteName]: Name extends keyof Known ? Known[Name] : Loose};

/**
 * A screen worth looking at, as the browser's address opens it: each area keeps its own beside its screens, in
 * `examples.ts`, and the gallery walks them all.
 */
export type Example = {
  [Name in RouteName]: {
    open: Name;
    with?: RouteParams[Name];
    /** Who looks; a guest when nobody is named. */
    as?: 'customer' | 'owner' | 'new';
    /** The sandbox's tenants in which the screen looks different. */
    tenants: readonly number[];
  };
}[RouteName];

declare global {
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends RouteParams {}
  }
}
