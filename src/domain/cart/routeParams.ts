import type {Numeric} from '@/domain/flag';
import type {PaymentOption, PlacedOrder} from '@/domain/payment/records';
import type {PromoCode} from './records';

/** Results that other screens pass back to the cart. */
export type CartRouteParams = {
  /** For a card, `tokenInfo` holds its single-use token. */
  selectedMethod?: PaymentOption;
  tokenInfo?: string;
  promocodeDetail?: PromoCodeSelection;
  /** Set when a payment page has reported success; the cart then places the order. */
  redirectFrom?: 'cart';
  /**
   * The query of a gateway page that was not paid, which tells the server which order to undo, and what the user had
   * entered for it.
   */
  data?: {queryURL?: string; tip?: number; isGift?: boolean; tableId?: number};
};

export type WebPaymentParams = {paymentUrl: string; paymentTitle?: string};

export type OrderSuccessParams = {data?: {orderDetail?: Partial<Pick<PlacedOrder, 'id' | 'order_number'>>}};

/**
 * For a cart, `vendor` is the vendor and `cartId` is set. For a booking (`cabOrder`), `vendor` is the vehicle with
 * its `vendor_id` and fare, and `pickUp` and `isTaxi` identify the screen to return to.
 */
export type OffersParams = {
  vendor: {id: number; vendor_id?: number; tags_price?: Numeric};
  cartId?: number;
  cabOrder?: boolean;
  pickUp?: boolean;
  isTaxi?: boolean;
};

/** The cart doesn't read `couponInfo`, which a typed code may lack. A booking always gets it. */
export type PromoCodeSelection = {couponInfo?: PromoCode; vendorInfo: OffersParams};
