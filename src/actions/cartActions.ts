import {ApiEndpoints as E} from '@/api/endpoints';
import {get, getAt, post} from '@/api/endpoint';
import type {CartCountSummary, CartDetail, CartLine, PromoCode} from '@/domain/cart/records';
import type {CartLineRequest, CartScheduleRequest, PlaceOrderRequest} from '@/domain/cart/requests';
import type {Numeric} from '@/domain/flag';
import type {ServiceMode} from '@/domain/home/records';
import type {PaymentOption, PlacedOrder} from '@/domain/payment/records';
import type {AddressRecord} from '@/domain/place/records';
import {ActionTypes as T} from '@/store/actionTypes';
import {removeItem, setItem} from '@/store/storage';
import {put} from '@/store/store';
import {unlessPaying} from './unlessPaying';

type CouponRequest = {vendor_id: number; cart_id: number; coupon_id: number};
type RideCouponRequest = {vendor_id: number; product_id: number; amount: Numeric};

const readCart = getAt<CartDetail | null | undefined>(E.GET_CART_DETAIL, ['device', 'timezone']);

export const cartActions = {
  /** Right after a sign-in no mode is named, and the whole cart answers. */
  getCartDetail: (query: {type?: ServiceMode; [field: string]: string | undefined} = {}) =>
    readCart(query.type ? [''] : [], query),
  increaseDecreaseItemQty: unlessPaying(
    post<CartLineRequest & {quantity: number}, CartDetail | undefined>(E.UPDATE_CART, ['device']),
  ),
  removeProductFromCart: unlessPaying(
    post<CartLineRequest, (CartDetail & {cart_product_id?: number}) | undefined>(E.REMOVE_CART_PRODUCTS, [
      'device',
    ]),
  ),
  clearCart: unlessPaying(get<CartCountSummary['data']>(E.CLEAR_CART, ['device'])),
  checkLastAdded: post<
    {cart_id: number; product_id: number},
    {id: number; cart_id: number; quantity: Numeric}
  >(E.LAST_ADDED, ['device']),
  differentAddOns: post<{cart_id: number; product_id: number}, CartLine[]>(E.DIFFERENT_ADD_ONS, ['device']),
  cartProductSchedule: post<{task_type: 'later'; schedule_dt: string; cart_product_id: number}>(
    E.CART_PRODUCT_SCHEDULE,
    ['device'],
  ),
  scheduledOrder: post<CartScheduleRequest>(E.SCHEDULE_ORDER, ['base']),
  /** `table` is the table's id. */
  vendorTableCart: post<{vendor_id: number; table: number}>(E.VENDOR_TABLE_CART, ['code']),
  getAllPromoCodes: post<{vendor_id: number; cart_id: number}, PromoCode[]>(E.GET_ALL_PROMO_CODES, [
    'device',
  ]),
  getAllPromoCodesForProductList: post<{vendor_id: number}, PromoCode[]>(
    E.GET_ALL_PROMO_CODES_FOR_PRODUCTLIST,
    ['device'],
  ),
  getAllPromoCodesForCaB: post<RideCouponRequest, PromoCode[]>(E.GET_ALL_PROMO_CODES_CAB_ORDER, ['device']),
  validatePromocode: unlessPaying(
    post<{vendor_id: number; cart_id: number; promocode: string}, PromoCode>(E.VALIDATE_PROMO_CODE, [
      'device',
    ]),
  ),
  verifyPromocode: unlessPaying(post<CouponRequest>(E.VERIFY_PROMO_CODE, ['device'])),
  verifyPromocodeForCabOrders: post<RideCouponRequest & {coupon_id: number}, PromoCode>(
    E.VERIFY_PROMO_CODE_CAB_ORDER,
    ['device'],
  ),
  removePromoCode: unlessPaying(post<CouponRequest>(E.REMOVE_PROMO_CODE, ['device'])),
  placeOrder: post<PlaceOrderRequest, PlacedOrder>(E.PLACE_ORDER, ['base']),
  getListOfPaymentMethod: getAt<PaymentOption[]>(E.LIST_OF_PAYMENTS, ['base']),
  /** Answers a page's address, a form to post, or for a card charge the placed order. */
  openPaymentWebUrl: getAt<unknown>(E.GETWEBURL, ['base']),
  tipAfterOrder: post<{tip_amount: Numeric; order_number: Numeric; transaction_id?: string}>(
    E.TIP_AFTER_ORDER,
    ['base'],
  ),
  /** Every reply that changes the cart goes through here, so that badges show the last one. */
  cartItemQty(summary: CartCountSummary) {
    setItem('cartItemCount', summary);
    // The back end forgets the table with the cart.
    if (!Number(summary.data?.item_count)) removeItem('selectedTable');
    put(T.CART_ITEM_COUNT, summary);
  },
  saveAddress(address: AddressRecord | null) {
    setItem('saveSelectedAddress', address);
    put(T.SELECTED_ADDRESS, address);
  },
};
