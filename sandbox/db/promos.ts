/*
 * Defines the promo codes, each with its own discount function, and selects those that a vendor
 * accepts. Callers pass totals that are already in the selected currency, and the rate serves to
 * convert the fixed amounts in a promo.
 */
import type {Vendor} from './catalogue/types';
import {cents} from './money';
import {generatedImage} from './imageRef';

export type Promo = {
  id: number;
  name: string;
  title: string;
  short_desc: string;
  icon: string;
  /** Returns the discount for an item total. All amounts are in cents. */
  getDiscount(itemTotal: number, deliveryFee: number, rate: number): number;
  /**
   * A promo without this method is valid for all vendors.
   */
  appliesTo?(vendor: Vendor): boolean;
};

const promos: readonly Promo[] = [
  {
    id: 1,
    name: 'WELCOME10',
    title: '10% off',
    short_desc: 'Ten percent off everything, up to 8.00',
    icon: 'party-popper',
    // The cap is converted, the percentage is not. A total of 10000 cents gives 800 at rate 1, and
    // 880 at rate 1.1.
    getDiscount: (itemTotal, _, rate) => Math.min(Math.round(itemTotal / 10), cents(8, rate)),
  },
  {
    id: 2,
    name: 'FREERIDE',
    title: 'Free delivery',
    short_desc: 'The ride to your door is on us',
    icon: 'bicycle',
    getDiscount: (_, fee) => fee,
  },
  {
    id: 3,
    name: 'FIVER',
    title: '5.00 off from 25.00',
    short_desc: 'For the bigger appetite',
    icon: 'wrapped-gift',
    // The threshold is inclusive: at rate 1, 2500 cents give 500 off and 2499 give nothing.
    getDiscount: (itemTotal, _, rate) => (itemTotal >= cents(25, rate) ? cents(5, rate) : 0),
  },
  {
    id: 4,
    name: 'PETALS',
    title: '15% off flowers',
    short_desc: 'Because it is a weekday',
    icon: 'tulip',
    getDiscount: itemTotal => Math.round(itemTotal * 0.15),
    appliesTo: vendor => vendor.kind === 'flowers',
  },
  {
    id: 20,
    name: 'FIRSTTRIP',
    title: '15.00 off a trip',
    short_desc: 'More than a short trip costs',
    icon: 'taxi',
    // This can exceed the fare, so rideBill limits the discount to the fare.
    getDiscount: (_total, _fee, rate) => cents(15, rate),
    appliesTo: vendor => vendor.kind === 'taxi' || vendor.kind === 'courier',
  },
];

export const promosFor = (vendor: Vendor) =>
  promos.filter(promo => !promo.appliesTo || promo.appliesTo(vendor));

/**
 * Searches only the promos valid for this vendor, so the id of PETALS gives undefined for a
 * bakery.
 */
export const vendorPromo = (vendor: Vendor, id: number | undefined) =>
  promosFor(vendor).find(promo => promo.id === id);

export function promoResponse({id, name, title, short_desc, icon}: Promo, now: number) {
  const endOfMonth = new Date(now);
  // Day 0 of the next month is the last day of this one. Month and day are set in one call, so a
  // date like 31 January cannot spill over into March.
  endOfMonth.setUTCMonth(endOfMonth.getUTCMonth() + 1, 0);
  return {
    id,
    name,
    title,
    short_desc,
    image: generatedImage('logo', icon, 'lemon'),
    expiry_date: endOfMonth.toISOString().slice(0, 10),
  };
}
