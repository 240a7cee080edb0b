/*
 * Merges the preview lists of the app's areas into one lookup table. The preview route imports it
 * lazily, picks an entry by the name in the launch parameters and calls the function found there
 * to get the component. A name missing from the table makes that route throw.
 */
import {accountPreviews} from '@/screens/account/unrouted/previews';
import {authPreviews} from '@/screens/auth/unrouted/previews';
import {cartPreviews} from '@/screens/cart/unrouted/previews';
import {cataloguePreviews} from '@/screens/catalogue/unrouted/previews';
import {courierPreviews} from '@/screens/courier/unrouted/previews';
import {homePreviews} from '@/screens/home/unrouted/previews';
import {ordersPreviews} from '@/screens/orders/unrouted/previews';
import {paymentsPreviews} from '@/screens/payments/unrouted/previews';
import {startPreviews} from '@/screens/start/unrouted/previews';
import {taxiPreviews} from '@/screens/taxi/unrouted/previews';
import {vendorPreviews} from '@/screens/vendor/unrouted/previews';
import type {GetScreen} from '../routeEntry';
import {DrawerPreview} from './DrawerPreview';

/** The screens that no route opens, by name. Each area lists its own in `unrouted/previews.ts`. */
export const previews: Record<string, GetScreen> = {
  // Names must be unique across the areas: of two equal keys, the one spread later silently wins.
  DrawerNavigator: () => DrawerPreview,
  ...accountPreviews,
  ...authPreviews,
  ...cartPreviews,
  ...cataloguePreviews,
  ...courierPreviews,
  ...homePreviews,
  ...ordersPreviews,
  ...paymentsPreviews,
  ...startPreviews,
  ...taxiPreviews,
  ...vendorPreviews,
};
