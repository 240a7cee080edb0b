import {buildSettings} from '@/config';
import {launch} from '@/platform/launch';
import {selectPreferences} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {debugLine} from '@/utils/debug';
import {withTimeout} from '@/utils/withTimeout';
import {buildPath, type Query} from './path';

/** An address form cannot be saved while it waits for a place. */
const PATIENCE = 15_000;

/**
 * Asks one of Google's web services for places and ways, with the tenant's key. No answer when nothing can be asked or
 * read: what these services tell is a help, never a condition.
 */
export async function requestMaps<Answer>(service: string, query: Query): Promise<Answer | undefined> {
  const {map_key: key} = selectPreferences(AppStore.getState());
  const path = buildPath(`/maps/api/${service}/json`, [], {...query, key});
  try {
    return await withTimeout(PATIENCE, async signal => {
      const response = await fetch((launch.origin ?? buildSettings.mapServices) + path, {signal});
      return (await response.json()) as Answer;
    });
  } catch {
    debugLine('maps', {service, failed: true}); // the failure itself may name the address, and the key in it
    return undefined;
  }
}
