import {Strings} from '@/languages/strings';
import {links} from '@/platform/links';
import {AppStore} from '@/store/store';
import {showAlert} from '@/utils/feedback/dialogs';

/** Opens the share sheet with the tenant's link. */
export function shareApp() {
  const {domain_link} = AppStore.getState().initBoot.appData;
  if (domain_link) links.share(`${domain_link}/share`);
  else showAlert('', 'link not found', [{text: Strings.OK}]);
}
