import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {openRoute, resetRoutes} from '@/routing/navigate';
import {selectSignedIn} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {showConfirm} from '@/utils/feedback/dialogs';

/** Opens the landing screen. A signed-in user is first asked to confirm, and logged out. */
export async function onLoginLogoutPress() {
  if (selectSignedIn(AppStore.getState())) {
    const confirmed = await showConfirm('', Strings.LOGOUT_SURE_MSG, {
      no: Strings.CANCEL,
      yes: Strings.CONFIRM,
    });
    if (!confirmed) return;
    Actions.userLogout();
    // New tabs below: the mounted screens and their params hold the user's data.
    return resetRoutes([{name: 'tabRoutes'}, {name: 'outerScreen'}]);
  }
  openRoute('outerScreen');
}
