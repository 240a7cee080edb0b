import type {BookingOptions} from '@/models/booking/useVehicleBooking';

export const courierOptions: BookingOptions = {
  kind: 'courier',
  listsByCategory: false,
  fareBasis: 'variantPrice',
  offersRoute: 'offers',
};

export const parcelOptions: BookingOptions = {...courierOptions, offersFlags: {pickUp: true}};

/** Courier jobs are always paid in cash. */
export const CASH_FIELDS = {payment_method: 1} as const;
