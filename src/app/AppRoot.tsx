import {useEffect, useState} from 'react';
import {Appearance} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {Actions} from '@/actions/actions';
import {Hosts} from '@/components/hosts/Hosts';
import {applyDirection} from '@/languages/direction';
import {currentLanguage} from '@/languages/strings';
import {RootNavigator} from '@/navigation/RootNavigator';
import {app} from '@/platform/app';
import {back} from '@/platform/back';
import {connectivity} from '@/platform/connectivity';
import {splash} from '@/platform/splash';
import {reattachPrinter} from '@/printing/printerHandover';
import {initPrinter} from '@/printing/PrintQueue';
import {getInitialRoute} from '@/routing/initialRoute';
import {canGoBack, goBack} from '@/routing/navigate';
import {restoreStore} from '@/store/restore';
import {selectLanguage, selectProfile, selectSignedIn} from '@/store/selectors';
import {getItem, getText, removeItem, setItem} from '@/store/storage';
import {AppStore, useAppSelector} from '@/store/store';
import {height, width} from '@/theme/sizes';
import {useIsAfterFirstCommit} from '@/utils/useIsAfterFirstCommit';
import {Direction} from './Direction';
import {NoInternetModal} from './NoInternetModal';
import {PendingOrdersHost} from './PendingOrdersHost';
import {notificationListener} from './push/push';
import {listenForTableLinks} from './tableLinks';
import {flushTabsReadyCallbacks} from './tabsReady';
import {UpdateProgressModal} from './UpdateProgressModal';

/**
 * Applies the direction of a language that a settings refresh has stored, before the user can enter anything. Returns
 * true if that takes a restart.
 */
function needsRestartForDirection(): boolean {
  if (!selectLanguage(AppStore.getState())) return false;
  const language = currentLanguage();
  if (!applyDirection(language)) {
    removeItem('restartedForLanguage');
    return false;
  }
  // If the platform applies it only when the process starts, a second restart would not help either.
  if (getItem('restartedForLanguage') === language) return false;
  setItem('restartedForLanguage', language);
  return true;
}

/** Restores the store before the first render, so that later launches open directly on the tabs. */
function restoreAndGetInitialRoute() {
  restoreStore(Appearance.getColorScheme() === 'dark');
  return getInitialRoute(AppStore.getState().initBoot.appData, getItem('firstTime') === true);
}

/** Restarts the app if its writing direction has changed. Returns true until then, or until the restart has failed. */
function useDirectionRestart(): boolean {
  const [isRestarting, setIsRestarting] = useState(needsRestartForDirection);
  useEffect(() => {
    if (isRestarting) void app.restart().then(() => setIsRestarting(false));
  }, [isRestarting]);
  return isRestarting;
}

function handleBackPress() {
  if (!canGoBack()) return false;
  goBack();
  return true;
}

function subscribeToPlatformEvents() {
  back.setFallback(handleBackPress);
  const unsubscribes = [
    connectivity.subscribe(connected => Actions.updateInternetConnection(connected)),
    listenForTableLinks(),
    notificationListener(),
  ];
  return () => unsubscribes.forEach(unsubscribe => unsubscribe());
}

/** What runs beside the screens. It starts after the first frame, which it would otherwise delay. */
function BackgroundWork() {
  const [hasStoredSettings] = useState(() => selectProfile(AppStore.getState()) !== undefined);
  const hasStarted = useIsAfterFirstCommit();
  useEffect(() => {
    if (!hasStarted) return;
    if (getText('autoConnectEnabled')) void reattachPrinter();
    // If the settings are unchanged, nothing re-renders.
    if (hasStoredSettings) Actions.initApp().catch(() => undefined);
    return subscribeToPlatformEvents();
  }, [hasStarted, hasStoredSettings]);

  const isSignedIn = useAppSelector(selectSignedIn);
  useEffect(() => {
    if (hasStarted && isSignedIn && getText('receiptJobs')) void initPrinter();
  }, [hasStarted, isSignedIn]);

  if (!hasStarted) return null;
  return (
    <>
      <PendingOrdersHost />
      <UpdateProgressModal />
      <NoInternetModal />
    </>
  );
}

/** The browser measures its safe area asynchronously, and nothing would render until then. */
const initialMetrics = initialWindowMetrics ?? {
  frame: {x: 0, y: 0, width, height},
  insets: {top: 0, bottom: 0, left: 0, right: 0},
};

export function AppRoot() {
  const [initialRoute] = useState(restoreAndGetInitialRoute);
  const isRestarting = useDirectionRestart();
  if (isRestarting) return null; // the splash screen stays

  const handleReady = () => {
    splash.hide();
    flushTabsReadyCallbacks();
  };

  return (
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <Provider store={AppStore}>
        <Direction>
          <Hosts>
            <RootNavigator
              initialRoute={initialRoute}
              onReady={handleReady}
              onStateChange={flushTabsReadyCallbacks}
            />
            <BackgroundWork />
          </Hosts>
        </Direction>
      </Provider>
    </SafeAreaProvider>
  );
}
