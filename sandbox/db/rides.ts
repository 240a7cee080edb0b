/*
 * Expresses taxi and courier rides in terms of ordinary orders. rideBill wraps a fare in a bill
 * with one group and one item, and seedRides passes such bills to placeOrder to create two sample
 * rides. Progress then follows from the schedule, as with other orders.
 */
import {unscheduled} from './cart';
import type {Product, Vendor} from './catalogue';
import {calculateFare} from './catalogue/fare';
import {placeAt} from './city';
import {cents} from './money';
import {placeOrder} from './orders';
import type {Bill, Database, Schedule, Tenant, User} from './types';

const HOUR_MS = 3_600_000;

/** Models a ride as an order with one product, so order lists, details and vendor mode need no special case. */
export function rideBill(vendor: Vendor, product: Product, fare: number, promoValue: number): Bill {
  // Keeps the payable amount from going below zero: a fare of 900 cents with a promo of 1500 gets
  // 900 off and costs 0.
  const discount = Math.min(fare, promoValue);
  // Requires a product with at least one variant.
  const variant = product.variant[0]!;
  const line = {
    id: 0,
    vendorId: vendor.id,
    productId: product.id,
    variantId: variant.id,
    addons: [],
    quantity: 1,
    scheduledAt: null,
  };
  // The quantity is 1, so unit price and total are both the full fare. The discount is taken off
  // in the group.
  const item = {line, vendor, product, variant, addons: [], unit: fare, total: fare};
  const payable = fare - discount;
  const group = {
    vendor,
    items: [item],
    promo: undefined,
    discount,
    deliveryFee: 0,
    payable,
    open: true,
    deliverable: true,
  };
  return {
    groups: [group],
    subTotal: payable,
    tax: 0,
    serviceFee: 0,
    subscriptionDiscount: 0,
    loyalty: 0,
    wallet: 0,
    payable,
  };
}

/** Gives the customer of a taxi tenant a ride that was completed long ago, and one for tomorrow that has a driver. */
export function seedRides(db: Database, tenant: Tenant, user: User): void {
  if (tenant.preferences.business_type !== 'taxi') return;
  const vendor = db.catalogue.vendors.find(each => each.kind === 'taxi')!;
  const vehicle = db.catalogue.products.find(each => each.vendorId === vendor.id)!;
  const tasks = [placeAt('Lindenstrasse', 187), placeAt('Bahnhofstrasse', 100)].map(
    ({address, latitude, longitude}, i) => ({
      task_type_id: i + 1,
      address,
      pre_address: address,
      latitude,
      longitude,
    }),
  );
  // Stored as JSON text. The array has a null entry, so code that reads the answers has to allow
  // for it.
  const answers = JSON.stringify([{question: 'How many people are coming?', answer: 'Two'}, null]);
  // Ids are built from the user id and a seed, so user 3 gets rides 3045 and 3046. The seeds 45
  // and 46 must not be used for other orders of the same user.
  const add = (seed: number, hoursAgo: number, schedule: Schedule) =>
    placeOrder(
      db,
      {
        tenantCode: tenant.code,
        userId: user.id,
        placedAt: db.now() - hoursAgo * HOUR_MS,
        mode: 'delivery',
        rate: 1,
        bill: rideBill(vendor, vehicle, cents(calculateFare(vehicle, tasks)), 0),
        tip: 0,
        address: undefined,
        paymentOptionId: 1,
        schedule,
        isGift: false,
        ride: {tasks, note: 'We have two suitcases.', answers},
      },
      user.id * 1000 + seed,
    );
  // Placed 40 days ago without a schedule, so all its steps lie in the past.
  add(45, 40 * 24, unscheduled);
  const tomorrow = new Date(db.now() + 24 * HOUR_MS).toISOString();
  // Acceptance counts from the placing time, two hours ago, but processing waits for the schedule.
  // The ride therefore stays accepted until shortly before its time tomorrow.
  add(46, 2, {...unscheduled, schedule_type: 'schedule', scheduled_date_time: tomorrow});
}
