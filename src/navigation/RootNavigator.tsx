import {NavigationContainer, type Theme as NavigationTheme} from '@react-navigation/native';
import type {InitialRoute} from '@/routing/initialRoute';
import {flushPendingNavigation, navigationRef, openTarget, getActiveTab} from '@/routing/navigate';
import {AppStore} from '@/store/store';
import {useTheme} from '@/theme/theme';
import {debugLog} from '@/utils/debug';
import {tapGuard} from '@/utils/tapGuard';
import {rootStack} from './rootStack';
import {RouteStack} from './RouteStack';
import {findRouteInUnopenedTab} from './unopenedTab';

type Props = {
  initialRoute: InitialRoute;
  /** Called once the first screen has rendered. */
  onReady: () => void;
  onStateChange: () => void;
};

const getFocusedRoute = () => ({key: navigationRef.getCurrentRoute()?.key, tab: getActiveTab()});
let previous: Partial<ReturnType<typeof getFocusedRoute>> = {};

/**
 * Guards against double taps when a new screen opens. Tab switches are exempt, because the tab bar stays in
 * place.
 */
function guardTapsOnScreenChange() {
  const current = getFocusedRoute();
  if (current.key !== previous.key && current.tab === previous.tab) tapGuard.begin();
  previous = current;
}

export function RootNavigator({initialRoute, onReady, onStateChange}: Props) {
  const {dark, primary, background, surface, text, border, danger, fonts} = useTheme();
  const font = (fontFamily: string) => ({fontFamily, fontWeight: 'normal' as const});
  const theme: NavigationTheme = {
    dark,
    colors: {primary, background, card: surface, text, border, notification: danger},
    fonts: {
      regular: font(fonts.regular),
      medium: font(fonts.medium),
      bold: font(fonts.bold),
      heavy: font(fonts.bold),
    },
  };
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      initialState={{routes: [initialRoute]}}
      navigationInChildEnabled
      onReady={() => {
        previous = getFocusedRoute();
        flushPendingNavigation();
        onReady();
      }}
      onStateChange={() => {
        guardTapsOnScreenChange();
        onStateChange();
      }}
      onUnhandledAction={action => {
        const target = findRouteInUnopenedTab(action, AppStore.getState());
        if (target) openTarget(target);
        else debugLog('unhandled navigation action', {action: action.type});
      }}
      documentTitle={{enabled: false}}
    >
      <RouteStack routes={rootStack} />
    </NavigationContainer>
  );
}
