import {isSet, type Flag, type Numeric} from '@/domain/flag';
import type {Product} from './product';

/** The category type of services, which are never out of stock. */
const SERVICE_TYPE_ID = 8;

export const isService = ({category}: Product) =>
  Number(category?.category_detail?.type_id) === SERVICE_TYPE_ID;

type Stock = {
  remaining: number;
  typeId?: number;
  has_inventory?: Numeric | null;
  sell_when_out_of_stock?: Flag;
};

export const stockOf = (product: Product): Stock => ({
  remaining: Math.max(0, Number(product.variant?.[0]?.quantity) || 0), // negative if more was sold than there was
  typeId: product.category?.category_detail?.type_id,
  has_inventory: product.has_inventory,
  sell_when_out_of_stock: product.sell_when_out_of_stock,
});

export const canBeOrdered = (stock: Stock): boolean =>
  stock.remaining !== 0 ||
  Number(stock.typeId) === SERVICE_TYPE_ID ||
  Number(stock.has_inventory ?? 1) === 0 ||
  isSet(stock.sell_when_out_of_stock);

/** The most units that one order may hold, or 0 if the stock sets no limit. */
export const stockLimit = (stock: Stock): number =>
  canBeOrdered({...stock, remaining: 0}) ? 0 : stock.remaining;

/** A product without a category type gets no out-of-stock label, even if it cannot be ordered. */
export const isOutOfStock = (stock: Stock): boolean => Boolean(stock.typeId) && !canBeOrdered(stock);
