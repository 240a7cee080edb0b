/*
 * Binds the cart, promo code and order endpoints to typed request functions, and saves the cart
 * count and the chosen address. Requests that alter the cart's lines or its promo code pass
 * through `withCartLock` first, so a refused one is never sent. The request functions return the
 * response and leave the store alone. The two savers at the end do the opposite: they send
 * nothing, write to storage and then dispatch the same value.
 */
import {get, getAt, post} from '@/api/endpoint';
import {ApiEndpoints as E} from '@/api/endpoints';
import type {HeaderOptions} from '@/api/headers';
import type {
  CartLineRequest,
  CartScheduleRequest,
  LaundryScheduleRequest,
  PlaceOrderRequest,
} from '@/domain/cart/requests';
import type {CartCountSummary, CartDetail, PromoCode, StoredDetails} from '@/domain/cart/records';
import type {CartLineRef, CustomisedCartLine} from '@/domain/catalogue/product';
import type {Numeric} from '@/domain/flag';
import type {ServiceMode} from '@/domain/home/records';
import type {PlacedOrder} from '@/domain/payment/records';
import type {AddressRecord} from '@/domain/place/records';
import {ActionTypes as T} from '@/store/actionTypes';
import {setItem} from '@/store/storage';
import {dispatch} from '@/store/store';
import {withCartLock} from './cartLock';

/**
 * The same pair asks two questions: `checkLastAdded` answers with one line, `differentAddOns` with
 * an array of customised lines.
 */
type CartProductRef = {cart_id: number; product_id: number};
type CouponRequest = {vendor_id: number; cart_id: number; coupon_id: number};
/**
 * A booking has no cart, so its coupons are looked up by product and amount; verifying one adds
 * `coupon_id` to the same fields.
 */
type BookingCouponRequest = {vendor_id: number; product_id: number; amount: Numeric};

/**
 * The type admits null and undefined, so a caller must check for a missing cart before reading its
 * lines.
 */
const fetchCart = getAt<(CartDetail & StoredDetails) | null | undefined>(E.GET_CART_DETAIL, [
  'device',
  'timezone',
]);

/**
 * The lock is wrapped around a request once but evaluated on each call. With 2 items and a
 * recorded attempt the call rejects as 'refused'; with 0 items it goes through, unless the
 * attempt's stage is 'sent' or a payment job is running. `placeOrder` stays unwrapped, since the
 * lock would also refuse an order while its own attempt is recorded.
 */
export const cartActions = {
  /** Without `type` the whole cart is returned; that form is used right after signing in. */
  getCartDetail: (
    query: {type?: ServiceMode; [field: string]: string | undefined} = {},
    headers?: HeaderOptions,
  ) => fetchCart(query.type ? [''] : [], query, headers),
  increaseDecreaseItemQty: withCartLock(
    post<CartLineRequest & {quantity: number}, CartDetail | undefined>(E.UPDATE_CART, ['device']),
  ),
  removeProductFromCart: withCartLock(
    post<CartLineRequest, (CartDetail & {cart_product_id?: number}) | undefined>(E.REMOVE_CART_PRODUCTS, [
      'device',
    ]),
  ),
  clearCart: withCartLock(get<CartCountSummary['data']>(E.CLEAR_CART, ['device'])),
  checkLastAdded: post<CartProductRef, CartLineRef>(E.LAST_ADDED, ['device']),
  differentAddOns: post<CartProductRef, CustomisedCartLine[]>(E.DIFFERENT_ADD_ONS, ['device']),
  cartProductSchedule: post<{task_type: 'later'; schedule_dt: string; cart_product_id: number}>(
    E.CART_PRODUCT_SCHEDULE,
    ['device'],
  ),
  scheduledOrder: post<CartScheduleRequest | LaundryScheduleRequest>(E.SCHEDULE_ORDER, ['base']),
  /** `table` is the table's id. */
  vendorTableCart: post<{vendor_id: number; table: number}>(E.VENDOR_TABLE_CART, ['code']),
  getAllPromoCodes: post<{vendor_id: number; cart_id: number}, PromoCode[]>(E.GET_ALL_PROMO_CODES, [
    'device',
  ]),
  getAllPromoCodesForProductList: post<{vendor_id: number}, PromoCode[]>(
    E.GET_ALL_PROMO_CODES_FOR_PRODUCTLIST,
    ['device'],
  ),
  getAllPromoCodesForCaB: post<BookingCouponRequest, PromoCode[]>(E.GET_ALL_PROMO_CODES_CAB_ORDER, [
    'device',
  ]),
  validatePromocode: withCartLock(
    post<{vendor_id: number; cart_id: number; promocode: string}, PromoCode>(E.VALIDATE_PROMO_CODE, [
      'device',
    ]),
  ),
  verifyPromocode: withCartLock(post<CouponRequest>(E.VERIFY_PROMO_CODE, ['device'])),
  verifyPromocodeForCabOrders: post<BookingCouponRequest & {coupon_id: number}, PromoCode>(
    E.VERIFY_PROMO_CODE_CAB_ORDER,
    ['device'],
  ),
  removePromoCode: withCartLock(post<CouponRequest>(E.REMOVE_PROMO_CODE, ['device'])),
  placeOrder: post<PlaceOrderRequest, PlacedOrder>(E.PLACE_ORDER, ['base']),
  /** Stores the summary for the cart badge. Call it through `models/cart/cartRequests`. */
  cartItemQty(summary: CartCountSummary) {
    setItem('cartItemCount', summary);
    dispatch(T.CART_ITEM_COUNT, summary);
  },
  // Null is a valid argument and means that no address is selected, so readers of the selection
  // must handle it.
  saveAddress(address: AddressRecord | null) {
    setItem('saveSelectedAddress', address);
    dispatch(T.SELECTED_ADDRESS, address);
  },
};
