import type {Call} from '../engine/route';
import {linesOf} from '../world/cart';
import {vendorOf} from '../world/catalogue';
import type {Product, ProductVariant} from '../world/catalogue/records';
import {rateOf} from '../world/money';
import {isOpen} from '../world/service';

type Asked = Pick<Call, 'world' | 'headers' | 'user' | 'tenant' | 'device' | 'now'>;

/** What lists, details and carts show alike. Prices stay as written; the multiplier turns them into the currency asked for. */
function common(call: Asked, product: Product) {
  const vendor = vendorOf(call.world, product.vendorId)!;
  const rate = rateOf(call.headers);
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
      is_vendor_closed: isOpen(vendor, call.now) ? 0 : 1,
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
      call.user && call.world.wishlists.get(call.user.id)?.includes(product.id)
        ? {product_id: product.id}
        : null,
    has_inventory: product.has_inventory,
    sell_when_out_of_stock: product.sell_when_out_of_stock,
    batch_count: product.batch_count,
    minimum_order_count: product.minimum_order_count,
    mode_of_service: product.mode_of_service,
    check_if_in_cart_app: linesOf(call, product.id),
    tags: product.tags,
  };
}

/** A product as a row of a list. */
export const productRow = (call: Asked, product: Product) => ({
  ...common(call, product),
  media: product.media.slice(0, 1),
  variantSet: product.variant_set,
});

/** A product by itself, with all of its pictures. */
export const productDetail = (call: Asked, product: Product) => ({
  ...common(call, product),
  product_media: product.media,
  variant_set: product.variant_set,
});

/** A variant, in the product's shape: it takes the product's place on the screen. */
export const variantDetail = (call: Asked, product: Product, variant: ProductVariant) => ({
  ...productDetail(call, product),
  id: variant.id,
  product_id: product.id,
  sku: variant.sku,
  price: variant.price,
  multiplier: rateOf(call.headers),
  quantity: variant.quantity,
});
