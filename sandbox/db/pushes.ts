/*
 * Records push notifications in db.pushes. An order passed to sendPush changes the sound and adds
 * the order's data, and notifyVendorOwner uses this to announce new orders.
 */
import {vendorsOwnedBy, vendorOwner} from './owners';
import type {Order, Tenant, Database} from './types';

export function sendPush(db: Database, to: string | null, title: string, body: string, order?: Order): void {
  // Counts from 1 and relies on pushes being appended and never removed, or else message ids would
  // repeat.
  const number = db.pushes.length + 1;
  // The app recognises a vendor's new-order notification by its sound.
  const soundOptions = order
    ? {sound: 'notification.wav', android: {sound: 'notification', channelId: 'sound-channel-id'}}
    : {sound: 'default', android: {sound: 'default', channelId: 'default-channel-id'}};
  // The order is nested as JSON text, so a reader has to parse `data.data` separately.
  const data = {
    title,
    body,
    type: title,
    message: body,
    ...(order ? {data: JSON.stringify(orderPayload(order))} : {}),
  };
  const notification = {title, body, ...soundOptions};
  db.pushes.push({number, to, message: {messageId: `sandbox-${number}`, notification, data}});
}

const orderPayload = (order: Order) => ({
  id: order.id,
  order_number: order.number,
  vendors: order.parts.map(part => ({
    vendor_id: part.group.vendor.id,
    vendor: {auto_accept_order: part.isAutoAccepted ? 1 : 0},
  })),
});

/** Sends a new-order push notification if the order includes one of the owner's vendors. */
export function notifyVendorOwner(db: Database, tenant: Tenant, order: Order): void {
  const owner = vendorOwner(db, tenant);
  // `includes` compares object identity, so the bill must hold the vendor objects of the catalogue
  // itself, not copies.
  if (owner.pushToken && order.parts.some(part => vendorsOwnedBy(db, owner).includes(part.group.vendor))) {
    sendPush(
      db,
      owner.pushToken,
      'New order',
      `#${order.number}: ${order.parts[0]!.group.vendor.name}`,
      order,
    );
  }
}
