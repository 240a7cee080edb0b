import {useEffect, useEffectEvent, useState} from 'react';
import {Actions} from '@/actions/actions';
import {isSet} from '@/domain/flag';
import type {ServiceMode} from '@/domain/home/records';
import {hasCoordinates} from '@/domain/place/homeLocation';
import {useBusy} from '@/models/requests/useBusy';
import {selectHomeData, selectHomeQueryKey, selectLocation, selectPreferences} from '@/store/selectors';
import {AppStore, useAppSelector} from '@/store/store';

/**
 * Loads the home page for a service mode and the current location. It refetches only when the location, mode, currency,
 * language, user or settings change, and keeps the previous data meanwhile. With `followsDevice`, only a hyperlocal
 * tenant's home adopts the location that the back end used.
 */
export function useHomePage(mode: ServiceMode, isReady: boolean, followsDevice = false) {
  const queryKey = useAppSelector(state => selectHomeQueryKey(state, mode));
  const settings = useAppSelector(state => state.initBoot.appData);
  const data = useAppSelector(selectHomeData);
  const loadedKey = data.queryKey;
  const {busy, run} = useBusy();
  const [failedKey, setFailedKey] = useState<string>();

  const load = () =>
    run(() => fetchHomePage(mode, followsDevice)).then(succeeded => {
      if (!succeeded) setFailedKey(queryKey);
    });
  const refetch = useEffectEvent(load);
  useEffect(() => {
    if (isReady) void refetch();
  }, [isReady, queryKey, settings]);

  /** The request for the current query failed, and the stored page belongs to another query. */
  const hasFailed = !busy && failedKey === queryKey && loadedKey !== queryKey;
  const isStale = loadedKey !== queryKey && !hasFailed;
  const [settledMode, setSettledMode] = useState(mode);
  if (!isStale && settledMode !== mode) setSettledMode(mode);
  return {
    data,
    hasFailed,
    /** True while there is no page to show. */
    isLoading: !loadedKey && !hasFailed,
    /** True while the page shown is for another location or mode and the current one is loading. */
    isStale,
    /** True from a change of service mode until its page has loaded or failed. */
    isChangingMode: settledMode !== mode,
    load,
  };
}

const isHyperlocal = () => isSet(selectPreferences(AppStore.getState()).is_hyperlocal);

/** Loads and stores the home page for the current location. */
export function requestHomePage(type: ServiceMode) {
  const {address, latitude, longitude} = selectLocation(AppStore.getState());
  return Actions.homeData({type, ...(isHyperlocal() && {address, latitude, longitude})});
}

async function fetchHomePage(type: ServiceMode, followsDevice: boolean) {
  const {reqData} = (await requestHomePage(type)).data;
  if (followsDevice && !isHyperlocal()) return;
  // Without a location of its own, the app adopts the one that the back end used. It may be the user's address.
  const {latitude: lat, longitude: lng, address: name} = reqData ?? {};
  if (lat && lng && !hasCoordinates(selectLocation(AppStore.getState()))) {
    Actions.locationData({address: name ?? '', latitude: lat, longitude: lng, isPersonal: true});
  }
}
