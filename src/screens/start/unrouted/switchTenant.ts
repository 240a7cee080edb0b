import {loadTenant} from '@/models/tenant/loadTenant';
import {resetTo} from '@/routing/navigate';
import {ActionTypes as T} from '@/store/actionTypes';
import {selectProfile} from '@/store/selectors';
import {clearTenantData} from '@/store/storage';
import {AppStore, dispatch} from '@/store/store';

/**
 * Starts the app for a typed code. The previous tenant's user and cart go first, so that the token stays with its
 * tenant.
 */
export async function switchTenant(code: string) {
  const state = AppStore.getState();
  const previous = selectProfile(state)?.code ?? state.initBoot.shortCodeStatus;
  if (previous && previous !== code) {
    clearTenantData();
    dispatch(T.USER_LOGOUT, undefined);
    dispatch(T.DELETE_SEARCH_TEXT, undefined);
  }
  const route = await loadTenant(code);
  resetTo(route.name, route.params);
}
