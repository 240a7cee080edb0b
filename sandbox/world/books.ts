import type {Cart} from './cart';
import type {Purse} from './purse';

/** What is written down about money and goods. */
export type Books = {
  carts: Cart[];
  /** By the user's id. */
  purses: Map<number, Purse>;
  nextId: number;
};

export const createBooks = (): Books => ({carts: [], purses: new Map(), nextId: 5001});
