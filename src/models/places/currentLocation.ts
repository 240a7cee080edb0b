import {placesGeoCoding} from '@/api/places';
import {Strings} from '@/languages/strings';
import {links} from '@/platform/links';
import {permissions} from '@/platform/permissions';
import type {Permission} from '@/platform/permissions/types';
import {position} from '@/platform/position';
import type {Point} from '@/platform/position/types';
import {showConfirm} from '@/utils/feedback/dialogs';
import {showError} from '@/utils/feedback/messages';

/**
 * Checks the location permission and requests it if that is still possible. If it is blocked, offers to open the
 * device settings; cancelling returns "goback". If location is unavailable or limited, shows an error and returns
 * undefined. Without `showPrompt`, location that is blocked or switched off is not mentioned.
 */
export async function chekLocationPermission(showPrompt = true): Promise<Permission | 'goback' | undefined> {
  let status = await permissions.checkLocation();
  if (status === 'denied') return permissions.requestLocation();
  // After the user has changed a blocked permission to "ask every time", Android's status is out of date until the
  // next request. If the permission is still blocked, that shows nothing.
  if (status === 'blocked' && showPrompt) status = await permissions.requestLocation();
  if (status === 'unavailable') return void showError(Strings.LOCATION_UNAVAILABLE);
  if (status === 'limited') return void showError(Strings.LOCATION_LIMITED);
  if (status === 'switchedOff' && showPrompt) showError(Strings.LOCATION_SWITCHED_OFF);
  if (status === 'blocked' && showPrompt) {
    const buttons = {no: Strings.CANCEL, yes: Strings.CONFIRM};
    if (!(await showConfirm('', Strings.LOCATION_DISABLED_MSG, buttons))) return 'goback';
    links.openSettings();
  }
  return status;
}

/** Reads the device position once, without requesting the permission. Rejects on failure or timeout. */
export const getCurrentLocationFromApi = (): Promise<Point> => position.current();

/**
 * Checks the permission, then returns the device position, or undefined if it isn't available. Only a
 * `userInitiated` call shows the settings prompt and read errors. Other calls try the read even if the permission is
 * blocked, and fail silently.
 */
export async function getDevicePosition({userInitiated = false} = {}): Promise<Point | undefined> {
  try {
    const status = await chekLocationPermission(userInitiated);
    if (status === 'granted' || (status === 'blocked' && !userInitiated))
      return await getCurrentLocationFromApi();
  } catch {
    if (userInitiated) showError(Strings.POSITION_NOT_FOUND);
  }
  return undefined;
}

/** Returns the address of the device's position. Its own geocoder comes first: it is free and needs no API key. */
export async function getDeviceAddress(point: Point): Promise<string | undefined> {
  const address = await position.addressAt(point).catch(() => undefined);
  return address ?? getAddressFromLatLong(point);
}

/** Returns the formatted address at a point, or undefined if there is none or the request fails. */
const getAddressFromLatLong = async (point: Point): Promise<string | undefined> =>
  (await placesGeoCoding(point))?.results?.[0]?.formatted_address;
