/*
 * Builds the dispatcher's view of one part of an order: driver, position, steps and stops. The
 * state of the ride at the time of the call steers the rest, since it decides whether the driver
 * is shown and whether the photo is added. Amounts go through one converter tied to the order.
 */
import {driverOf, driverPosition, rideStatus, stepsTaken, stopsOf} from '../world/driver';
import {ORIGIN, pictureUrl} from '../world/picture';
import type {Order, OrderPart} from '../world/records';
import {goods, money, orderLine, type Asked} from './orderLine';

/** What the dispatcher knows of a delivery or a ride. */
export function dispatchReply(call: Asked, order: Order, part: OrderPart) {
  const {now} = call;
  const driver = driverOf(order);
  const place = driverPosition(order, part, now);
  const state = rideStatus(order, part, now);
  // The driver is looked up in any case, but name, phone, plate and picture stay blank until the
  // ride is assigned.
  const found = state !== 'unassigned';
  const show = money(call, order);
  const [shop, door] = stopsOf(order, part);
  // A ride brings its own tasks. Other orders get two, in this order: type 1 at the shop, then
  // type 2 at the customer's door.
  const tasks = order.ride?.tasks ?? [
    {...shop!, task_type_id: 1, address: part.group.vendor.address, pre_address: part.group.vendor.name},
    {...door!, task_type_id: 2, address: order.address?.address ?? '', pre_address: ''},
  ];
  // Subtotal, delivery fee and discount belong to this part, while tax and payable are those of
  // the whole order, with both tips added. An order id of 1000 is lsrs in base 36 with its prefix.
  return {
    agent_location: place
      ? {agent_id: driver.id, lat: String(place.latitude), long: String(place.longitude)}
      : null,
    agent_image: found ? pictureUrl(driver.picture, 200) : null,
    avgrating: found ? driver.rating : 0,
    base_url: `${ORIGIN}/img/400/400`,
    order: {
      id: order.id,
      status: state,
      unique_id: `ls${order.id.toString(36)}`,
      name: found ? driver.name : '',
      phone_number: found ? driver.phone : '',
      driver_id: found ? driver.id : '',
      color: found ? driver.colour : '',
      plate_number: found ? driver.plate : '',
      task_description: order.ride?.note ?? '',
    },
    order_details: {
      dispatcher_status: state === 'completed' ? 'Completed' : (stepsTaken(order, part, now).at(-1) ?? ''),
      created_at: new Date(order.placedAt).toISOString(),
      products: part.lines.map(line => orderLine(call, order, part, line)),
      subtotal_amount: show(goods(part)),
      delivery_fee: show(part.group.deliveryFee),
      discount_amount: show(part.group.discount),
      taxable_amount: show(order.bill.tax),
      payable_amount: show(order.bill.payable + order.tip + order.laterTip),
    },
    // The photo of the parcel at the door is taken at the end.
    tasks: tasks.map(task => ({
      ...task,
      latitude: String(task.latitude),
      longitude: String(task.longitude),
      ...(state === 'completed' ? {proof_image: 'thing/package+house/sand.webp'} : {}),
    })),
  };
}
