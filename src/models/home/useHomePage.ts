import {useEffect, useEffectEvent, useState} from 'react';
import {Actions} from '@/actions/actions';
import type {ServiceMode} from '@/domain/home/records';
import {isSet} from '@/domain/flag';
import {isKnown} from '@/domain/place/homePlace';
import {selectHomeData, selectHomeQueryKey, selectLocation, selectPreferences} from '@/store/selectors';
import {AppStore, useAppSelector} from '@/store/store';
import {useBusy} from '@/models/requests/useBusy';

/**
 * The home page for a mode and the place that is known. It is asked for when it is first shown, and again only when
 * place, mode, currency, language, user or settings are others than before. What was there last stays until then.
 */
export function useHomePage(mode: ServiceMode, isReady: boolean) {
  const question = useAppSelector(state => selectHomeQueryKey(state, mode));
  const settings = useAppSelector(state => state.initBoot.appData);
  const data = useAppSelector(selectHomeData);
  const {busy, run} = useBusy();
  const [lost, setLost] = useState<string>();

  const load = () =>
    run(() => readHomePage(mode)).then(isThere => {
      if (!isThere) setLost(question);
    });
  const ask = useEffectEvent(load);
  useEffect(() => {
    if (isReady) void ask();
  }, [isReady, question, settings]);

  /** What is there does not belong here, and what belongs here did not come. */
  const isMissing = !busy && lost === question && data.answers !== question;
  return {
    data,
    isMissing,
    /** Nothing can be shown yet. */
    isLoading: !data.answers && !isMissing,
    /** What is shown belongs to another place or mode; the right page is on its way. */
    isChanging: data.answers !== question && !isMissing,
    load,
  };
}

async function readHomePage(type: ServiceMode) {
  const state = AppStore.getState();
  const {address, latitude, longitude} = selectLocation(state);
  const place = isSet(selectPreferences(state).is_hyperlocal) ? {address, latitude, longitude} : {};
  const {reqData} = (await Actions.homeData({type, ...place})).data;
  // Whoever does not say where he is gets the place that the back end took for him.
  const {latitude: lat, longitude: lng, address: name} = reqData ?? {};
  if (lat && lng && !isKnown(selectLocation(AppStore.getState()))) {
    Actions.locationData({address: name ?? '', latitude: lat, longitude: lng});
  }
}
