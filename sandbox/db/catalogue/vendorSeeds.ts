import {bakeries} from './menus/bakeries';
import type {VendorSeed} from './seedTypes';
import {groceries} from './menus/groceries';
import {housekeeping} from './menus/housekeeping';
import {moreRestaurants} from './menus/moreRestaurants';
import {restaurants} from './menus/restaurants';
import {fleets, moreFleets, services} from './menus/services';
import {retailers} from './menus/retailers';
import {warehouse} from './menus/warehouse';

/** Add new vendors at the end: a vendor's id is its index plus one, and its menu ids derive from that. */
export const vendorSeeds: readonly VendorSeed[] = [
  ...restaurants,
  ...moreRestaurants,
  ...bakeries,
  ...groceries,
  ...retailers,
  ...services,
  ...fleets,
  warehouse,
  ...housekeeping,
  ...moreFleets,
];
