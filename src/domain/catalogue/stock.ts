import {isSet, type Flag, type Numeric} from '@/domain/flag';
import type {Product} from './product';

/** Services cannot run out. */
const SERVICE = 8;

export type Stock = {
  /** Pieces left. */
  left: number;
  typeId?: number;
  has_inventory?: Numeric | null;
  sell_when_out_of_stock?: Flag;
};

export const stockOf = (product: Product): Stock => ({
  left: Number(product.variant?.[0]?.quantity) || 0,
  typeId: product.category?.category_detail?.type_id,
  has_inventory: product.has_inventory,
  sell_when_out_of_stock: product.sell_when_out_of_stock,
});

export const canBeOrdered = (stock: Stock): boolean =>
  stock.left !== 0 ||
  stock.typeId === SERVICE ||
  Number(stock.has_inventory ?? 1) === 0 ||
  isSet(stock.sell_when_out_of_stock);

/** A product without a type is not marked, though it cannot be ordered either. */
export const isOutOfStock = (stock: Stock): boolean => Boolean(stock.typeId) && !canBeOrdered(stock);
