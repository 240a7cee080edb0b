/*
 * Looks up orders in the world's books, and has the tenant's earlier orders written first, so that
 * even the first question finds them.
 */
import {seedOrders} from './earlierOrders';
import type {Order, OrderPart, Tenant, User, World} from './records';

/** Newest first. */
export function ordersOf(world: World, tenant: Tenant, user: User): Order[] {
  seedOrders(world, tenant);
  // `filter` makes a new list, so sorting leaves the order of the books as it was.
  return world.books.orders.filter(order => order.userId === user.id).sort((a, b) => b.placedAt - a.placedAt);
}

/** Orders that came to a shop, newest first. */
export function ordersAt(
  world: World,
  tenant: Tenant,
  vendorIds: readonly number[],
): {order: Order; part: OrderPart}[] {
  seedOrders(world, tenant);
  return world.books.orders
    .filter(order => order.tenantCode === tenant.code)
    .flatMap(order => order.parts.map(part => ({order, part})))
    .filter(({part}) => vendorIds.includes(part.group.vendor.id))
    .sort((a, b) => b.order.placedAt - a.order.placedAt);
}

/**
 * Takes the first match in the order of entry, and undefined if there is none; `fits` sees this
 * tenant's orders only.
 */
export function orderBy(world: World, tenant: Tenant, fits: (order: Order) => boolean): Order | undefined {
  seedOrders(world, tenant);
  return world.books.orders.find(order => order.tenantCode === tenant.code && fits(order));
}
