import {placesGeoCoding} from '@/api/places';
import {Strings} from '@/languages/strings';
import {links} from '@/platform/links';
import {permissions} from '@/platform/permissions';
import {position} from '@/platform/position';
import type {Point} from '@/platform/position/types';
import {showConfirm} from '@/utils/feedback/dialogs';
import {showError} from '@/utils/feedback/messages';
import {showApiError} from '@/models/requests/showApiError';

/**
 * Where the phone is. Nothing when it may not tell or does not know. Whoever has `asked` to be found hears why not, and
 * is led to the phone's settings where only they can help.
 */
export async function whereIsPhone({asked = false} = {}): Promise<Point | undefined> {
  try {
    const allowed = await permissions.checkLocation();
    if (allowed === 'denied' && (await permissions.requestLocation()) !== 'granted') return undefined;
    if (allowed === 'unavailable') return void showError(Strings.LOCATION_UNAVAILABLE);
    if (allowed === 'limited') return void showError(Strings.LOCATION_LIMITED);
    if (allowed === 'blocked' && asked) return void (await leadToSettings());
    return await position.current();
  } catch (error) {
    if (asked) showApiError(error);
    return undefined;
  }
}

async function leadToSettings() {
  const goes = await showConfirm('', Strings.LOCATION_DISABLED_MSG, {
    no: Strings.CANCEL,
    yes: Strings.CONFIRM,
  });
  if (goes) links.openSettings();
}

/** The address at a point, on one line. */
export const addressAt = async (point: Point): Promise<string | undefined> =>
  (await placesGeoCoding(point))?.results?.[0]?.formatted_address;
