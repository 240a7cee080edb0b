import {courierPreviews} from '@/screens/courier/unrouted/previews';
import {ordersPreviews} from '@/screens/orders/unrouted/previews';
import {taxiPreviews} from '@/screens/taxi/unrouted/previews';
import {vendorPreviews} from '@/screens/vendor/unrouted/previews';
import type {GetScreen} from '../routeEntry';

/** The screens that no route opens, by name. Each area lists its own in `unrouted/previews.ts`. */
export const previews: Record<string, GetScreen> = {
  ...courierPreviews,
  ...ordersPreviews,
  ...taxiPreviews,
  ...vendorPreviews,
};
