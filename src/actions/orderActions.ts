/*
 * Covers orders from both sides: customers list, track, cancel, return and rate them, while store
 * owners accept or reject them and read revenue. Almost everything is a typed request whose
 * response goes straight back to the caller. The billing request differs, as it builds its own
 * header values at the moment of the call. The last three actions send nothing and only dispatch
 * what the caller already holds.
 */
import type {ApiResponse} from '@/api/client';
import {get, getAt, post, postAt} from '@/api/endpoint';
import {ApiEndpoints as E} from '@/api/endpoints';
import type {Page} from '@/domain/catalogue/rows';
import type {CreatedOrder, PickupOrderRequest, VehicleList} from '@/domain/booking/records';
import type {Numeric} from '@/domain/flag';
import type {BillingOrderDetail} from '@/domain/order/billing';
import type {
  CancelOrderRequest,
  DispatchTracking,
  OrderRecord,
  OrderStatus,
  OrderSummary,
  OwnedStore,
  ProductRating,
} from '@/domain/order/records';
import type {ReturnReason, UploadedImage} from '@/domain/order/returns';
import type {
  OrderStatusUpdate,
  PendingOrdersPage,
  RevenueData,
  RevenuePeriod,
  VendorOrdersPage,
} from '@/domain/order/store';
import {ActionTypes as T} from '@/store/actionTypes';
import {selectLanguage} from '@/store/selectors';
import {AppStore, dispatch} from '@/store/store';

/**
 * All three fields are required, and each request covers one kind of order: `{limit: 10, page: 2,
 * type: 'past'}` asks for the second page of past orders, and active ones need a request of their
 * own.
 */
type OrderListQuery = {limit: number; page: number; type: 'active' | 'past' | 'schedule'};

/**
 * Kept out of the exported actions, so that callers go through `getOrderDetailForBilling` and
 * can't forget the receipt's header values.
 */
const fetchBillingDetail = getAt<BillingOrderDetail>(E.GET_ORDER_DETAIL_FOR_BILLING, ['code']);
/** The new status comes beside `data`, not inside it. */
const updateOrderStatus: (
  body: OrderStatusUpdate,
) => Promise<ApiResponse & {order_status?: OrderStatus | null}> = post(E.ACCEPT_REJECT_ORDER, ['base']);

/** Receipts are always in currency 1, whichever one the owner browses in. */
const billingHeaders = () => ({
  values: {currency: 1, language: selectLanguage(AppStore.getState())?.id ?? 148},
});

/**
 * Request styles vary between similar names: `getOrderDetail` posts its ids in a body, while
 * `getReturnOrderDetailData` is a get request with a query. `updateOrderStatus` returns the new
 * status at the top level of the response, so reading it from `data` misses it.
 */
export const orderActions = {
  getOrderListing: get<Page<OrderSummary>, OrderListQuery>(E.GET_ALL_ORDERS, ['base', 'timezone', 'place']),
  getOrderDetail: post<
    {order_id: Numeric | undefined; vendor_id?: Numeric; new_dispatch_traking_url?: string | null},
    OrderRecord
  >(E.GET_ORDER_DETAIL, ['base', 'timezone']),
  getOrderDetailPickUp: post<
    {order_id: number | undefined; new_dispatch_traking_url: string | null},
    DispatchTracking
  >(E.DISPATCHER_URL, ['base']),
  cancelOrder: post<CancelOrderRequest>(E.CANCEL_ORDER, ['base']),
  getReturnOrderDetailData: get<OrderRecord, {id: number; vendor_id: number}>(E.GET_RETURN_ORDER_DETAIL, [
    'base',
  ]),
  getReturnProductrDetailData: get<
    {order?: OrderRecord | null; reasons?: ReturnReason[] | null},
    {return_ids: number; order_id: number}
  >(E.GET_RETURN_PRODUCT_DETAIL, ['base']),
  /** Multipart body with one file, `images[]`. */
  uploadReturnOrderImage: post<FormData, UploadedImage[]>(E.UPLOAD_PRODUCT_IMAGE, ['base']),
  submitReturnOrder: post<FormData>(E.SUBMIT_RETURN_ORDER, ['base']),
  getRating: get<ProductRating, {id: number}>(E.GET_RATING_DETAIL, ['base']),
  giveRating: post<FormData | Record<string, Numeric>, ProductRating>(E.GIVE_RATING_REVIEWS, ['base']),
  // The id becomes the only path segment, and undefined fills the query's place so that the
  // headers land in third position. `billingHeaders()` runs on each call, because a value built
  // once at load would keep an old language. For order 52 with no language selected, the call is
  // `fetchBillingDetail([52], undefined, {values: {currency: 1, language: 148}})`.
  getOrderDetailForBilling: ({order_id}: {order_id: Numeric}) =>
    fetchBillingDetail([order_id], undefined, billingHeaders()),
  allPendingOrders: get<PendingOrdersPage>(E.MY_PENDING_ORDERS, ['base', 'timezone']),
  _getListOfVendorOrders: get<VendorOrdersPage>(E.GET_ALL_VENDOR_ORDERS, ['base', 'timezone']),
  updateOrderStatus,
  getRevenueData: post<{type: RevenuePeriod | ''; vendor_id: Numeric}, RevenueData>(E.GET_VENDOR_REVENUE, [
    'base',
  ]),
  getAllCarAndPrices: postAt<{locations: {latitude: Numeric; longitude: Numeric}[]}, VehicleList>(
    E.GET_ALL_CAR_AND_PRICE,
    ['base'],
  ),
  placeDelievryOrder: post<PickupOrderRequest, CreatedOrder>(E.PLACE_DELIVERY_ORDER, ['base']),
  savedSelectedVendor: (store: OwnedStore) => dispatch(T.STORE_SELECTED_VENDOR, store),
  // `allPendingOrders` doesn't dispatch its result, so whoever loads the orders has to pass them
  // on here.
  pendingNotifications: (orders: OrderSummary[]) => dispatch(T.PENDING_NOTIFICATIONS, orders),
  /** Sets the flag that shows a store owner's pending orders. */
  isVendorNotification: (isVisible: boolean) => dispatch(T.IS_VENDOR_NOTIFICATIONS, isVisible),
};
