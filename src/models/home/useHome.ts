import {useEffect} from 'react';
import {Actions} from '@/actions/actions';
import {rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import type {Vendor} from '@/domain/catalogue/vendor';
import type {HomeBanner, HomeCategory} from '@/domain/home/records';
import type {resolveServiceMode} from '@/domain/home/serviceMode';
import type {PlaceDetails} from '@/domain/place/records';
import {useBusy} from '@/models/requests/useBusy';
import {bannerTarget} from '@/routing/homeTargets';
import {openTarget} from '@/routing/navigate';
import {selectSignedIn} from '@/store/selectors';
import {AppStore, useAppSelector} from '@/store/store';
import {useIsAfterFirstCommit} from '@/utils/useIsAfterFirstCommit';
import {openCategory} from './openCategory';
import {useExitPrompt} from './useExitPrompt';
import {useHomeLocation} from './useHomeLocation';
import {useHomePage} from './useHomePage';
import {useServiceMode} from './useServiceMode';

export type HomeOptions = {
  /** Chooses the service mode if the tenant no longer offers the stored one. */
  resolveMode?: typeof resolveServiceMode;
  /** Selects the rules that map a tapped category to a route. */
  tapSource?: 'home' | 'taxiHome';
  /** Always reads the device's position, and never replaces it with a saved address. */
  followsDevice?: boolean;
  skipsPendingOrders?: boolean;
};

/** The home screen's state and handlers, shared by all designs. */
export function useHome(selectedPlace?: PlaceDetails, options?: HomeOptions) {
  const {modes, mode, changeServiceMode} = useServiceMode(options?.resolveMode);
  const location = useHomeLocation(selectedPlace, options?.followsDevice);
  // The stored page shows first: starting a request also runs the HTTP client's and all actions' modules.
  const isShown = useIsAfterFirstCommit();
  const page = useHomePage(mode, location.isReady && isShown, options?.followsDevice);
  const {busy, run} = useBusy();
  useExitPrompt();
  usePendingOrders(isShown && !options?.skipsPendingOrders);

  return {
    ...page,
    modes,
    mode,
    devicePosition: location.devicePosition,
    selcetedToggle: changeServiceMode,
    isRefreshing: busy,
    handleRefresh() {
      void location.detect(); // not awaited: a GPS fix can be slow indoors
      // Also reloads the tenant's settings. If that fails, the current ones stay.
      void run(() => Promise.all([page.load(), Actions.initApp().catch(() => undefined)]));
    },
    onPressCategory: (record: HomeCategory | Vendor) => openCategory(record, options?.tapSource),
    bannerPress: (banner: HomeBanner) => openTarget(bannerTarget(banner)),
  };
}

export type HomeModel = ReturnType<typeof useHome>;

/** Shows a store owner the orders that arrived while the app was closed. */
function usePendingOrders(isEnabled: boolean) {
  const isSignedIn = useAppSelector(selectSignedIn);
  useEffect(() => {
    // The session may have expired since the last render.
    if (!isEnabled || !selectSignedIn(AppStore.getState())) return;
    const getOrders = () => AppStore.getState().pendingNotifications.pendingNotifications;
    const before = getOrders();
    rejectIfSessionChanged(Actions.allPendingOrders({limit: 10, page: 1})).then(
      ({data}) => {
        // A push may have loaded a newer list meanwhile.
        if (getOrders() === before) Actions.pendingNotifications(data?.order_list?.data ?? []);
      },
      () => undefined, // retried on the next launch
    );
  }, [isSignedIn, isEnabled]);
}
