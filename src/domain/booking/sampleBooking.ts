/*
 * Builds ready-made booking params for a ride or a courier job, both using the same two stops and
 * differing in category id and vendors.
 */
import type {OrderTask} from '@/domain/place/records';
import type {CabBookingParams} from './routeParams';

/**
 * Pick-up first, then drop-off, as `tasksOf` numbers them. The array is shared by all sample
 * bookings, so a test that mutates it affects the others.
 */
const tasks: OrderTask[] = [
  {task_type_id: 1, address: 'Lindenstrasse 187, 8001 Limmatstadt', latitude: 47.37055, longitude: 8.54842},
  {task_type_id: 2, address: 'Bahnhofstrasse 100, 8002 Limmatstadt', latitude: 47.37862, longitude: 8.53169},
];

const categories = {
  ride: {
    id: 215,
    cabVendors: [
      {id: 35, name: 'Rollo City'},
      {id: 36, name: 'Blaue Stunde Cars'},
      {id: 37, name: 'Lastesel'},
    ],
  },
  courier: {
    id: 210,
    cabVendors: [
      {id: 33, name: 'Pedalpost'},
      {id: 34, name: 'Eilfuchs'},
    ],
  },
};

/** Returns the params of a booking with the sandbox's vendors, for examples and tests. */
export const sampleBooking = (kind: keyof typeof categories): CabBookingParams => ({
  ...categories[kind],
  tasks,
  location: tasks.map(({latitude, longitude}) => ({latitude, longitude})),
  pickUpTimeType: 'now',
});
