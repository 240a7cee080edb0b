import {Actions} from '@/actions/actions';
import type {LanguageOption} from '@/domain/tenant/settings';
import {changeLaguage, isRightToLeft, Strings} from '@/languages/strings';
import {app} from '@/platform/app';
import {setItem} from '@/store/storage';
import {AppStore} from '@/store/store';
import {showError} from '@/utils/feedback/messages';

/**
 * Makes a language of the tenant the app's own and starts the app anew in it. A language that the app has already, or
 * that has no code, changes nothing. `beforeRestart` lets go of what a restart would tear off.
 */
export async function switchLanguage(
  wanted: Pick<LanguageOption, 'id'>,
  beforeRestart?: () => Promise<unknown>,
) {
  const {languages} = AppStore.getState().initBoot;
  const language = languages.all_languages?.find(({id}) => String(id) === String(wanted.id));
  if (!language || language.sort_code === languages.primary_language?.sort_code) return;
  if (!language.sort_code) return showError(Strings.SELECT);

  setItem('setPrimaryLanguage', {...languages, primary_language: language});
  setItem('language', language.sort_code);
  Actions.updateLanguage(language);
  app.forceRTL(isRightToLeft(language.sort_code));
  await beforeRestart?.().catch(() => undefined);
  changeLaguage(language.sort_code);
  app.restart();
}
