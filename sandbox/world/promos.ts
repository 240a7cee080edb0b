/*
 * Defines the promo codes, decides which of them suit a vendor and works out what they take off.
 * Each promo carries its own rule as a function over whole cents. `promoRecord` leaves those
 * functions out and adds a picture and an expiry date.
 */
import type {Vendor} from './catalogue/records';
import {cents} from './money';
import {drawn} from './picture';

export type Promo = {
  id: number;
  name: string;
  title: string;
  short_desc: string;
  icon: string;
  /** What it takes off goods of this worth, in cents. */
  takes(goods: number, deliveryFee: number, rate: number): number;
  /**
   * Left out when the promo suits every vendor.
   */
  fits?(vendor: Vendor): boolean;
};

const promos: readonly Promo[] = [
  {
    id: 1,
    name: 'WELCOME10',
    title: '10% off',
    short_desc: 'Ten percent off everything, up to 8.00',
    icon: 'party-popper',
    // Goods of 2995 give 299.5, rounded to 300 cents; the cap is converted at the customer's rate
    // before the two are compared.
    takes: (goods, _, rate) => Math.min(Math.round(goods / 10), cents(8, rate)),
  },
  {
    id: 2,
    name: 'FREERIDE',
    title: 'Free delivery',
    short_desc: 'The ride to your door is on us',
    icon: 'bicycle',
    takes: (_, fee) => fee,
  },
  {
    id: 3,
    name: 'FIVER',
    title: '5.00 off from 25.00',
    short_desc: 'For the bigger appetite',
    icon: 'wrapped-gift',
    // The threshold is inclusive: goods one cent below it get nothing.
    takes: (goods, _, rate) => (goods >= cents(25, rate) ? cents(5, rate) : 0),
  },
  {
    id: 4,
    name: 'PETALS',
    title: '15% off flowers',
    short_desc: 'Because it is a weekday',
    icon: 'tulip',
    takes: goods => Math.round(goods * 0.15),
    fits: vendor => vendor.kind === 'flowers',
  },
];

export const promosFor = (vendor: Vendor) => promos.filter(promo => !promo.fits || promo.fits(vendor));

export const promoById = (id: number) => promos.find(promo => promo.id === id);

export function promoRecord({id, name, title, short_desc, icon}: Promo, now: number) {
  const endOfMonth = new Date(now);
  // Day 0 of the next month is the last day of this one. Month and day are set in one call, so
  // that the 31st can't spill over into a later month. The date follows `now`, so it moves on with
  // each month.
  endOfMonth.setUTCMonth(endOfMonth.getUTCMonth() + 1, 0);
  return {
    id,
    name,
    title,
    short_desc,
    image: drawn('logo', icon, 'lemon'),
    expiry_date: endOfMonth.toISOString().slice(0, 10),
  };
}
