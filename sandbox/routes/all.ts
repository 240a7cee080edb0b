/*
 * Joins the route arrays of the separate modules into one flat, typed list. It holds no logic of
 * its own.
 */
import type {Route} from '../engine/route';
import {accountRoutes} from './account';
import {addressRoutes} from './addresses';
import {authRoutes} from './auth';
import {cartRoutes} from './cart';
import {catalogueRoutes} from './catalogue';
import {checkoutRoutes} from './checkout';
import {contentRoutes} from './content';
import {homeRoutes} from './home';
import {mapRoutes} from './maps';
import {orderRoutes} from './orders';
import {hostedPageRoutes} from './hostedPages';
import {promoRoutes} from './promos';
import {walletRoutes} from './wallet';
import {pushRoutes} from './push';
import {rideRoutes} from './rides';
import {searchRoutes} from './search';
import {settingsRoutes} from './settings';
import {storeRoutes} from './store';
import {supportRoutes} from './support';
import {vehicleRoutes} from './vehicles';
import {wishlistRoutes} from './wishlist';

/**
 * A new module's routes join the list only when they are imported and spread here. The spreads
 * copy the arrays once, at load time, so a route added to a module's array later would not appear.
 * The order within each module is kept.
 */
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
  ...checkoutRoutes,
  ...hostedPageRoutes,
  ...walletRoutes,
  ...orderRoutes,
  ...storeRoutes,
  ...rideRoutes,
  ...supportRoutes,
  ...mapRoutes,
  ...pushRoutes,
];
