import {useIsFocused} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import type {ReactElement} from 'react';
import {selectLayout} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import type {RouteParams} from './params';
import type {RouteName} from './routes';
import {wornFor, type Row} from './row';

const Stack = createNativeStackNavigator<RouteParams>();

/** A stack drawn from its table. New settings may change the design: the screens follow at once. */
export function Screens({rows, first}: {rows: readonly Row[]; first?: RouteName}) {
  const layout = useAppSelector(selectLayout);
  return (
    <Stack.Navigator initialRouteName={first} screenOptions={{headerShown: false}}>
      {rows.map(row => {
        const getScreen = wornFor(row, layout);
        if (!getScreen) return null;
        const [name, , , {fresh, ...options} = {}] = row;
        return (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={getScreen}
            options={options}
            layout={fresh && onlyInFront}
          />
        );
      })}
    </Stack.Navigator>
  );
}

/** For screens and tabs that start afresh each time they are entered. */
export function InFront({children}: {children: ReactElement}) {
  return useIsFocused() ? children : null;
}

const onlyInFront = ({children}: {children: ReactElement}) => <InFront>{children}</InFront>;
