import {Strings} from '@/languages/strings';
import {links} from '@/platform/links';
import {AppStore} from '@/store/store';
import {showAlert} from '@/utils/feedback/dialogs';

/** Tells friends where the shop is. */
export function shareApp() {
  const {domain_link} = AppStore.getState().initBoot.appData;
  if (domain_link) links.share(`${domain_link}/share`);
  else showAlert('', 'link not found', [{text: Strings.OK}]);
}
