import {usePayment} from '@/models/payment/usePayment';
import {openRoute} from '@/routing/navigate';
import {bookingPurposes, type BookingKind} from './bookingPurpose';

const TRACKING_ROUTES = {ride: 'PickupTaxiOrderDetails', courier: 'pickOrderDetail'} as const;

/** Pays for and creates a booking exactly once, then opens its tracking screen. */
export const useBookingPayment = (kind: BookingKind) =>
  usePayment(bookingPurposes[kind], {
    onDone: (order, {request}) =>
      openRoute(TRACKING_ROUTES[kind], {
        orderId: order.id,
        selectedVendor: {id: request.body.vendor_id},
        orderDetail: {order_number: order.order_number, dispatch_traking_url: order.dispatch_traking_url},
        ...request.tracking,
      }),
  });
