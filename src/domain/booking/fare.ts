import type {PromoCode} from '@/domain/cart/records';
import type {Numeric} from '@/domain/flag';
import {cents} from '@/domain/money';
import type {VehicleOption} from './records';

/** The amounts of a booking, in cents. */
export type Fare = {
  price: number;
  /** Set if a promo code reduces the price. */
  discounted?: number;
  /** What the customer pays. */
  due: number;
  /** For information only. It does not reduce `due`. */
  loyalty: number;
};

/** Rides show the vehicle's `tags_price`; courier jobs show its converted variant price, if any. */
export type FareBasis = 'tagsPrice' | 'variantPrice';

type FareInput = {vehicle: VehicleOption; coupon?: PromoCode; loyaltyAmount?: Numeric | null};

export function fareOf({vehicle, coupon, loyaltyAmount}: FareInput, basis: FareBasis): Fare {
  const variant = vehicle.variant?.[0];
  const convert = (amount: Numeric | null | undefined) =>
    cents(Number(amount) * Number(variant?.multiplier ?? 1));
  const price =
    basis === 'variantPrice' && variant?.price != null ? convert(variant.price) : cents(vehicle.tags_price);
  // The back end computes a discount for `tags_price`, whichever price is shown.
  const discount = cents(coupon?.new_amount);
  const discounted = discount > 0 ? Math.max(0, cents(vehicle.tags_price) - discount) : undefined;
  return {price, discounted, due: discounted ?? price, loyalty: convert(loyaltyAmount)};
}
