import type {Numeric} from '@/domain/flag';

/** Where the provider's page leads when it is done. The back end reads it; the app never opens it. */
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

// The back end reads the keys in this order.

/** Asks for a page on which the cart can be paid. */
export const cartPageQuery = ({gateway, token, total, tip, addressId, optionId}: CartPayment) => ({
  tip,
  amount: total,
  returnUrl: returnPath(gateway, token, 'cart'),
  cancelUrl: returnPath(gateway, token, 'cart'),
  address_id: addressId,
  payment_option_id: optionId,
  action: 'cart',
});

/** Charges a card; the answer is the placed order. */
export const cartChargeQuery = (
  {token, total, tip, addressId, optionId}: CartPayment,
  cardToken: string,
) => ({
  tip,
  amount: total,
  auth_token: token,
  address_id: addressId,
  payment_option_id: optionId,
  action: 'cart',
  stripe_token: cardToken,
});
