/*
 * Builds a new in-memory database with tenants, catalogue and accounts filled in and sales empty.
 * Accounts are created from the same tenant list that the database stores.
 */
import {createAccounts} from './accounts';
import {createCatalogue} from './catalogue';
import {tenants} from './tenants';
import type {Database} from './types';

export function createDatabase(now: () => number): Database {
  const all = tenants();
  return {
    now,
    tenants: all,
    catalogue: createCatalogue(),
    accounts: createAccounts(all),
    sales: {carts: [], orders: [], seeded: new Set(), payments: [], wallets: new Map(), nextId: 500_001},
    uploads: new Map(),
    applications: [],
    pushes: [],
    wishlists: new Map(),
  };
}
