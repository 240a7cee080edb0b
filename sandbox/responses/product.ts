/*
 * Builds the product objects for lists, the detail screen and a selected variant. They all start
 * from `commonFields`, which adds the vendor, the exchange rate, the wishlist and the cart state
 * to the stored product. Each exported builder then spreads that result and adds or overrides its
 * own keys, so the order of the spreads matters.
 */
import type {RequestContext} from '../engine/route';
import {productCartLines} from '../db/cart';
import {findVendor} from '../db/catalogue';
import type {Product, ProductVariant} from '../db/catalogue/types';
import {exchangeRate} from '../db/money';
import {isOpen} from '../db/availability';

/**
 * The user may be absent, in which case the product counts as not on a wishlist.
 */
type ProductContext = Pick<RequestContext, 'db' | 'headers' | 'user' | 'tenant' | 'device' | 'now'>;

/** Fields shared by list, detail and cart responses. Prices are not converted: the app applies `multiplier`. */
function commonFields(context: ProductContext, product: Product) {
  // The `!` relies on each product naming a vendor that exists, since its fields are read straight
  // away.
  const vendor = findVendor(context.db, product.vendorId)!;
  const rate = exchangeRate(context.headers);
  // The rate is repeated on each variant, on each add-on option and once for the product.
  // `options` is removed from the variants, and the copies leave the stored catalogue untouched.
  return {
    id: product.id,
    sku: product.sku,
    title: product.title,
    translation_title: product.title,
    translation: product.translation,
    translation_description: product.translation_description,
    vendor_id: vendor.id,
    vendor: {
      id: vendor.id,
      name: vendor.name,
      slug: vendor.slug,
      show_slot: vendor.takesPreorders ? 1 : 0,
      is_vendor_closed: isOpen(vendor, context.now) ? 0 : 1,
    },
    category: product.category,
    variant: product.variant.map(({options, ...variant}) => ({...variant, multiplier: rate})),
    variant_multiplier: rate,
    add_on: product.add_on.map(set => ({
      ...set,
      setoptions: set.setoptions.map(option => ({...option, multiplier: rate})),
    })),
    averageRating: product.averageRating,
    is_wishlist: product.is_wishlist,
    inwishlist:
      context.user && context.db.wishlists.get(context.user.id)?.includes(product.id)
        ? {product_id: product.id}
        : null,
    has_inventory: product.has_inventory,
    sell_when_out_of_stock: product.sell_when_out_of_stock,
    batch_count: product.batch_count,
    minimum_order_count: product.minimum_order_count,
    mode_of_service: product.mode_of_service,
    check_if_in_cart_app: productCartLines(context, product.id),
    tags: product.tags,
  };
}

/**
 * A list row carries at most the first picture. Its keys are `media` and `variantSet`, whereas the
 * detail uses `product_media` and `variant_set`, so the two shapes are not interchangeable.
 */
export const productRow = (context: ProductContext, product: Product) => ({
  ...commonFields(context, product),
  media: product.media.slice(0, 1),
  variantSet: product.variant_set,
});

/**
 * `variantDetail` spreads this result first and then replaces `id` and `sku` with those of the
 * variant.
 */
export const productDetail = (context: ProductContext, product: Product) => ({
  ...commonFields(context, product),
  product_media: product.media,
  variant_set: product.variant_set,
});

/** A variant has the shape of a product, because it replaces the product on the detail screen. */
export const variantDetail = (context: ProductContext, product: Product, variant: ProductVariant) => ({
  ...productDetail(context, product),
  id: variant.id,
  product_id: product.id,
  sku: variant.sku,
  price: variant.price,
  multiplier: exchangeRate(context.headers),
  quantity: variant.quantity,
});
