import {useEffect} from 'react';
import {Actions} from '@/actions/actions';
import type {Vendor} from '@/domain/catalogue/vendor';
import type {HomeBanner, HomeCategory} from '@/domain/home/records';
import {bannerTarget, targetOf} from '@/routing/homeTargets';
import type {PlaceDetails} from '@/domain/place/records';
import {openTarget} from '@/routing/navigate';
import {selectSignedIn} from '@/store/selectors';
import {AppStore, useAppSelector} from '@/store/store';
import {rejectIfSessionChanged} from '@/models/requests/rejectIfSessionChanged';
import {useBusy} from '@/models/requests/useBusy';
import {useExitPrompt} from './useExitPrompt';
import {useHomePage} from './useHomePage';
import {useHomePlace} from './useHomePlace';
import {useServiceMode} from './useServiceMode';

/** What every design's home screen does: only how it looks differs. */
export function useHome(chosenPlace?: PlaceDetails) {
  const {modes, mode, chooseMode} = useServiceMode();
  const place = useHomePlace(chosenPlace);
  const page = useHomePage(mode, place.isSettled);
  const {busy, run} = useBusy();
  useExitPrompt();
  usePendingOrders();

  return {
    ...page,
    modes,
    mode,
    chooseMode,
    isRefreshing: busy,
    refresh() {
      void place.find(); // may take long under a roof: nobody waits for it
      // The settings are asked for on the way; without news the old ones hold.
      void run(() => Promise.all([page.load(), Actions.initApp().catch(() => undefined)]));
    },
    /** Takes vendors too, where they stand among the categories. */
    openCategory: (record: HomeCategory | Vendor) =>
      openTarget(targetOf(record, {from: 'home', signedIn: selectSignedIn(AppStore.getState())})),
    openBanner: (banner: HomeBanner) => openTarget(bannerTarget(banner)),
  };
}

export type HomeModel = ReturnType<typeof useHome>;

/** A store owner is shown at once what came in while the app was closed. */
function usePendingOrders() {
  const isSignedIn = useAppSelector(selectSignedIn);
  useEffect(() => {
    if (!isSignedIn) return;
    rejectIfSessionChanged(Actions.allPendingOrders({limit: 10, page: 1})).then(
      ({data}) => Actions.pendingNotifications(data?.order_list?.data),
      () => undefined, // the next start asks again
    );
  }, [isSignedIn]);
}
