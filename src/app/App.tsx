import {useState} from 'react';
import {Appearance} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {Hosts} from '@/components/hosts/Hosts';
import {firstStop} from '@/domain/tenant/firstStop';
import {RootNavigator} from '@/navigation/RootNavigator';
import {restoreStore} from '@/store/restore';
import {getItem} from '@/store/storage';
import {AppStore} from '@/store/store';
import {Direction} from './Direction';

/** What was remembered is back before the first frame: later starts open right at the tabs. */
function start() {
  restoreStore(Appearance.getColorScheme() === 'dark');
  return firstStop(AppStore.getState().initBoot.appData, getItem('firstTime') === true);
}

export function App() {
  const [first] = useState(start);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <Provider store={AppStore}>
        <Direction>
          <Hosts>
            <RootNavigator first={first} />
          </Hosts>
        </Direction>
      </Provider>
    </SafeAreaProvider>
  );
}
