import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {selectSignedIn} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {showConfirm} from '@/utils/feedback/dialogs';

/** The one door: in for a guest, out for a customer who is sure. */
export async function onLoginLogoutPress() {
  if (selectSignedIn(AppStore.getState())) {
    const isSure = await showConfirm('', Strings.LOGOUT_SURE_MSG, {no: Strings.CANCEL, yes: Strings.CONFIRM});
    if (!isSure) return;
    Actions.userLogout();
  }
  openRoute('outerScreen');
}
