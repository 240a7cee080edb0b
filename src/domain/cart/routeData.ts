import type {PaymentOption, PlacedOrder} from '@/domain/payment/records';
import type {Numeric} from '@/domain/flag';
import type {PromoCode} from './records';

/** What other screens bring back to the cart. */
export type CartRouteParams = {
  /** The payment method that was chosen, with a token that pays once when it is a card. */
  selectedMethod?: PaymentOption;
  tokenInfo?: string;
  promocodeDetail?: PromoCodeSelection;
  /** A payment page has reported success: the order follows at once. */
  redirectFrom?: 'cart';
};

export type WebPaymentParams = {paymentUrl: string; paymentTitle?: string};

export type OrderSuccessParams = {data?: {orderDetail?: Partial<Pick<PlacedOrder, 'id' | 'order_number'>>}};

/**
 * Whose codes are offered: a vendor's part of the cart, or a vehicle's ride. A vehicle names its vendor and its
 * fare; `pickUp` and `isTaxi` tell which booking asks.
 */
export type OffersParams = {
  vendor: {id: number; vendor_id?: number; tags_price?: Numeric};
  cartId?: number;
  cabOrder?: boolean;
  pickUp?: boolean;
  isTaxi?: boolean;
};

export type PromoCodeSelection = {couponInfo: PromoCode; vendorInfo: OffersParams};
