/*
 * Sets up the state that the sandbox starts with: one tenant list shared with the accounts, a
 * catalogue, and empty books, uploads, pushes and wishlists, all timed by the caller's clock.
 */
import {createAccounts} from './accounts';
import {createCatalogue} from './catalogue';
import {tenants} from './tenants';
import type {World} from './records';

export function createWorld(now: () => number): World {
  const all = tenants();
  return {
    now,
    tenants: all,
    catalogue: createCatalogue(),
    accounts: createAccounts(all),
    books: {carts: [], orders: [], seeded: new Set(), payments: [], purses: new Map(), nextId: 500_001},
    uploads: new Map(),
    pushes: [],
    wishlists: new Map(),
  };
}
