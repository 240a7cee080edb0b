import type {NavigationAction} from '@react-navigation/native';
import type {RouteName} from '@/routing/params';
import {selectIsTaxi, selectLayout} from '@/store/selectors';
import type {RootState} from '@/store/store';
import {getScreenForLayout} from './routeEntry';
import {selectCustomerTabs, taxiTabs, vendorTabs, type Tab} from './tabs/tabs';

type NavigatePayload = {name?: RouteName; params?: object};

/**
 * A tab's stack mounts when the tab is first shown, so React Navigation can't find its routes before that.
 * Returns the nested route from the root to such a screen, or undefined if this tenant doesn't have it.
 */
export function findRouteInUnopenedTab(action: NavigationAction, state: RootState) {
  const {name, params} = (action.payload ?? {}) as NavigatePayload;
  if (!name || (action.type !== 'NAVIGATE' && action.type !== 'PUSH')) return undefined;
  const layout = selectLayout(state);
  const hasRoute = ({stack}: Tab) =>
    stack.some(entry => entry.name === name && getScreenForLayout(entry, layout));
  const customerTab = (selectIsTaxi(state) ? taxiTabs : selectCustomerTabs(state)).find(hasRoute);
  const tab = customerTab ?? vendorTabs.find(hasRoute);
  if (!tab) return undefined;
  return {
    route: customerTab ? ('tabRoutes' as const) : ('tabRoutesVendor' as const),
    params: {screen: tab.route, params: {screen: name, params, initial: false}},
  };
}
