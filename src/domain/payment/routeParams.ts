import type {Numeric} from '@/domain/flag';
import type {OrderDetailParams} from '@/domain/order/routeParams';
import type {PaymentOption, PlacedOrder} from './records';

export type GatewayPaymentParams = {
  selectedPayment: PaymentOption;
  /** With two decimals, including the tip. */
  total_payable_amount: string;
  payment_option_id: number;
  orderDetail: Pick<PlacedOrder, 'id' | 'order_number'>;
  redirectFrom: 'cart';
  /** These go back to the cart if the order is not paid. */
  tip: number;
  isGift: boolean;
  tableId?: number;
};

/**
 * The parameters of the order detail that offered the tip. All are passed back to it, because they are merged into those
 * of the order detail that is open by then, which may show another order.
 */
type TippedOrder = OrderDetailParams & {orderId: number};

/** What is being paid for is in the stored attempt; these only say which attempt the page belongs to. */
export type AllInOnePaymentParams = {paymentUrl: string; title: string} & (
  {action: 'wallet' | 'subscription'} | {action: 'tip'; order_number: Numeric; order: TippedOrder}
);

export type TipPaymentParams = {selectedTipAmount: Numeric; order_number: Numeric; order: TippedOrder};
