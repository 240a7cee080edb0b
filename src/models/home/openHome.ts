import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {selectIsTaxi} from '@/store/selectors';
import {AppStore} from '@/store/store';

/** Navigates to the tenant's home screen. The taxi design has its own route for it, and no `home`. */
export const openHome = (params?: RouteParams['home']) =>
  openRoute(selectIsTaxi(AppStore.getState()) ? 'taxiHomeScreen' : 'home', params);
