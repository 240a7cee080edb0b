/*
 * Checks a requested cart change without storing anything. Requests that contradict the catalogue
 * throw `InvalidRequestError`, which the sandbox answers with a 422. Choices a shopper can make by
 * mistake return a failure envelope instead, and undefined means the check passed. Run
 * `parseAddons` before `validateAddons`, because the latter counts only the product's own options
 * and would not notice a foreign one.
 */
import {InvalidRequestError} from '../engine/invalidRequest';
import {failure, type RequestContext, type Envelope} from '../engine/route';
import {findAddonOption, findProduct, findVendor, type Product, type ProductVariant} from './catalogue';
import type {Cart, CartLine} from './types';

/** Looks up a product and its variant. Throws if the SKU and the variant id don't belong together. */
export function requireVariant(
  {db}: RequestContext,
  sku: string,
  variantId: number,
): {product: Product; variant: ProductVariant} {
  // A variant id contains its product's id: variant 1234 belongs to product 12. This leaves room
  // for 100 variants per product.
  const product = findProduct(db, Math.floor(variantId / 100));
  const variant = product?.variant.find(each => each.id === variantId);
  if (!product || !variant) throw new InvalidRequestError(`there is no variant ${variantId}`);
  // Either SKU will do, the variant's own or the one of its product.
  if (sku !== variant.sku && sku !== product.sku)
    throw new InvalidRequestError(`the variant ${variantId} is not sold as ${sku}`);
  return {product, variant};
}

export function parseAddons(
  {db}: RequestContext,
  product: Product,
  sets: number[],
  options: number[],
): number[] {
  // The two lists are read in parallel, with `sets[i]` naming the set of `options[i]`, so a
  // difference in length would leave an entry without its partner.
  if (sets.length !== options.length)
    throw new InvalidRequestError('addon_ids and addon_options differ in length');
  options.forEach((option, i) => {
    const found = findAddonOption(db, option);
    // Two things must hold: the option belongs to the set named beside it, and this product offers
    // that set. An unknown option fails the first test.
    if (found?.set.addon_id !== sets[i] || !product.add_on.some(set => set.addon_id === sets[i]))
      throw new InvalidRequestError(`${product.sku} has no extra ${option}`);
  });
  // Sorting gives the same choice the same list, whatever order it was made in. The comparator is
  // needed because the default sort compares as text and puts 10 before 9. The copy leaves the
  // caller's array alone.
  return [...options].sort((a, b) => a - b);
}

export function validateAddons(product: Product, addons: number[]): Envelope | undefined {
  // Goes through the product's sets rather than the chosen options, so a required set from which
  // nothing was picked is caught too: a count of 0 is below a minimum of 1.
  for (const set of product.add_on) {
    const count = set.setoptions.filter(option => addons.includes(option.id)).length;
    if (count < set.min_select)
      return failure(`Please choose at least ${set.min_select} from “${set.title}”.`);
    if (count > set.max_select)
      return failure(`Please choose at most ${set.max_select} from “${set.title}”.`);
  }
  return undefined;
}

export const countQuantity = (cart: Cart, predicate: (line: CartLine) => boolean) =>
  cart.lines.filter(predicate).reduce((sum, line) => sum + line.quantity, 0);

export function validateStock(
  cart: Cart,
  product: Product,
  variant: ProductVariant,
  addedQuantity: number,
): Envelope | undefined {
  // Stock limits nothing if the product is not tracked or may be sold beyond its stock.
  if (!product.has_inventory || product.sell_when_out_of_stock) return undefined;
  // Counts all lines of the variant together, even if their extras differ. With 5 in stock and 3
  // in the cart, adding 2 passes and adding 3 fails. `addedQuantity` is the increase, not the new
  // total.
  if (countQuantity(cart, line => line.variantId === variant.id) + addedQuantity <= variant.quantity)
    return undefined;
  return failure(variant.quantity ? `Only ${variant.quantity} of these are left.` : 'This is sold out.');
}

/** Returns an error response if the product would mix a `singleVendorOnly` vendor with another vendor. */
export function validateSingleVendor(
  {db}: RequestContext,
  cart: Cart,
  product: Product,
): Envelope | undefined {
  // Holds one vendor per line, so a vendor can repeat; that does no harm, as only emptiness, the
  // flags and the first name are used.
  const others = cart.lines
    .map(line => findVendor(db, line.vendorId)!)
    .filter(vendor => vendor.id !== product.vendorId);
  // The restriction works both ways: it applies if the new product's vendor insists on being
  // alone, or if one already in the cart does. An empty cart, or one with only this vendor,
  // passes.
  if (
    !others.length ||
    ![findVendor(db, product.vendorId)!, ...others].some(vendor => vendor.singleVendorOnly)
  )
    return undefined;
  return failure({
    alert: 1,
    error: `Your cart holds things from ${others[0]!.name}, which can't be ordered together with this. Empty the cart first?`,
  });
}
