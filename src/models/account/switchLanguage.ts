import {Actions} from '@/actions/actions';
import type {LanguageOption} from '@/domain/tenant/settings';
import {applyDirection} from '@/languages/direction';
import {changeLaguage, Strings} from '@/languages/strings';
import {app} from '@/platform/app';
import {setItem} from '@/store/storage';
import {AppStore} from '@/store/store';
import {showError} from '@/utils/feedback/messages';

/**
 * Saves one of the tenant's languages and restarts the app in it. Changes nothing if the language is already active or
 * has no code. `beforeRestart` can release resources that the restart would otherwise cut off.
 */
export async function switchLanguage(
  target: Pick<LanguageOption, 'id'>,
  beforeRestart?: () => Promise<unknown>,
) {
  const {languages} = AppStore.getState().initBoot;
  const language = languages.all_languages?.find(({id}) => String(id) === String(target.id));
  if (!language || language.sort_code === languages.primary_language?.sort_code) return;
  if (!language.sort_code) return showError(Strings.SELECT);

  setItem('setPrimaryLanguage', {...languages, primary_language: language});
  setItem('language', language.sort_code);
  setItem('skipsLaunchLink', true); // the restarted app is given the same link again
  Actions.updateLanguage(language);
  applyDirection(language.sort_code);
  await beforeRestart?.().catch(() => undefined);
  changeLaguage(language.sort_code);
  void app.restart();
}
