import type {Cart} from './cart';
import type {Order} from './orders';
import type {Payment} from './payments';
import type {Purse} from './purse';

/** What is written down about money and goods. */
export type Books = {
  carts: Cart[];
  orders: Order[];
  /** Codes of the tenants whose earlier orders are written down already. */
  seeded: Set<string>;
  payments: Payment[];
  /** By the user's id. */
  purses: Map<number, Purse>;
  nextId: number;
};

export const createBooks = (): Books => ({
  carts: [],
  orders: [],
  seeded: new Set(),
  payments: [],
  purses: new Map(),
  nextId: 500_001,
});
