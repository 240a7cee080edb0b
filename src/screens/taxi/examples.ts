/*
 * Lists the taxi screens and previews that can be opened on sample data, with the user, tenants,
 * parameters and presses each one needs. The ride booking and the order parameters are built once
 * above the list, while the offers entry fetches its parameters when it is prepared.
 */
import {sampleBooking} from '@/domain/booking/sampleBooking';
import type {Example, ExampleApi} from '@/routing/params';

const rider = {as: 'customer', tenants: [4]} as const;
const booking = sampleBooking('ride');

// The sandbox's customer starts with a completed ride (41045) and one for tomorrow (41046).
const ride = (orderId: number) => ({
  orderId,
  selectedVendor: {id: 35},
  orderDetail: {order_number: 1_000_000 + orderId},
});

/**
 * Offers need a real vehicle, so this asks for the list with the sample booking's stops and wraps
 * its first product as route parameters.
 */
async function offersOfFirstVehicle(api: ExampleApi) {
  const {data} = await api.post('/pickup-delivery/get-list-of-vehicles/35?page=1&limit=12', {
    locations: booking.location,
  });
  return {data: {vendor: data.products.data[0], cabOrder: true, isTaxi: true}};
}

/**
 * Properties after the spread win: OFFERS2 gets tenants 3 and 4, although rider names just 4.
 * ride(41046) yields order number 1041046.
 */
export const examples: readonly Example[] = [
  {open: 'taxiHomeScreen', ...rider},
  {open: 'taxiHomeScreen', tenants: [4], press: ['AROUNDYOU']},
  {open: 'taxiHomeScreen', ...rider, press: ['NOW']},
  {open: 'addVehicleDetails', with: {data: {id: 206, name: 'Dishes of the day'}}, tenants: [1]},
  {open: 'ChooseCarTypeAndTimeTaxi', with: booking, ...rider},
  {open: 'ChooseCarTypeAndTimeTaxi', with: booking, ...rider, press: [/ City$/]},
  {open: 'paymentoptions', ...rider},
  {open: 'OFFERS2', ...rider, tenants: [3, 4], prepare: offersOfFirstVehicle},
  {open: 'verifyAccountSecond', as: 'new', tenants: [4]},
  {open: 'PickupTaxiOrderDetails', with: ride(41046), ...rider},
  {open: 'PickupTaxiOrderDetails', with: ride(41045), ...rider},
  {open: 'homeScreenTaxi', ...rider},
  {preview: 'RideScheduleSheet', ...rider},
  {preview: 'RideScheduleSheet', ...rider, press: ['PICKUP_DATE']},
  {preview: 'RideScheduleSheet', ...rider, press: ['PICKUP_TIME']},
  {preview: 'RideWidgets', ...rider},
  {preview: 'ServiceGrid', ...rider},
];
