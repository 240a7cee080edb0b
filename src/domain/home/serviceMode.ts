import {isSet} from '@/domain/flag';
import type {TenantPreferences} from '@/domain/tenant/settings';
import type {ServiceMode} from './records';

/** The modes that a tenant serves in, in the order in which they are shown. */
export function offeredModes({
  delivery_check,
  dinein_check,
  takeaway_check,
}: TenantPreferences): ServiceMode[] {
  const modes: ServiceMode[] = [];
  if (isSet(delivery_check)) modes.push('delivery');
  if (isSet(dinein_check)) modes.push('dine_in');
  if (isSet(takeaway_check)) modes.push('takeaway');
  return modes;
}

/**
 * The customer's mode as long as the tenant has it. Whoever used to fetch the food is offered the table before the
 * delivery; a tenant that names no mode at all is served as the customer is used to.
 */
export function settleMode(offered: readonly ServiceMode[], chosen: ServiceMode): ServiceMode {
  if (offered.includes(chosen)) return chosen;
  return offered.at(chosen === 'takeaway' ? -1 : 0) ?? chosen;
}
