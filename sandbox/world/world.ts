import {createAccounts, type Accounts} from './accounts';
import {createBooks, type Books} from './books';
import {createCatalogue, type Catalogue} from './catalogue';
import type {Push} from './pushes';
import {tenants, type Tenant} from './tenants';
import type {Uploads} from './uploads';
import type {Wishlists} from './wishlists';

export type {Tenant} from './tenants';
export type {User} from './accounts';

/** Everything the sandbox knows. Plain records, changed in place by the routes. */
export type World = {
  now(): number;
  tenants: readonly Tenant[];
  /** What is sold: the same for every tenant. */
  catalogue: Catalogue;
  /** Who buys: users, codes sent to them, addresses. */
  accounts: Accounts;
  /** Carts, promo codes, orders and payments. */
  books: Books;
  uploads: Uploads;
  pushes: Push[];
  wishlists: Wishlists;
};

export function createWorld(now: () => number): World {
  const all = tenants();
  return {
    now,
    tenants: all,
    catalogue: createCatalogue(),
    accounts: createAccounts(all),
    books: createBooks(),
    uploads: new Map(),
    pushes: [],
    wishlists: new Map(),
  };
}
