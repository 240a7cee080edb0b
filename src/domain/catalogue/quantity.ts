import type {Product} from './product';

type Batches = Pick<Product, 'batch_count' | 'minimum_order_count'>;

/** The quantity first offered, and the least that is sold. */
export const leastQuantity = ({minimum_order_count}: Batches): number => Number(minimum_order_count) || 1;

export const batchOf = ({batch_count}: Batches): number => Number(batch_count) || 1;

export const lessOf = (quantity: number, product: Batches): number =>
  quantity <= leastQuantity(product) ? quantity : quantity - batchOf(product);

/** Nothing when the stock does not reach for another batch. A stock of 0 sets no limit: what is sold then is not counted. */
export function moreOf(quantity: number, product: Batches, left: number): number | undefined {
  const next = quantity + batchOf(product);
  return left > 0 && quantity <= left && next > left ? undefined : next;
}
