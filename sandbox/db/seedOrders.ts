/*
 * Creates the sample orders of a tenant: past and scheduled ones for a customer, a year of sales
 * for the vendor owner, and one that waits for the store. seedOrders runs through these in turn,
 * and most go through seedOrder, which derives the contents and the id from a seed number. Orders
 * are stored as soon as they are placed, and later edits change the stored object directly. The
 * seeds used for one user must therefore differ, or ids would repeat.
 */
import {byEmail, findUser} from './accounts';
import {calculateBill} from './bill';
import {unscheduled} from './cart';
import type {Vendor} from './catalogue';
import {placeOrder} from './orders';
import {vendorsOwnedBy, vendorOwner} from './owners';
import {notifyVendorOwner} from './pushes';
import {seedRides} from './rides';
import type {Cart, CartLine, Order, Tenant, User, Database} from './types';

const MINUTE_MS = 60_000;
const DAY_MS = 1440 * MINUTE_MS;

/**
 * A field left out means an ordinary order: no rating, no tip, one vendor, neither rejected nor
 * returned.
 */
type SpecialOrder = {
  stars?: number;
  tip?: number;
  hasTwoVendors?: true;
  isRejected?: true;
  isReturned?: true;
};

/** What differs in some of the past orders, by their position. The newest is 0. */
const SPECIAL_ORDERS: Partial<Record<number, SpecialOrder>> = {
  1: {stars: 4, tip: 250},
  2: {hasTwoVendors: true},
  3: {isReturned: true},
  4: {isRejected: true},
  7: {stars: 4},
  10: {stars: 5},
  13: {stars: 4},
  16: {stars: 5},
  19: {stars: 4},
  22: {stars: 5},
};

/** Creates a tenant's order history. Runs once per tenant, the first time its orders are queried. */
export function seedOrders(db: Database, tenant: Tenant): void {
  if (db.sales.seeded.has(tenant.code)) return;
  // Marked before any order is created, so a query made while seeding would return here instead of
  // seeding again.
  db.sales.seeded.add(tenant.code);
  const now = db.now();
  const mia = findUser(db, tenant, byEmail('mia@example.com'))!;
  const lena = findUser(db, tenant, byEmail('lena@example.com'))!;
  const foodVendors = db.catalogue.vendors.filter(
    vendor => vendor.kind === 'restaurant' || vendor.kind === 'bakery',
  );

  // 24 past orders make 25 rows, or three pages: the one with two vendors has two rows.
  for (let i = 0; i < 24; i++) {
    const {stars, tip, hasTwoVendors, isRejected, isReturned} = SPECIAL_ORDERS[i] ?? {};
    // Position 2 combines the food vendors at index 2 and 3, so the catalogue needs at least four
    // of them.
    const vendors = [foodVendors[i % foodVendors.length]!, ...(hasTwoVendors ? [foodVendors[3]!] : [])];
    // Orders lie four days apart, and the extra 47 minutes vary the time of day. Position 2 was
    // placed 9 days and 94 minutes ago.
    const order = seedOrder(db, tenant, mia, vendors, i, now - (i * 4 + 1) * DAY_MS - i * 47 * MINUTE_MS);
    const part = order.parts[0]!;
    const line = part.lines[0]!;
    // placeOrder returns the object it stored, so these assignments change the order in the
    // database.
    if (tip) order.tip = tip;
    if (isRejected)
      part.rejected = {at: order.placedAt + 3 * MINUTE_MS, reason: 'The oven is having a day off.'};
    if (isReturned) line.returned = {reason: 'Something was missing', at: order.placedAt + DAY_MS};
    if (stars) {
      const review = 'Warm, quick and friendly. Thank you!';
      line.rating = {id: order.id * 10 + 1, stars, review, files: []};
    }
  }

  const tomorrow = new Date(now + DAY_MS).toISOString().slice(0, 10);
  // 11:30 UTC tomorrow is at least eleven hours away, so this order is accepted but not yet being
  // processed.
  seedOrder(db, tenant, mia, [foodVendors[1]!], 40, now - 50 * MINUTE_MS, `${tomorrow}T11:30:00.000Z`);

  seedRides(db, tenant, mia);

  // A year of orders for the vendor's revenue chart, and one pending order.
  const ownedVendors = vendorsOwnedBy(db, vendorOwner(db, tenant));
  for (let i = 0; i < 180; i++) {
    // The square makes orders denser towards the present: the first is 0.2 days old, the last
    // about 348.5.
    const daysAgo = 0.2 + i ** 2 / 92;
    seedOrder(
      db,
      tenant,
      lena,
      [ownedVendors[(i * 7) % ownedVendors.length]!],
      50 + i,
      now - daysAgo * DAY_MS,
    );
  }
  createStoreOrder(db, tenant);
}

/** Creates an order for the owner's first store. It changes its status only when the store says so. */
export function createStoreOrder(db: Database, tenant: Tenant, {isAutoAccepted = false} = {}): Order {
  const lena = findUser(db, tenant, byEmail('lena@example.com'))!;
  // Grows with the number of stored orders, so repeated calls get new ids. Starting at 500 keeps
  // clear of the seeds 50 to 229 used for the same user's sales.
  const seed = db.sales.orders.length;
  const [store] = vendorsOwnedBy(db, vendorOwner(db, tenant));
  const order = seedOrder(db, tenant, lena, [store!], 500 + seed, db.now());
  for (const part of order.parts) {
    part.isAutoAccepted = isAutoAccepted;
    // Replaces the times that placeOrder computed. Infinity is never reached by the clock, so the
    // order waits until advanceStatus sets the next step.
    part.steps = {
      placed: order.placedAt,
      accepted: isAutoAccepted ? order.placedAt : Infinity,
      processing: Infinity,
      onTheWay: Infinity,
      delivered: Infinity,
    };
  }
  // Comes after the loop because the notification includes isAutoAccepted.
  notifyVendorOwner(db, tenant, order);
  return order;
}

/**
 * Places an order whose contents depend only on the vendors, the seed and the catalogue, so the
 * same input gives the same lines.
 */
function seedOrder(
  db: Database,
  tenant: Tenant,
  user: User,
  vendors: readonly Vendor[],
  seed: number,
  placedAt: number,
  scheduledFor?: string,
): Order {
  const lines = vendors.flatMap((vendor, v): CartLine[] => {
    // Leaves out products with a mandatory add-on, since the lines below are created without
    // add-ons.
    const menu = db.catalogue.products.filter(
      product => product.vendorId === vendor.id && product.add_on.every(set => !set.min_select),
    );
    // One to three lines, but no more than the menu has. An empty menu gives none, so the modulo
    // by its length below is not reached.
    const count = Math.min(menu.length, 1 + ((seed + v) % 3));
    return Array.from({length: count}, (_, i) => {
      // Seed 2 with a menu of 8 picks the products at index 2, 5 and 0, in quantities 1, 2 and 1.
      const product = menu[(seed * 5 + i * 3) % menu.length]!;
      return {
        id: i + 1,
        vendorId: vendor.id,
        productId: product.id,
        variantId: product.variant[0]!.id,
        addons: [],
        quantity: 1 + ((seed + i) % 2),
        scheduledAt: null,
      };
    });
  });
  const schedule = {
    ...unscheduled,
    ...(scheduledFor ? {schedule_type: 'schedule' as const, scheduled_date_time: scheduledFor} : {}),
  };
  // Exists only as input for calculateBill and is not stored.
  const cart: Cart = {
    id: 0,
    tenantCode: tenant.code,
    owner: '',
    mode: 'delivery',
    lines,
    promos: {},
    tables: {},
    schedule,
  };
  return placeOrder(
    db,
    {
      tenantCode: tenant.code,
      userId: user.id,
      placedAt,
      mode: cart.mode,
      rate: 1,
      bill: calculateBill(cart, {db, tenant, user: undefined, rate: 1, now: placedAt}),
      tip: 0,
      address: user.addresses[0],
      paymentOptionId: 1,
      schedule,
      isGift: false,
    },
    user.id * 1000 + seed,
  );
}
