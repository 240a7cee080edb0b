/*
 * Builds a drawer whose first screen is the taxi or customer tab navigator and whose other screens
 * are the stacks of the remaining customer tabs. The same `items` array feeds both the screens and
 * DrawerContent, which keeps the menu rows in line with the routes.
 */
import {createDrawerNavigator} from '@react-navigation/drawer';
import {shallowEqual} from 'react-redux';
import type {RouteParams} from '@/routing/params';
import {selectIsTaxi} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {rightToLeft} from '@/theme/direction';
import {useTheme} from '@/theme/theme';
import {RouteStack} from '../RouteStack';
import {CustomerTabs, TaxiTabs} from '../tabs/navigators';
import {selectCustomerTabs} from '../tabs/tabs';
import {DrawerContent} from './DrawerContent';

const Drawer = createDrawerNavigator<RouteParams>();

/** The customer's screens in a drawer. It has an item for each tab, and the first item holds the tabs themselves. */
export function DrawerNavigator() {
  const {primary} = useTheme();
  const isTaxi = useAppSelector(selectIsTaxi);
  // The order matters: the tab navigator stands in for the first item and `slice(1)` gives the
  // rest their own screens. With home, Cart and accounts, the routes are 'tabRoutes', 'Cart' and
  // 'accounts'. An item disappears with its screen when its tab becomes unavailable.
  const items = useAppSelector(selectCustomerTabs, shallowEqual);
  return (
    <Drawer.Navigator
      backBehavior="firstRoute"
      drawerContent={props => <DrawerContent {...props} items={items} />}
      screenOptions={{
        headerShown: false,
        swipeEnabled: false,
        drawerType: 'front',
        drawerPosition: rightToLeft ? 'right' : 'left',
        overlayColor: 'rgba(0, 0, 0, 0.6)',
        drawerStyle: {width: '75%', backgroundColor: primary},
      }}
    >
      {isTaxi ? (
        <Drawer.Screen name="taxiTabRoutes" component={TaxiTabs} />
      ) : (
        <Drawer.Screen name="tabRoutes" component={CustomerTabs} />
      )}
      {items.slice(1).map(({route, stack}) => (
        <Drawer.Screen key={route} name={route}>
          {() => <RouteStack routes={stack} />}
        </Drawer.Screen>
      ))}
    </Drawer.Navigator>
  );
}
