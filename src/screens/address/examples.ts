/*
 * Lists sample ways to open the address screens, each with its route params and the tenants it
 * applies to.
 */
import type {Example} from '@/routing/params';

export const examples: readonly Example[] = [
  {open: 'Location', with: {type: 'Home1'}, tenants: [1, 3]},
  {open: 'addAddress', with: {data: {id: 215}, pickUpTimeType: 'now'}, as: 'customer', tenants: [4]},
  {
    open: 'pinAddressOnMap',
    with: {task_id: 1, pickUpLocationLatLng: {latitude: 47.3769, longitude: 8.5417}},
    tenants: [3],
  },
];
