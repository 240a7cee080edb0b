import type {Numeric} from '@/domain/flag';

/** Where the provider redirects after the payment. Used by the server; the app never opens it. */
export const returnPath = (gateway: string, token: string, end: string) =>
  `payment/${gateway}/completeCheckout/${token}/${end}`;

export type CartPayment = {
  gateway: string;
  token: string;
  total: Numeric;
  tip: number;
  addressId: number;
  optionId: number;
};

/** The query of GET `/payment/{gateway}`. Keys are sent in the order in which they are written. */
export type PaymentUrlQuery = Record<string, string | number>;

/** Requests a hosted payment page for the cart. */
export const cartPageQuery = ({
  gateway,
  token,
  total,
  tip,
  addressId,
  optionId,
}: CartPayment): PaymentUrlQuery => ({
  tip,
  amount: total,
  returnUrl: returnPath(gateway, token, 'cart'),
  cancelUrl: returnPath(gateway, token, 'cart'),
  address_id: addressId,
  payment_option_id: optionId,
  action: 'cart',
});

/** Charges a card. The response is the placed order. */
export const cartChargeQuery = (
  {token, total, tip, addressId, optionId}: CartPayment,
  cardToken: string,
): PaymentUrlQuery => ({
  tip,
  amount: total,
  auth_token: token,
  address_id: addressId,
  payment_option_id: optionId,
  action: 'cart',
  stripe_token: cardToken,
});
