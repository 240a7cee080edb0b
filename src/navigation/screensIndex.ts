import {accountScreens} from '@/screens/account/screens';
import {addressScreens} from '@/screens/address/screens';
import {authScreens} from '@/screens/auth/screens';
import {cartScreens} from '@/screens/cart/screens';
import {catalogueScreens} from '@/screens/catalogue/screens';
import {courierScreens} from '@/screens/courier/screens';
import {homeScreens} from '@/screens/home/screens';
import {menuScreens} from '@/screens/menu/screens';
import {ordersScreens} from '@/screens/orders/screens';
import {paymentsScreens} from '@/screens/payments/screens';
import {startScreens} from '@/screens/start/screens';
import {taxiScreens} from '@/screens/taxi/screens';
import {vendorScreens} from '@/screens/vendor/screens';

/**
 * All screens by name, for the route tables. Entries are getters (`Name: () => Name`), so that a screen's
 * module is evaluated when it is first opened instead of at launch.
 */
export const ScreensIndex = {
  ...startScreens,
  ...authScreens,
  ...addressScreens,
  ...homeScreens,
  ...catalogueScreens,
  ...cartScreens,
  ...ordersScreens,
  ...paymentsScreens,
  ...menuScreens,
  ...courierScreens,
  ...taxiScreens,
  ...accountScreens,
  ...vendorScreens,
};
