import type {Route} from '../engine/route';
import {accountRoutes} from './account';
import {addressRoutes} from './addresses';
import {authRoutes} from './auth';
import {cartRoutes} from './cart';
import {catalogueRoutes} from './catalogue';
import {contentRoutes} from './content';
import {homeRoutes} from './home';
import {promoRoutes} from './promos';
import {searchRoutes} from './search';
import {settingsRoutes} from './settings';
import {vehicleRoutes} from './vehicles';
import {wishlistRoutes} from './wishlist';

export const routes: readonly Route[] = [
  ...settingsRoutes,
  ...homeRoutes,
  ...catalogueRoutes,
  ...authRoutes,
  ...accountRoutes,
  ...addressRoutes,
  ...cartRoutes,
  ...promoRoutes,
  ...contentRoutes,
  ...searchRoutes,
  ...vehicleRoutes,
  ...wishlistRoutes,
];
