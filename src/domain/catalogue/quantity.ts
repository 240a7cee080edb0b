import type {Product} from './product';

type QuantityRules = Pick<Product, 'batch_count' | 'minimum_order_count'>;

/** Returns the minimum order quantity, which is also the initial quantity. */
export const minQuantity = ({minimum_order_count}: QuantityRules): number => Number(minimum_order_count) || 1;

export const batchSize = ({batch_count}: QuantityRules): number => Number(batch_count) || 1;

export const decreaseQuantity = (quantity: number, product: QuantityRules): number =>
  quantity <= minQuantity(product) ? quantity : quantity - batchSize(product);

/**
 * Adds one batch, or returns undefined if that exceeds the stock. A stock of 0 sets no limit, because such a product is
 * only orderable when its stock isn't enforced.
 */
export function increaseQuantity(
  quantity: number,
  product: QuantityRules,
  stock: number,
): number | undefined {
  const next = quantity + batchSize(product);
  return stock > 0 && next > stock ? undefined : next;
}
