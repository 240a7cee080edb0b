/*
 * Combines the driver, the position, the job state and the amounts of one order part into a single
 * tracking object. State, position and completed steps are all derived from the same `now`, so
 * they describe one moment. `orderResponse` embeds the result as `order_data` for deliveries.
 */
import {assignedDriver, driverPosition, rideStatus, completedSteps, orderStops} from '../db/driver';
import {ORIGIN, imageUrl} from '../db/imageRef';
import type {Order, OrderPart} from '../db/types';
import {itemTotal, amountFormatter, orderLine, type OrderContext} from './orderLine';

/** Builds the tracking data of a delivery or a ride. */
export function dispatchResponse(context: OrderContext, order: Order, part: OrderPart) {
  const {now} = context;
  const driver = assignedDriver(order);
  const position = driverPosition(order, part, now);
  const state = rideStatus(order, part, now);
  // `driver` is read whatever the state, so this flag is what blanks the driver's name, phone,
  // plate and picture until somebody is assigned. The location depends on `position` alone.
  const hasDriver = state !== 'unassigned';
  const format = amountFormatter(context, order);
  const [pickup, dropoff] = orderStops(order, part);
  // A ride brings its own tasks. Any other order gets two, a pickup at the vendor and a drop-off
  // at the customer, and needs both stops from `orderStops`.
  const tasks = order.ride?.tasks ?? [
    {...pickup!, task_type_id: 1, address: part.group.vendor.address, pre_address: part.group.vendor.name},
    {...dropoff!, task_type_id: 2, address: order.address?.address ?? '', pre_address: ''},
  ];
  // Subtotal, delivery fee and discount belong to this part, while tax and payable amount cover
  // the whole order with both tips. The id is written in base 36: order 1000 becomes `lsrs`.
  return {
    agent_location: position
      ? {agent_id: driver.id, lat: String(position.latitude), long: String(position.longitude)}
      : null,
    agent_image: hasDriver ? imageUrl(driver.avatar, 200) : null,
    avgrating: hasDriver ? driver.rating : 0,
    base_url: `${ORIGIN}/img/400/400`,
    order: {
      id: order.id,
      status: state,
      unique_id: `ls${order.id.toString(36)}`,
      name: hasDriver ? driver.name : '',
      phone_number: hasDriver ? driver.phone : '',
      driver_id: hasDriver ? driver.id : '',
      color: hasDriver ? driver.colour : '',
      plate_number: hasDriver ? driver.plate : '',
      task_description: order.ride?.note ?? '',
    },
    order_details: {
      dispatcher_status:
        state === 'completed' ? 'Completed' : (completedSteps(order, part, now).at(-1) ?? ''),
      created_at: new Date(order.placedAt).toISOString(),
      products: part.lines.map(line => orderLine(context, order, part, line)),
      subtotal_amount: format(itemTotal(part)),
      delivery_fee: format(part.group.deliveryFee),
      discount_amount: format(part.group.discount),
      taxable_amount: format(order.bill.tax),
      payable_amount: format(order.bill.payable + order.tip + order.tipAfterOrder),
    },
    // The proof-of-delivery photo exists only once the job is completed.
    tasks: tasks.map(task => ({
      ...task,
      latitude: String(task.latitude),
      longitude: String(task.longitude),
      ...(state === 'completed' ? {proof_image: 'thing/package+house/sand.webp'} : {}),
    })),
  };
}
