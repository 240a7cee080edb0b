import type {Route} from '../engine/route';
import {accountRoutes} from './account';
import {addressRoutes} from './addresses';
import {authRoutes} from './auth';
import {cartRoutes} from './cart';
import {catalogueRoutes} from './catalogue';
import {homeRoutes} from './home';
import {promoRoutes} from './promos';
import {settingsRoutes} from './settings';

export const routes: readonly Route[] = [
  ...settingsRoutes,
  ...homeRoutes,
  ...catalogueRoutes,
  ...authRoutes,
  ...accountRoutes,
  ...addressRoutes,
  ...cartRoutes,
  ...promoRoutes,
];
