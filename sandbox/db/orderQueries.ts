/*
 * Looks up orders in the one array that all tenants share. Each lookup first calls seedOrders,
 * which creates the tenant's history on the first query and returns at once after that.
 */
import {seedOrders} from './seedOrders';
import type {Order, OrderPart, Tenant, User, Database} from './types';

/** Returns a user's orders, newest first. */
export function userOrders(db: Database, tenant: Tenant, user: User): Order[] {
  seedOrders(db, tenant);
  // filter returns a new array, so the in-place sort leaves the stored orders as they were.
  return db.sales.orders.filter(order => order.userId === user.id).sort((a, b) => b.placedAt - a.placedAt);
}

/** Returns the orders placed with the given vendors, newest first. */
export function vendorOrders(
  db: Database,
  tenant: Tenant,
  vendorIds: readonly number[],
): {order: Order; part: OrderPart}[] {
  seedOrders(db, tenant);
  // An order with two matching vendors gives two rows. Equal times fall back to the higher id.
  return db.sales.orders
    .filter(order => order.tenantCode === tenant.code)
    .flatMap(order => order.parts.map(part => ({order, part})))
    .filter(({part}) => vendorIds.includes(part.group.vendor.id))
    .sort((a, b) => b.order.placedAt - a.order.placedAt || b.order.id - a.order.id);
}

export function findOrder(
  db: Database,
  tenant: Tenant,
  predicate: (order: Order) => boolean,
): Order | undefined {
  seedOrders(db, tenant);
  return db.sales.orders.find(order => order.tenantCode === tenant.code && predicate(order));
}
