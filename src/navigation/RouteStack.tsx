import {useIsFocused, useNavigation, type NavigationProp} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {Fragment, useEffect, useState, type ReactElement} from 'react';
import type {RouteParams} from '@/routing/params';
import {selectLayout, selectSignedIn} from '@/store/selectors';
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

/**
 * Signing in keeps the state: a guest who has to sign in to order must not lose what they have entered. Signing
 * out also drops the params, which may hold the user's card.
 */
function RemountOnSignOut({children}: {children: ReactElement}) {
  const navigation = useNavigation<NavigationProp<RouteParams>>();
  const isSignedIn = useAppSelector(selectSignedIn);
  const [wasSignedIn, setWasSignedIn] = useState(isSignedIn);
  const [signOutCount, setSignOutCount] = useState(0);
  if (isSignedIn !== wasSignedIn) {
    setWasSignedIn(isSignedIn);
    if (wasSignedIn) setSignOutCount(signOutCount + 1);
  }
  useEffect(() => {
    if (signOutCount) navigation.replaceParams(undefined);
  }, [navigation, signOutCount]);
  return <Fragment key={signOutCount}>{children}</Fragment>;
}

const defaultLayout = ({children}: {children: ReactElement}) => (
  <ScreenErrorBoundary>{children}</ScreenErrorBoundary>
);
const unmountOnBlurLayout = ({children}: {children: ReactElement}) =>
  defaultLayout({children: <UnmountOnBlur>{children}</UnmountOnBlur>});
const remountOnSignOutLayout = ({children}: {children: ReactElement}) =>
  defaultLayout({children: <RemountOnSignOut>{children}</RemountOnSignOut>});

function getLayout({unmountOnBlur, remountOnSignOut}: RouteEntry) {
  if (unmountOnBlur) return unmountOnBlurLayout;
  return remountOnSignOut ? remountOnSignOutLayout : defaultLayout;
}
