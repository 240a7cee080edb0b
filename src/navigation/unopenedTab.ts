import type {NavigationAction} from '@react-navigation/native';
import {selectLayout} from '@/store/selectors';
import type {RootState} from '@/store/store';
import {screenFor} from './routeEntry';
import type {RouteName} from '@/routing/routes';
import {selectCustomerTabs, taxiTabs, vendorTabs, type Tab} from './tabs/tabs';

type Wish = {name?: RouteName; params?: object};

/**
 * A tab's stack exists from the first time the tab is shown. A route that only such a stack has is found here, with the
 * way to it from the root, so that no tap comes to nothing. No way to what this tenant does not have.
 */
export function wayToUnopenedTab(action: NavigationAction, state: RootState) {
  const {name, params} = (action.payload ?? {}) as Wish;
  if (!name || (action.type !== 'NAVIGATE' && action.type !== 'PUSH')) return undefined;
  const layout = selectLayout(state);
  const holds = ({rows}: Tab) => rows.some(row => row[0] === name && screenFor(row, layout));
  const customer = (layout === 4 ? taxiTabs : selectCustomerTabs(state)).find(holds);
  const tab = customer ?? vendorTabs.find(holds);
  if (!tab) return undefined;
  return {
    name: customer ? ('tabRoutes' as const) : ('tabRoutesVendor' as const),
    params: {screen: tab.route, params: {screen: name, params, initial: false}},
  };
}
