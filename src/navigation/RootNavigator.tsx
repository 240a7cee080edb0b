import {NavigationContainer, type Theme as NavigationTheme} from '@react-navigation/native';
import type {InitialRoute} from '@/routing/initialRoute';
import {AppStore} from '@/store/store';
import {useTheme} from '@/theme/theme';
import {debugLine} from '@/utils/debug';
import {tapGuard} from '@/utils/tapGuard';
import {navigationReady, navigationRef, openRoute, getActiveTab} from '@/routing/navigate';
import {rootStack} from './rootStack';
import {Screens} from './Screens';
import {wayToUnopenedTab} from './unopenedTab';

type Props = {
  /** Where the app opens. */
  first: InitialRoute;
  /** The first screen is drawn. */
  onReady: () => void;
  onChange: () => void;
};

const whatIsOpen = () => ({page: navigationRef.getCurrentRoute()?.key, tab: getActiveTab()});
let last: Partial<ReturnType<typeof whatIsOpen>> = {};

/** Tabs may be changed as fast as one likes: what is under the finger stays. */
function pauseForNewPage() {
  const now = whatIsOpen();
  if (now.page !== last.page && now.tab === last.tab) tapGuard.begin();
  last = now;
}

/** The frame of the whole app. */
export function RootNavigator({first, onReady, onChange}: Props) {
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
      initialState={{routes: [first]}}
      navigationInChildEnabled
      onReady={() => {
        last = whatIsOpen();
        navigationReady();
        onReady();
      }}
      onStateChange={() => {
        pauseForNewPage();
        onChange();
      }}
      onUnhandledAction={action => {
        const way = wayToUnopenedTab(action, AppStore.getState());
        if (way) openRoute(way.name, way.params);
        else debugLine('leads nowhere', {action: action.type});
      }}
      documentTitle={{enabled: false}}
    >
      <Screens rows={rootStack} />
    </NavigationContainer>
  );
}
