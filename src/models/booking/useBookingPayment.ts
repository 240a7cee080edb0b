import {useRef} from 'react';
import {Strings} from '@/languages/strings';
import type {Draft} from '@/models/payment/pay';
import {usePayment} from '@/models/payment/usePayment';
import {openRoute} from '@/routing/navigate';
import {showInfo} from '@/utils/feedback/messages';
import {confirmFinishing} from './confirmFinishing';
import {bookingPurposes, type BookingKind, type BookingRequest} from './bookingPurpose';

const TRACKING_ROUTES = {ride: 'PickupTaxiOrderDetails', courier: 'pickOrderDetail'} as const;

/** Pays for and creates a booking exactly once, then opens its tracking screen. */
export function useBookingPayment(kind: BookingKind) {
  const pressed = useRef<BookingRequest>(undefined);
  const payment = usePayment(bookingPurposes[kind], {
    onDone(order, {request}) {
      // The response to an earlier press was lost, and the screen may show another trip by now.
      if (request !== pressed.current) showInfo(Strings.EARLIER_BOOKING_PLACED);
      openRoute(TRACKING_ROUTES[kind], {
        orderId: order.id,
        selectedVendor: {id: request.body.vendor_id},
        orderDetail: {order_number: order.order_number, dispatch_traking_url: order.dispatch_traking_url},
        ...request.tracking,
      });
    },
  });

  const {attempt, notice} = payment;
  async function retry() {
    if (attempt && (await confirmFinishing(attempt.request))) notice?.onRetry?.();
  }
  return {
    ...payment,
    notice: notice && {...notice, onRetry: notice.onRetry && (() => void retry())},
    pay(draft: Draft<BookingRequest>) {
      pressed.current = draft.request;
      return payment.pay(draft);
    },
  };
}
