import type {Flag, Numeric} from '@/domain/flag';
import {device} from '@/platform/device';
import type {PushPayload} from '@/platform/push/types';
import {printAcceptedOrder} from '@/printing/PrintQueue';
import {announceNewOrder} from '@/screens/vendor/pending/pendingOrders';
import {parseJson} from '@/utils/text';

/**
 * The app's state when a message arrived. `opened` and `launched` mean that the user tapped the notification
 * while the app was in the background or not running.
 */
export type PushAppState = 'foreground' | 'background' | 'opened' | 'launched';

/** A new order for one of the user's stores is identified by its notification sound. */
const isVendorOrder = ({notification}: PushPayload) =>
  device.platform === 'android'
    ? notification?.android?.sound === 'notification'
    : notification?.sound === 'notification.wav';

type PushOrder = {
  id: Numeric;
  order_number?: Numeric;
  vendors?: {vendor_id?: Numeric; vendor?: {auto_accept_order?: Flag}}[];
};

const parseOrder = ({data}: PushPayload) => parseJson(data?.data) as PushOrder | null;

/**
 * Handles a new-order message in any app state: shows the pending orders and prints an auto-accepted order
 * (Android only). In the background only an order that needs accepting shows them. Resolves when printing has ended.
 */
export async function handleVendorOrder(message: PushPayload, appState: PushAppState) {
  if (!isVendorOrder(message)) return;
  const canPrint = device.platform === 'android' && (appState === 'foreground' || appState === 'background');
  const order = canPrint ? parseOrder(message) : null;
  const {vendor_id, vendor} = order?.vendors?.[0] ?? {};
  const isAutoAccepted = Number(vendor?.auto_accept_order) === 1;
  announceNewOrder({prompt: appState !== 'background' || Boolean(vendor && !isAutoAccepted)});
  if (order && isAutoAccepted) await printAcceptedOrder({...order, vendor_id});
}
