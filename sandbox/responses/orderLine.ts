/*
 * Converts order lines into the product entries that the list, detail and tracking responses
 * share, and provides their money helpers. `amountFormatter` is called with the context and the
 * order first and returns a function for single amounts. With an order rate of 2 and a requested
 * rate of 1, an amount of 1000 becomes 500 before it is formatted.
 */
import type {RequestContext} from '../engine/route';
import {variantOptions} from '../db/catalogue';
import {amount, exchangeRate} from '../db/money';
import type {Order, OrderLine, OrderPart} from '../db/types';

/**
 * Only the part of the request that these builders need, so they can be called without a user or a
 * body.
 */
export type OrderContext = Pick<RequestContext, 'db' | 'headers' | 'now'>;

/**
 * Returns a formatter that converts an order's amounts from the currency it was paid in to the requested one,
 * because the app always shows the current currency's symbol.
 */
export const amountFormatter =
  ({headers}: OrderContext, order: Order) =>
  (cents: number) =>
    amount((cents * exchangeRate(headers)) / order.rate);

/**
 * Sums in the order's own currency, before any conversion. A part without items gives 0.
 */
export const itemTotal = (part: OrderPart) => part.group.items.reduce((total, item) => total + item.total, 0);

export function orderLine(context: OrderContext, order: Order, part: OrderPart, line: OrderLine) {
  const {product, variant, addons, total} = line.item;
  const image = product.media[0]?.image.path ?? null;
  // `price` is the item's `total`, the same field that `itemTotal` adds up. The first picture
  // appears under two keys, null if there is none.
  return {
    id: line.id,
    order_id: order.id,
    product_id: product.id,
    vendor_id: part.group.vendor.id,
    translation: {title: product.title},
    product_name: product.title,
    image_path: image,
    image,
    price: amountFormatter(context, order)(total),
    quantity: line.item.line.quantity,
    variant_options: variantOptions(product, variant),
    product_addons: addons.map(({set, option}) => ({addon_title: set.title, option_title: option.title})),
    product_rating: ratingResponse(order, line),
    product_return: line.returned && {status: 'Return requested'},
    user_product_order_form: order.ride?.answers ?? '[]',
  };
}

/**
 * A line without a rating returns its empty `rating` value unchanged instead of an object.
 */
export function ratingResponse(order: Order, line: OrderLine) {
  const {rating} = line;
  return (
    rating && {
      id: rating.id,
      order_vendor_product_id: line.id,
      order_id: order.id,
      product_id: line.item.product.id,
      dispatchId: order.id,
      rating: rating.stars,
      review: rating.review,
      review_files: rating.files,
    }
  );
}
