import {Actions} from '@/actions/actions';
import type {Flag, Numeric} from '@/domain/flag';
import {device} from '@/platform/device';
import type {PushPayload} from '@/platform/push/types';
import {StartPrinting} from '@/printing/StartPrinting';
import {parseJson} from '@/utils/text';

/** How the message met the app: in front, behind or closed, brought to the front by a tap, or launched by one. */
export type PushAppState = 'foreground' | 'background' | 'opened' | 'launched';

/** A new order for one of the user's shops is known by its sound. */
const isVendorOrder = ({notification}: PushPayload) =>
  device.platform === 'android'
    ? notification?.android?.sound === 'notification'
    : notification?.sound === 'notification.wav';

type AnnouncedOrder = {id: Numeric; vendors?: {vendor?: {auto_accept_order?: Flag}}[]};

const orderOf = ({data}: PushPayload) => parseJson(data?.data) as AnnouncedOrder | null;

/**
 * A shop's new order, whichever way its message came. The flag opens the list of waiting orders. An order that the shop
 * accepts by itself is printed at once; only Android can do that, and there is nothing to ask while nobody looks.
 */
export function onVendorOrder(message: PushPayload, meeting: PushAppState) {
  if (!isVendorOrder(message)) return;
  const printsNow = device.platform === 'android' && (meeting === 'foreground' || meeting === 'background');
  const order = printsNow ? orderOf(message) : null;
  const vendor = order?.vendors?.[0]?.vendor;
  const isAccepted = Number(vendor?.auto_accept_order) === 1;
  if (meeting !== 'background' || (vendor && !isAccepted)) Actions.isVendorNotification(true);
  if (order && isAccepted) StartPrinting(order);
}
