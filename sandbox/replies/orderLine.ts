/*
 * Holds what order and dispatcher replies share: converting amounts, adding up goods and shaping a
 * line with its rating. An amount is divided by the rate at which the order was paid and
 * multiplied by the present one, so 1080 paid at 1.08 shows as 1000 at rate 1. The converter is
 * made once for an order and then applied to each amount.
 */
import type {Call} from '../engine/route';
import {variantChoice} from '../world/catalogue';
import {amount, rateOf} from '../world/money';
import type {Order, OrderLine, OrderPart} from '../world/records';

export type Asked = Pick<Call, 'world' | 'headers' | 'now'>;

/** An order keeps the currency in which it was paid; the app puts the present one's symbol before it. */
export const money =
  ({headers}: Asked, order: Order) =>
  (cents: number) =>
    amount((cents * rateOf(headers)) / order.rate);

/**
 * Goods alone, before fees and discounts; a part without items gives 0.
 */
export const goods = (part: OrderPart) => part.group.items.reduce((total, item) => total + item.total, 0);

export function orderLine(call: Asked, order: Order, part: OrderPart, line: OrderLine) {
  const {product, variant, extras, total} = line.item;
  const picture = product.media[0]?.image.path ?? null;
  return {
    id: line.id,
    order_id: order.id,
    product_id: product.id,
    vendor_id: part.group.vendor.id,
    translation: {title: product.title},
    product_name: product.title,
    image_path: picture,
    image: picture,
    price: money(call, order)(total),
    quantity: line.item.line.quantity,
    variant_options: variantChoice(product, variant),
    product_addons: extras.map(({set, option}) => ({addon_title: set.title, option_title: option.title})),
    product_rating: ratingReply(order, line),
    product_return: line.returned && {status: 'Return requested'},
    user_product_order_form: order.ride?.answers ?? '[]',
  };
}

/**
 * An unrated line returns its empty rating as it is, so callers must expect no object.
 */
export function ratingReply(order: Order, line: OrderLine) {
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
