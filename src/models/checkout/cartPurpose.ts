import {Actions, type HeaderOptions} from '@/actions/actions';
import {ApiError} from '@/api/apiError';
import {getAuthToken} from '@/api/rejectIfSessionChanged';
import {
  centsDue,
  goodsOfCart,
  goodsOfOrder,
  isEmptyCart,
  isSameCart,
  isSameGoods,
  type CartOrder,
} from '@/domain/cart/order';
import type {CartDetail} from '@/domain/cart/records';
import type {Payment} from '@/domain/payment/attempt';
import {returnPaths} from '@/domain/payment/query';
import type {PaymentOption, PlacedOrder} from '@/domain/payment/records';
import {Strings} from '@/languages/strings';
import {fetchCart} from '@/models/cart/cartRequests';
import {orderEvidence} from '@/models/payment/orderEvidence';
import type {Draft} from '@/models/payment/pay';
import {failureOf, fetchPageUrl, requireSuccess, type Purpose} from '@/models/payment/purpose';
import {CART_ATTEMPT} from '@/store/attempt';
import {selectServiceMode} from '@/store/selectors';
import {AppStore} from '@/store/store';

/** `headers` are those of the order request, `cartHeaders` those of the cart loads around it. */
export type CartRequest = CartOrder & {headers?: HeaderOptions; cartHeaders?: HeaderOptions};
type CartResult = {order: PlacedOrder; message?: string};

const gatewayOf = ({code}: PaymentOption) => code.toLowerCase();

const readCart = async (headers?: HeaderOptions) =>
  (await fetchCart({type: selectServiceMode(AppStore.getState())}, headers)).data;

/** An order counts as placed only if the response has its id. */
function resultOf(response: {status?: unknown; data?: unknown; message?: string}): CartResult {
  const order = response.data as PlacedOrder | null | undefined;
  if (!order?.id) throw failureOf(response);
  return {order, message: response.message};
}

const targetOf = ({option, request}: Payment<CartRequest>) => ({
  address_id: request.addressId,
  payment_option_id: option.id,
});

export const cartPurpose: Purpose<CartRequest, CartResult> = {
  key: CART_ATTEMPT,

  async finish(payment, transactionId) {
    const {fields, tip, headers} = payment.request;
    const body = {
      ...targetOf(payment),
      ...fields,
      ...(transactionId ? {transaction_id: transactionId} : {}),
      ...(tip ? {tip} : {}),
    };
    return resultOf(await Actions.placeOrder(body, headers));
  },

  async charge(payment, cardToken) {
    const response = await Actions.openPaymentWebUrl([gatewayOf(payment.option)], {
      tip: payment.request.tip,
      amount: payment.request.amount,
      auth_token: getAuthToken(),
      ...targetOf(payment),
      action: 'cart',
      stripe_token: cardToken,
      ...(payment.request.fields?.is_gift ? {is_gift: 1} : {}), // this call also places the order
    });
    requireSuccess(response);
    return resultOf(response);
  },

  requestPage(payment) {
    const gateway = gatewayOf(payment.option);
    return fetchPageUrl(gateway, {
      tip: payment.request.tip,
      amount: payment.request.amount,
      ...returnPaths(gateway, getAuthToken() ?? '', 'cart'),
      ...targetOf(payment),
      action: 'cart',
    });
  },

  evidence: orderEvidence((rows, {option, request}) => {
    if (!isSameGoods(request.goods, goodsOfOrder(rows))) return undefined;
    const {order_id: id, order_number} = rows[0];
    const vendors = rows.map(({order_id, vendor_id}) => ({order_id, vendor_id}));
    return {order: {id, order_number, payment_option_id: option.id, vendors}};
  }),

  async fits({cents, request}) {
    const cart = await readCart(request.cartHeaders);
    return (
      !isEmptyCart(cart) &&
      centsDue(cart, request.tip) === cents &&
      isSameGoods(request.goods, goodsOfCart(cart))
    );
  },
};

export type CartChoices = Pick<Draft<CartRequest>, 'option' | 'way' | 'getCardToken'> &
  Omit<CartRequest, 'goods'> & {
    /** A request that has to succeed before anything is paid or ordered. */
    beforePaying?: () => Promise<unknown>;
  };

/** The payment for the cart on screen. It stops if the server's cart is no longer that cart. */
export const cartDraft = (
  cart: CartDetail,
  {option, way, getCardToken, beforePaying, ...choices}: CartChoices,
): Draft<CartRequest> => ({
  option,
  way,
  cents: centsDue(cart, choices.tip),
  request: {...choices, goods: goodsOfCart(cart)},
  getCardToken,
  async prepare() {
    await beforePaying?.();
    if (!isSameCart(cart, await readCart(choices.cartHeaders)))
      throw new ApiError('refused', Strings.CART_CHANGED);
  },
});
