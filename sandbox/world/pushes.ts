/*
 * Builds push messages in the form the app receives and appends them to the world's list.
 * `announceOrder` decides whether a shop owner hears of an order, then hands over to `sendPush`.
 */
import {ownedBy, ownerIn} from './owners';
import type {Order, Push, Tenant, World} from './records';

export function sendPush(world: World, to: string | null, title: string, body: string, order?: Order): Push {
  // Numbers follow the length of the list, so they stay unique only while nothing is removed from
  // it.
  const number = world.pushes.length + 1;
  // The sound is what tells a shop's new order from all other messages.
  const look = order
    ? {sound: 'notification.wav', android: {sound: 'notification', channelId: 'sound-channel-id'}}
    : {sound: 'default', android: {sound: 'default', channelId: 'default-channel-id'}};
  // Values here must be strings, hence the order goes in as JSON text.
  const data = {
    title,
    body,
    type: title,
    message: body,
    ...(order ? {data: JSON.stringify(orderRecord(order))} : {}),
  };
  const push = {
    number,
    to,
    message: {messageId: `sandbox-${number}`, notification: {title, body, ...look}, data},
  };
  world.pushes.push(push);
  return push;
}

const orderRecord = (order: Order) => ({
  id: order.id,
  order_number: order.number,
  vendors: order.parts.map(part => ({vendor_id: part.group.vendor.id, vendor: {auto_accept_order: 0}})),
});

/** Tells the owner of a shop that somebody has ordered there. */
export function announceOrder(world: World, tenant: Tenant, order: Order): void {
  const owner = ownerIn(world, tenant);
  // The token check matters: a push addressed to null goes to every device. `includes` compares by
  // identity, so the order must hold the same vendor objects that `ownedBy` returns.
  if (owner.pushToken && order.parts.some(part => ownedBy(world, owner).includes(part.group.vendor))) {
    sendPush(
      world,
      owner.pushToken,
      'New order',
      `#${order.number}: ${order.parts[0]!.group.vendor.name}`,
      order,
    );
  }
}
