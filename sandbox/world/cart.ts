/*
 * Keeps one cart per tenant and owner in world.books.carts, the owner being a text made from the
 * user or else the device. A cart is looked up by that text, opened when there is none, and can be
 * handed from a device to a user. Its lines hold only ids and quantities; the catalogue supplies
 * the records when they are needed.
 */
import type {Call} from '../engine/route';
import {addonOption, productOf, vendorOf} from './catalogue';
import type {Cart, CartLine, Chosen, Schedule, Tenant, User, World} from './records';

export const unscheduled: Schedule = {
  schedule_type: null,
  scheduled_date_time: null,
  schedule_pickup: null,
  schedule_dropoff: null,
  comment_for_pickup_driver: '',
  comment_for_dropoff_driver: '',
  comment_for_vendor: '',
};

type Asking = Pick<Call, 'world' | 'tenant' | 'user' | 'device'>;

/**
 * A user wins over a device: user 7 on device abc owns "user 7", and the cart of "device abc"
 * stays out of sight until it is adopted.
 */
const ownerOf = ({user, device}: Asking) => (user ? `user ${user.id}` : device && `device ${device}`);

/** The cart of whoever calls; without a user and a device there is none. */
export function cartOf(call: Asking): Cart | undefined {
  const owner = ownerOf(call);
  return call.world.books.carts.find(cart => cart.tenantCode === call.tenant.code && cart.owner === owner);
}

export function openCart(call: Asking): Cart {
  const known = cartOf(call);
  if (known) return known;
  const {world, tenant} = call;
  const cart: Cart = {
    id: world.books.nextId++,
    tenantCode: tenant.code,
    owner: ownerOf(call),
    mode: 'delivery',
    lines: [],
    promos: {},
    tables: {},
    schedule: {...unscheduled},
  };
  world.books.carts.push(cart);
  return cart;
}

export function emptyCart(cart: Cart): void {
  // Id, owner and mode stay. The lines and tables are replaced, not cleared, so an order that
  // still holds the old ones keeps its contents.
  Object.assign(cart, {lines: [], promos: {}, tables: {}, schedule: {...unscheduled}});
}

/** What a guest has chosen comes along into the account; it takes the place of what lay there. */
export function adoptCart(world: World, tenant: Tenant, device: string, user: User): void {
  const brought = cartOf({world, tenant, user: undefined, device});
  // An empty guest cart changes nothing, so the account keeps its own.
  if (!brought?.lines.length) return;
  const left = cartOf({world, tenant, user, device});
  // This lookup and removal come before the new owner is written; otherwise two carts would bear
  // the same owner and cartOf would return whichever stands first.
  world.books.carts = world.books.carts.filter(cart => cart !== left);
  brought.owner = `user ${user.id}`;
}

export function chosen(world: World, line: CartLine): Chosen {
  const product = productOf(world, line.productId)!;
  return {
    line,
    vendor: vendorOf(world, line.vendorId)!,
    product,
    variant: product.variant.find(variant => variant.id === line.variantId)!,
    extras: line.extras.map(id => addonOption(world, id)!),
  };
}

/** Lines of one article, as menus want them beside it. */
export function linesOf(
  call: Asking,
  productId: number,
): {id: number; cart_id: number; quantity: number; product_variant_id: number}[] {
  const cart = cartOf(call);
  if (!cart) return [];
  return cart.lines
    .filter(line => line.productId === productId)
    .map(line => ({
      id: line.id,
      cart_id: cart.id,
      quantity: line.quantity,
      product_variant_id: line.variantId,
    }));
}
