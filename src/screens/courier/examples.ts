/*
 * Lists the courier screens and previews to open as examples, each with its params, its user and
 * tenant, and optionally a button to press. Most entries share one sender and one sample booking,
 * so changing either affects many of them. The order detail screen needs a real order, which
 * bookJob creates through the API first.
 */
import {sampleBooking} from '@/domain/booking/sampleBooking';
import type {Example, ExampleApi} from '@/routing/params';

/**
 * Spread into the entries below; as const keeps 'customer' a literal type instead of widening it
 * to string.
 */
const sender = {as: 'customer', tenants: [5]} as const;
const booking = sampleBooking('courier');

/**
 * The order depends on the list request: price, vendor and product id all come from its first
 * vehicle. If the list is empty, vehicle is undefined and reading tags_price throws before an
 * order is created. The returned object has the order under orderDetail and its id under orderId.
 */
async function bookJob(api: ExampleApi) {
  const list = await api.post('/pickup-delivery/get-list-of-vehicles/33?page=1&limit=12', {
    locations: booking.location,
  });
  const [vehicle] = list.data.products.data;
  const {data: order} = await api.post('/pickup-delivery/create-order', {
    task_type: 'now',
    schedule_time: '',
    recipient_phone: '',
    recipient_email: '',
    task_description: '',
    amount: vehicle.tags_price,
    payment_method: 1,
    vendor_id: vehicle.vendor_id,
    product_id: vehicle.id,
    currency_id: 1,
    tasks: booking.tasks,
    order_time_zone: 'Europe/Zurich',
  });
  return {orderId: order.id, orderDetail: order, fromCab: true};
}

/**
 * The three entries for ChooseCarTypeAndTime differ only in the button pressed, which leads each
 * to a different state of the same screen.
 */
export const examples: readonly Example[] = [
  {open: 'delivery', with: {data: {id: 210}}, ...sender},
  {open: 'homeScreenCourier', with: {data: {id: 211, template_type_id: 1}}, ...sender},
  {open: 'multiselectcategory', with: {data: {id: 210}}, ...sender, press: ['ADD_A_STOP']},
  {open: 'SetLocationInMap', ...sender},
  {open: 'pickupLocation', ...sender},
  {open: 'sendProduct', with: {data: {id: 211}}, ...sender},
  {open: 'shippingDetails', with: booking, ...sender},
  {open: 'ChooseCarTypeAndTime', with: booking, ...sender},
  {open: 'ChooseCarTypeAndTime', with: booking, ...sender, press: ['PICKUPLATER']},
  {open: 'ChooseCarTypeAndTime', with: booking, ...sender, press: ['PICKUPNOW']},
  {open: 'pickOrderDetail', ...sender, prepare: bookJob},
  // The taxi tenant's customer has a job with a driver.
  {open: 'pickOrderDetail', with: {orderId: 41046, totalDuration: '12.50'}, as: 'customer', tenants: [4]},
  {open: 'buyProduct', ...sender},
  {open: 'confirmDetailsBuy', ...sender},
  {open: 'payment', with: {screenName: 'Payment'}, ...sender, press: ['CASH_ON_DELIVERY']},
  {open: 'paymentSuccess', ...sender},
  {open: 'tracking', ...sender},
  {open: 'trackingDetail', with: {data: {trackId: 'ZH20417'}}, ...sender},
  {
    open: 'cabDriverLocationTrackAndDetail',
    with: {orderDetail: {order_number: 1042, payable_amount: 1234.5}},
    ...sender,
  },
  {preview: 'OrderTimelineModal', ...sender},
  {preview: 'ProcessingPaymentModal', ...sender},
];
