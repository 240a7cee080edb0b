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
 * Every screen by its name, for the navigators' tables. Each area looks after its own record. Its entries are arrows,
 * `Name: () => Name`, so that a screen's code runs when it is first opened and not when the app starts.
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
