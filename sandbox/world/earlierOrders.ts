/*
 * Fills the world's books with a made-up past, once for each tenant, and adds fresh orders for a
 * shop to answer. Each order takes the same path: a throwaway cart is put together from the
 * catalogue, priced by `billOf` and entered by `placeOrder`. The order that comes back is the one
 * in the books, so rejections, ratings, returns and tips are written straight into it afterwards.
 * Goods and quantities follow from running numbers instead of chance, and the times count back
 * from the world's clock.
 */
import {byEmail, userBy} from './accounts';
import {billOf} from './bill';
import {unscheduled} from './cart';
import type {Vendor} from './catalogue';
import {placeOrder} from './orders';
import {ownedBy, ownerIn} from './owners';
import {announceOrder} from './pushes';
import type {Cart, CartLine, Order, Tenant, User, World} from './records';

const MINUTE = 60_000;
const DAY = 1440 * MINUTE;

/** What happened before the sandbox was started: written down when somebody first asks for a tenant's orders. */
export function seedOrders(world: World, tenant: Tenant): void {
  if (world.books.seeded.has(tenant.code)) return;
  // Marked before the first order is made, so that a call which comes back here meanwhile returns
  // at once.
  world.books.seeded.add(tenant.code);
  const now = world.now();
  const mia = userBy(world, tenant, byEmail('mia@example.com'))!;
  const lena = userBy(world, tenant, byEmail('lena@example.com'))!;
  const kitchens = world.catalogue.vendors.filter(
    vendor => vendor.kind === 'restaurant' || vendor.kind === 'bakery',
  );

  // 25 that are over: three pages. The third one came from two shops, which makes two rows with one id.
  for (let i = 0; i < 24; i++) {
    const shops = [kitchens[i % kitchens.length]!, ...(i === 2 ? [kitchens[3]!] : [])];
    const order = orderFrom(world, tenant, mia, shops, i, now - (i * 4 + 1) * DAY - i * 47 * MINUTE);
    const [part] = order.parts;
    // Order 4 would also fit the test for ratings below (4 % 3 is 1); the `else` keeps a rejected
    // order from being rated.
    if (i === 4) part!.rejected = {at: order.placedAt + 3 * MINUTE, reason: 'The oven is having a day off.'};
    else if (i % 3 === 1)
      part!.lines[0]!.rating = {
        id: order.id * 10 + 1,
        stars: 5 - (i % 2),
        review: 'Warm, quick and friendly. Thank you!',
        files: [],
      };
    if (i === 3) part!.lines[0]!.returned = {reason: 'Something was missing', at: order.placedAt + DAY};
    if (i === 1) order.tip = 250;
  }

  const tomorrow = new Date(now + DAY).toISOString().slice(0, 10);
  // Placed 50 minutes ago but wanted tomorrow, so it has been accepted and its later steps are
  // still ahead.
  orderFrom(world, tenant, mia, [kitchens[1]!], 40, now - 50 * MINUTE, `${tomorrow}T11:30:00.000Z`);

  // A year of work for the chart of a shop's owner, and one order that waits for his answer.
  const owned = ownedBy(world, ownerIn(world, tenant));
  for (let i = 0; i < 180; i++) {
    // The square crowds the orders towards today: the first is 0.2 days old, the last 0.2 + 179² /
    // 92, about 348 days.
    const daysAgo = 0.2 + i ** 2 / 92;
    orderFrom(world, tenant, lena, [owned[(i * 7) % owned.length]!], 50 + i, now - daysAgo * DAY);
  }
  newShopOrder(world, tenant);
}

/** An order that stays where it is until the shop answers. */
export function newShopOrder(world: World, tenant: Tenant): Order {
  const lena = userBy(world, tenant, byEmail('lena@example.com'))!;
  const number = world.books.orders.length;
  const shops = ownedBy(world, ownerIn(world, tenant));
  const order = orderFrom(world, tenant, lena, [shops[number % shops.length]!], 500 + number, world.now());
  // Only the first step has a time that comes, so the clock cannot carry the order further;
  // `moveOn` has to start each later step.
  for (const part of order.parts) part.steps = [order.placedAt, Infinity, Infinity, Infinity, Infinity];
  announceOrder(world, tenant, order);
  return order;
}

function orderFrom(
  world: World,
  tenant: Tenant,
  user: User,
  shops: readonly Vendor[],
  number: number,
  placedAt: number,
  scheduledFor?: string,
): Order {
  const lines = shops.flatMap((vendor, v): CartLine[] => {
    // The lines below are made without extras, so products with a set that demands a choice are
    // left out.
    const menu = world.catalogue.products.filter(
      product => product.vendorId === vendor.id && product.add_on.every(set => !set.min_select),
    );
    const count = Math.min(menu.length, 1 + ((number + v) % 3));
    return Array.from({length: count}, (_, i) => {
      // With a menu of 10, number 5 takes the products at 5, 8 and 1 (25, 28 and 31 % 10).
      const product = menu[(number * 5 + i * 3) % menu.length]!;
      return {
        id: i + 1,
        vendorId: vendor.id,
        productId: product.id,
        variantId: product.variant[0]!.id,
        extras: [],
        quantity: 1 + ((number + i) % 2),
        at: null,
      };
    });
  });
  const schedule = {
    ...unscheduled,
    ...(scheduledFor ? {schedule_type: 'schedule' as const, scheduled_date_time: scheduledFor} : {}),
  };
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
  // The id joins user and number: user 2 and number 40 give 2040. A number must therefore be new
  // for its user. Passing an id also leaves the counter `nextId` alone.
  return placeOrder(
    world,
    {
      tenantCode: tenant.code,
      userId: user.id,
      placedAt,
      mode: cart.mode,
      rate: 1,
      bill: billOf(cart, {world, tenant, user: undefined, rate: 1, now: placedAt}),
      tip: 0,
      address: user.addresses[0],
      paymentOptionId: 1,
      schedule,
      isGift: false,
    },
    user.id * 1000 + number,
  );
}
