import {isSet} from '@/domain/flag';
import type {TenantPreferences} from '@/domain/tenant/settings';
import type {ServiceMode} from './records';

/** Returns the tenant's service modes in display order. */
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
 * Returns the selected mode if the tenant offers it, otherwise a fallback: takeaway falls back to dine-in before
 * delivery, the others to the first offered mode. If the tenant offers none, the selection stays.
 */
export function resolveServiceMode(offered: readonly ServiceMode[], selected: ServiceMode): ServiceMode {
  if (offered.includes(selected)) return selected;
  return offered.at(selected === 'takeaway' ? -1 : 0) ?? selected;
}

/** Like `resolveServiceMode`, but every mode falls back to the first offered one. */
export const resolveToFirstMode: typeof resolveServiceMode = (offered, selected) =>
  offered.includes(selected) ? selected : (offered[0] ?? selected);
