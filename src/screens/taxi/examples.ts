import {sampleBooking} from '@/domain/booking/sampleBooking';
import type {Example} from '@/routing/params';

const rider = {as: 'customer', tenants: [4]} as const;
const booking = sampleBooking('ride');

// The sandbox's customer starts with a completed ride (41045) and one for tomorrow (41046).
const ride = (orderId: number) => ({
  orderId,
  selectedVendor: {id: 35},
  orderDetail: {order_number: 1_000_000 + orderId},
});

export const examples: readonly Example[] = [
  {open: 'taxiHomeScreen', ...rider},
  {open: 'taxiHomeScreen', tenants: [4], press: ['AROUNDYOU']},
  {open: 'taxiHomeScreen', ...rider, press: ['NOW']},
  {open: 'addVehicleDetails', with: {data: {id: 206, name: 'Dishes of the day'}}, ...rider},
  {open: 'ChooseCarTypeAndTimeTaxi', with: booking, ...rider},
  {open: 'ChooseCarTypeAndTimeTaxi', with: booking, ...rider, press: [/ City$/]},
  {open: 'paymentoptions', ...rider},
  {open: 'PickupTaxiOrderDetails', with: ride(41046), ...rider},
  {open: 'PickupTaxiOrderDetails', with: ride(41045), ...rider},
  {preview: 'RideWidgets', ...rider},
];
