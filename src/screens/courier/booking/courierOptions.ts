/*
 * Holds the settings that make the shared booking model work for courier jobs, and books in cash
 * with payment_method set last, so extra fields cannot replace it.
 */
import type {OrderFields} from '@/domain/booking/order';
import {CASH_OPTION} from '@/domain/payment/options';
import type {BookingModel, BookingOptions} from '@/models/booking/useVehicleBooking';

export const courierOptions: BookingOptions = {
  kind: 'courier',
  listsByCategory: false,
  fareBasis: 'variantPrice',
  offersRoute: 'offers',
};

/**
 * Copies the courier settings and adds one flag, so a change above reaches parcels too.
 */
export const parcelOptions: BookingOptions = {...courierOptions, offersFlags: {pickUp: true}};

/** Courier jobs are always paid in cash. */
export const bookWithCash = (booking: BookingModel, fields?: OrderFields) =>
  booking.book(CASH_OPTION, () => ({...fields, payment_method: 1}));
