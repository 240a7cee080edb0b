import {bakeries} from './bakeries';
import type {Shop} from './draft';
import {groceries} from './groceries';
import {kitchens} from './kitchens';
import {restaurants} from './restaurants';
import {fleets, services} from './services';
import {specialists} from './specialists';
import {warehouse} from './warehouse';

/** A shop's id is its place here plus one, and all ids of its menu follow from that: add new ones at the end. */
export const shops: readonly Shop[] = [
  ...restaurants, ...kitchens, ...bakeries, ...groceries, ...specialists, ...services, ...fleets, warehouse,
];
