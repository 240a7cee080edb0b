/*
 * Carries out the launch options found in the address and then calls `start`, even if a step
 * fails. `arrange` restores the store first, then applies the theme, loads the settings, and
 * handles the language, the account and the screen in that order. The language step needs the
 * loaded settings.
 */
import {Actions} from '@/actions/actions';
import {buildSettings} from '@/config';
import {languageSelection} from '@/domain/tenant/choices';
import {isRightToLeft} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import type {RouteName} from '@/routing/routes';
import {app} from '@/platform/app';
import {device} from '@/platform/device';
import {launch} from '@/platform/launch';
import {restoreStore} from '@/store/restore';
import {selectUser} from '@/store/selectors';
import {setItem} from '@/store/storage';
import {AppStore} from '@/store/store';
import {withTabs} from '../afterStart';

/** Who the people of the sandbox are to the app. */
const roles: Record<string, string> = {customer: 'mia', owner: 'omar', new: 'nova'};

/** Does what the address asks for, then starts: signed in, in a language, in the dark, on a certain screen. */
export function prepare(start: () => void) {
  const {as, open, language, dark} = launch;
  // `dark` is compared with `undefined` because `false` is a request too.
  if (!as && !open && !language && dark === undefined) return start();
  // Passing both handlers to one `then` means that an error thrown by `start` itself does not call
  // `start` again.
  arrange().then(start, error => {
    console.debug('The address asks for more than there is.', error);
    start();
  });
}

async function arrange() {
  const {as, open, language, dark} = launch;
  restoreStore(false);
  if (dark !== undefined) {
    Actions.setToggle(false);
    Actions.setAppTheme(dark);
  }
  const {data: settings} = await Actions.initApp();
  if (language) chooseLanguage(language, settings);
  // `owner` becomes `omar`; a value that is not in `roles`, such as `guest`, is used as the name
  // itself.
  if (as) await signIn(roles[as] ?? as);
  if (!open) return;
  setItem('firstTime', true); // the intro would stand in the way
  withTabs(() => openRoute(open as RouteName, launch.with as object | undefined));
}

function chooseLanguage(code: string, settings: Parameters<typeof languageSelection>[0]) {
  const wanted = settings.languages?.find(({language}) => language.sort_code === code)?.language;
  if (!wanted) return;
  setItem('setPrimaryLanguage', languageSelection(settings, wanted));
  setItem('language', code);
  // For `ar` in a left-to-right app the two sides differ, so the direction is changed and the app
  // restarted. The choice is stored before that.
  if (app.isRTL() === isRightToLeft(code)) return;
  app.forceRTL(isRightToLeft(code));
  app.restart();
}

/** The sandbox tells its accounts; `guest` is nobody. */
async function signIn(name: string) {
  const isIn = selectUser(AppStore.getState())?.name?.toLowerCase().startsWith(name);
  if (isIn) return;
  Actions.userLogout();
  if (name === 'guest') return;
  const origin = launch.origin ?? buildSettings.backEnd;
  const {accounts, password} = await (await fetch(`${origin}/sandbox/state`)).json();
  // If no account matches, the destructuring throws, and `prepare` logs the error and starts the
  // app signed out.
  const {email} = accounts.find((account: {name: string}) => account.name.toLowerCase().startsWith(name));
  const names = {device_type: device.platform, device_token: device.uniqueId, fcm_token: device.uniqueId};
  await Actions.login({email, password, ...names});
}
