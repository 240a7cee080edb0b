import {buildSettings} from '@/config';
import {launch} from '@/platform/launch';
import type {Point} from '@/platform/position/types';
import {selectPreferences} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {debugLog} from '@/utils/debug';
import {withTimeout} from '@/utils/withTimeout';
import {buildPath, type Query} from './path';

/** Shorter than the API timeout: the address form cannot be saved while a place is loading. */
const MAPS_TIMEOUT_MS = 15_000;

export const formatPoint = ({latitude, longitude}: Point) => `${latitude},${longitude}`;

/**
 * Calls a Google Maps web service with the tenant's key. Resolves with undefined on any failure, because every
 * caller can work without the result.
 */
export async function requestMaps<Result>(service: string, query: Query): Promise<Result | undefined> {
  const {map_key: key} = selectPreferences(AppStore.getState());
  const path = buildPath(`/maps/api/${service}/json`, [], {...query, key});
  try {
    return await withTimeout(MAPS_TIMEOUT_MS, async signal => {
      const response = await fetch((launch.origin ?? buildSettings.mapServices) + path, {signal});
      return (await response.json()) as Result;
    });
  } catch {
    debugLog('maps', {service, failed: true}); // the error may contain the URL, and so the key
    return undefined;
  }
}
