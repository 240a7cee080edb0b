import {Actions} from '@/actions/actions';
import {loadTenant} from '@/models/tenant/loadTenant';
import {resetTo} from '@/routing/navigate';
import {selectProfile} from '@/store/selectors';
import {AppStore} from '@/store/store';

/** Starts the app for a typed code. The previous tenant's user goes first, so that the token stays with its tenant. */
export async function switchTenant(code: string) {
  const state = AppStore.getState();
  const previous = selectProfile(state)?.code ?? state.initBoot.shortCodeStatus;
  if (previous && previous !== code) {
    Actions.userLogout();
    Actions.cartItemQty({});
    Actions.saveAddress(null);
    Actions.saveAllUserAddress([]);
  }
  const route = await loadTenant(code);
  if (route) resetTo(route.name, route.params);
}
