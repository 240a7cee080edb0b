import {useIsFocused} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import type {ReactElement} from 'react';
import type {RouteParams} from '@/routing/params';
import {selectLayout} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {getScreenForLayout, type RouteEntry} from './routeEntry';
import {ScreenErrorBoundary} from './ScreenErrorBoundary';

const Stack = createNativeStackNavigator<RouteParams>();

/**
 * Renders a stack navigator from a route table. The screens update as soon as the tenant's layout changes.
 */
export function RouteStack({routes}: {routes: readonly RouteEntry[]}) {
  const layout = useAppSelector(selectLayout);
  return (
    <Stack.Navigator screenOptions={{headerShown: false}}>
      {routes.map(entry => {
        const getScreen = getScreenForLayout(entry, layout);
        if (!getScreen) return null;
        return (
          <Stack.Screen
            key={entry.name}
            name={entry.name}
            getComponent={getScreen}
            options={entry.options}
            layout={getLayout(entry)}
          />
        );
      })}
    </Stack.Navigator>
  );
}

function UnmountOnBlur({children}: {children: ReactElement}) {
  return useIsFocused() ? children : null;
}

const defaultLayout = ({children}: {children: ReactElement}) => (
  <ScreenErrorBoundary>{children}</ScreenErrorBoundary>
);
const unmountOnBlurLayout = ({children}: {children: ReactElement}) =>
  defaultLayout({children: <UnmountOnBlur>{children}</UnmountOnBlur>});

const getLayout = ({unmountOnBlur}: RouteEntry) => (unmountOnBlur ? unmountOnBlurLayout : defaultLayout);
