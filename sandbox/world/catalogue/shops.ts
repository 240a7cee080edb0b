import {bakeries} from './menus/bakeries';
import type {Shop} from './draft';
import {groceries} from './menus/groceries';
import {kitchens} from './menus/kitchens';
import {restaurants} from './menus/restaurants';
import {fleets, services} from './menus/services';
import {specialists} from './menus/specialists';
import {warehouse} from './menus/warehouse';

/** A shop's id is its place here plus one, and all ids of its menu follow from that: add new ones at the end. */
export const shops: readonly Shop[] = [
  ...restaurants,
  ...kitchens,
  ...bakeries,
  ...groceries,
  ...specialists,
  ...services,
  ...fleets,
  warehouse,
];
