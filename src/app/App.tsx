import {useEffect, useState} from 'react';
import {Appearance} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {Actions} from '@/actions/actions';
import {Hosts} from '@/components/hosts/Hosts';
import {getInitialRoute} from '@/routing/initialRoute';
import {RootNavigator} from '@/navigation/RootNavigator';
import '@/platform/back'; // from the start: in a browser it takes over the Back button
import {connectivity} from '@/platform/connectivity';
import {splash} from '@/platform/splash';
import {restoreStore} from '@/store/restore';
import {getItem} from '@/store/storage';
import {AppStore} from '@/store/store';
import {height, width} from '@/theme/sizes';
import {screensChanged} from './afterStart';
import {Direction} from './Direction';
import {NoInternetModal} from './NoInternetModal';
import {listenForPushes} from './push/push';
import {listenForTableLinks} from './tableLinks';
import {UpdateProgressModal} from './UpdateProgressModal';

/** What was remembered is back before the first frame: later starts open right at the tabs. */
function restore() {
  restoreStore(Appearance.getColorScheme() === 'dark');
  return getInitialRoute(AppStore.getState().initBoot.appData, getItem('firstTime') === true);
}

/** Everything that reaches the app from outside while it runs. */
function listen() {
  const stops = [
    connectivity.subscribe(connected => Actions.updateInternetConnection(connected)),
    listenForTableLinks(),
    listenForPushes(),
  ];
  return () => stops.forEach(stop => stop());
}

/** A browser measures its edges later; nothing would be drawn until then. */
const edges = initialWindowMetrics ?? {
  frame: {x: 0, y: 0, width, height},
  insets: {top: 0, bottom: 0, left: 0, right: 0},
};

export function App() {
  const [first] = useState(restore);
  useEffect(listen, []);

  const drawn = () => {
    splash.hide();
    screensChanged();
    // The remembered settings may be old. Nothing waits for the new ones, and equal ones change nothing.
    if (first.name !== 'shortCode') Actions.initApp().catch(() => undefined);
  };

  return (
    <SafeAreaProvider initialMetrics={edges}>
      <Provider store={AppStore}>
        <Direction>
          <Hosts>
            <RootNavigator first={first} onReady={drawn} onChange={screensChanged} />
            <UpdateProgressModal />
            <NoInternetModal />
          </Hosts>
        </Direction>
      </Provider>
    </SafeAreaProvider>
  );
}
