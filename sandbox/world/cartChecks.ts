/*
 * Checks what is about to go into a cart, against the catalogue and against what the cart holds.
 * Ids that don't belong together throw a Complaint, while things a customer can put right come
 * back as a refused envelope. For those checks undefined means that nothing stands in the way.
 */
import {Complaint} from '../engine/complaint';
import {refused, type Call, type Envelope} from '../engine/route';
import {addonOption, productOf, vendorOf, type Product, type ProductVariant} from './catalogue';
import type {Cart, CartLine} from './records';

/** The app names article and variant; they must belong together. */
export function sold(
  {world}: Call,
  sku: string,
  variantId: number,
): {product: Product; variant: ProductVariant} {
  // The product's id is the variant's without its last two digits: variant 1000102 belongs to
  // product 10001 and is the one numbered 02.
  const product = productOf(world, Math.floor(variantId / 100));
  const variant = product?.variant.find(each => each.id === variantId);
  if (!product || !variant) throw new Complaint(`there is no variant ${variantId}`);
  // Either sku will do, the variant's own or the one of the article.
  if (sku !== variant.sku && sku !== product.sku)
    throw new Complaint(`the variant ${variantId} is not sold as ${sku}`);
  return {product, variant};
}

export function extrasOf({world}: Call, product: Product, sets: number[], options: number[]): number[] {
  // The two lists are read in pairs: sets[i] is the set from which options[i] comes. The set must
  // be the option's own and also be offered with this product.
  if (sets.length !== options.length) throw new Complaint('addon_ids and addon_options differ in length');
  options.forEach((option, i) => {
    const found = addonOption(world, option);
    if (found?.set.addon_id !== sets[i] || !product.add_on.some(set => set.addon_id === sets[i]))
      throw new Complaint(`${product.sku} has no extra ${option}`);
  });
  // The order of choosing is lost on purpose of comparison: 20102 before 20101 gives the same list
  // as the reverse. The comparer is needed because a plain sort goes by text.
  return [...options].sort((a, b) => a - b);
}

export function lackOfExtras(product: Product, extras: number[]): Envelope | undefined {
  for (const set of product.add_on) {
    // Counts the set's options that were chosen, so an id given twice counts once. A set with
    // min_select 0 may be left out.
    const count = set.setoptions.filter(option => extras.includes(option.id)).length;
    if (count < set.min_select)
      return refused(`Please choose at least ${set.min_select} from “${set.title}”.`);
    if (count > set.max_select)
      return refused(`Please choose at most ${set.max_select} from “${set.title}”.`);
  }
  return undefined;
}

export const quantityOf = (cart: Cart, fits: (line: CartLine) => boolean) =>
  cart.lines.filter(fits).reduce((sum, line) => sum + line.quantity, 0);

export function lackOfStock(
  cart: Cart,
  product: Product,
  variant: ProductVariant,
  more: number,
): Envelope | undefined {
  if (!product.has_inventory || product.sell_when_out_of_stock) return undefined;
  // Lines with the same variant but other extras draw on the same stock. With 5 in stock and lines
  // of 2 and 1, 2 more are accepted and 3 are refused.
  if (quantityOf(cart, line => line.variantId === variant.id) + more <= variant.quantity) return undefined;
  return refused(variant.quantity ? `Only ${variant.quantity} of these are left.` : 'This is sold out.');
}

/** A shop that sells alone shares its cart with no other. */
export function conflict({world}: Call, cart: Cart, product: Product): Envelope | undefined {
  const others = cart.lines
    .map(line => vendorOf(world, line.vendorId)!)
    .filter(vendor => vendor.id !== product.vendorId);
  // It is enough that one side sells alone, the new article's shop or one already in the cart.
  // Lines of the article's own shop never conflict.
  if (!others.length || ![vendorOf(world, product.vendorId)!, ...others].some(vendor => vendor.sellsAlone))
    return undefined;
  return refused({
    alert: 1,
    error: `Your cart holds things from ${others[0]!.name}, which can't be ordered together with this. Empty the cart first?`,
  });
}
