/*
 * Keeps carts in `db.sales.carts` and finds them by tenant and owner, where the owner is a string
 * naming a user or a device. Lines store only ids; `resolveLine` fetches the catalogue entries
 * when a price or name is needed. Carts are changed in place, so the object that `findCart`
 * returns is the stored one. On a transfer, the guest's cart takes the place of the account's.
 */
import type {RequestContext} from '../engine/route';
import {findAddonOption, findProduct, findVendor} from './catalogue';
import type {Cart, CartLine, ResolvedLine, Schedule, Tenant, User, Database} from './types';

/**
 * A shared template: spread it into each cart, because editing it directly would change the
 * starting schedule of every later cart.
 */
export const unscheduled: Schedule = {
  schedule_type: null,
  scheduled_date_time: null,
  schedule_pickup: null,
  schedule_dropoff: null,
  comment_for_pickup_driver: '',
  comment_for_dropoff_driver: '',
  comment_for_vendor: '',
};

type CartContext = Pick<RequestContext, 'db' | 'tenant' | 'user' | 'device'>;

/**
 * The user takes precedence, so a signed-in user has the same cart on every device. The prefix
 * keeps user 7 apart from a device called 7.
 */
const ownerOf = ({user, device}: CartContext) => (user ? `user ${user.id}` : device && `device ${device}`);

/** Returns the cart of the signed-in user or, for a guest, of the device. */
export function findCart(context: CartContext): Cart | undefined {
  const owner = ownerOf(context);
  return context.db.sales.carts.find(cart => cart.tenantCode === context.tenant.code && cart.owner === owner);
}

/**
 * Reading through `findCart` stores nothing; a cart is created only when a caller asks for one
 * here.
 */
export function getOrCreateCart(context: CartContext): Cart {
  const existing = findCart(context);
  if (existing) return existing;
  const {db, tenant} = context;
  const cart: Cart = {
    id: db.sales.nextId++,
    tenantCode: tenant.code,
    owner: ownerOf(context),
    mode: 'delivery',
    lines: [],
    promos: {},
    tables: {},
    schedule: {...unscheduled},
  };
  db.sales.carts.push(cart);
  return cart;
}

/**
 * Id, owner and mode survive, so the same cart object can be filled again.
 */
export function emptyCart(cart: Cart): void {
  Object.assign(cart, {lines: [], promos: {}, tables: {}, schedule: {...unscheduled}});
}

/** Moves a non-empty guest cart to the user's account, replacing the account's previous cart. Its id changes. */
export function transferGuestCart(db: Database, tenant: Tenant, device: string, user: User): void {
  // The user has to be left out here, otherwise the lookup would return the account's cart.
  const guestCart = findCart({db, tenant, user: undefined, device});
  // With no guest cart, or an empty one, the account's cart stays as it was.
  if (!guestCart?.lines.length) return;
  // This lookup must precede the change of owner, after which the guest cart itself would match
  // the user. If there is no previous cart, the filter removes nothing.
  const previousCart = findCart({db, tenant, user, device});
  db.sales.carts = db.sales.carts.filter(cart => cart !== previousCart);
  // With the new owner, the device no longer has a guest cart, so a later guest on it starts with
  // a fresh one.
  Object.assign(guestCart, {id: db.sales.nextId++, owner: `user ${user.id}`});
}

/**
 * Expects every id in the line to exist in the catalogue, as the assertions state. Extras come
 * back in the order of `line.addons`.
 */
export function resolveLine(db: Database, line: CartLine): ResolvedLine {
  const product = findProduct(db, line.productId)!;
  return {
    line,
    vendor: findVendor(db, line.vendorId)!,
    product,
    variant: product.variant.find(variant => variant.id === line.variantId)!,
    addons: line.addons.map(id => findAddonOption(db, id)!),
  };
}

/** Returns the cart lines of a product, in the shape that product responses embed. */
export function productCartLines(
  context: CartContext,
  productId: number,
): {id: number; cart_id: number; quantity: number; product_variant_id: number}[] {
  // A product can occupy several lines, for example with different variants, and each gives its
  // own entry.
  const cart = findCart(context);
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
