import {useIsFocused} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import type {ReactElement} from 'react';
import {selectLayout} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import type {RouteParams} from '@/routing/params';
import {resolveScreen, type RouteEntry} from './routeEntry';
import {ScreenErrorBoundary} from './ScreenErrorBoundary';

const Stack = createNativeStackNavigator<RouteParams>();

/** A stack drawn from its table. New settings may change the design: the screens follow at once. */
export function Screens({rows}: {rows: readonly RouteEntry[]}) {
  const layout = useAppSelector(selectLayout);
  return (
    <Stack.Navigator screenOptions={{headerShown: false}}>
      {rows.map(row => {
        const getScreen = resolveScreen(row, layout);
        if (!getScreen) return null;
        const [name, , , {fresh, ...options} = {}] = row;
        return (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={getScreen}
            options={options}
            layout={fresh ? onlyInFront : always}
          />
        );
      })}
    </Stack.Navigator>
  );
}

/** For screens that start afresh each time they are entered. */
function InFront({children}: {children: ReactElement}) {
  return useIsFocused() ? children : null;
}

const always = ({children}: {children: ReactElement}) => (
  <ScreenErrorBoundary>{children}</ScreenErrorBoundary>
);
const onlyInFront = ({children}: {children: ReactElement}) =>
  always({children: <InFront>{children}</InFront>});
