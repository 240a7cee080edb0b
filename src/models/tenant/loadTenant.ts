import {Actions} from '@/actions/actions';
import {getInitialRoute, type InitialRoute} from '@/routing/initialRoute';
import {getItem} from '@/store/storage';
import {isClient} from './isClient';

/** Loads the settings of the current tenant, or of the one with this code. Returns the route to start on. */
export async function loadTenant(code?: string): Promise<InitialRoute> {
  const {data} = await Actions.initApp(code);
  // A saved code makes the account menus offer to change it.
  if (isClient('zoveredadod') && data.profile?.code) Actions.saveShortCode(data.profile.code);
  return getInitialRoute(data, getItem('firstTime') === true);
}
