import type {Order} from './orders';
import {ownedBy, ownerIn} from './owners';
import type {Tenant, World} from './world';

/** A message as the messaging service hands it to the app. */
export type PushMessage = {
  messageId: string;
  notification: {title: string; body: string; sound: string; android: {sound: string; channelId: string}};
  data: Record<string, string>;
};

/** `to` is the receiver's push token; without one every device gets the message. */
export type Push = {number: number; to: string | null; message: PushMessage};

export function sendPush(world: World, to: string | null, title: string, body: string, order?: Order): Push {
  const number = world.pushes.length + 1;
  // The sound is what tells a shop's new order from all other messages.
  const look = order
    ? {sound: 'notification.wav', android: {sound: 'notification', channelId: 'sound-channel-id'}}
    : {sound: 'default', android: {sound: 'default', channelId: 'default-channel-id'}};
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
