import {Actions} from '@/actions/actions';
import {buildSettings} from '@/config';
import {languageSelection} from '@/domain/tenant/choices';
import {isRightToLeft} from '@/languages/strings';
import {app} from '@/platform/app';
import {device} from '@/platform/device';
import {launch} from '@/platform/launch';
import {openRoute} from '@/routing/navigate';
import type {RouteName} from '@/routing/routes';
import {restoreStore} from '@/store/restore';
import {selectUser} from '@/store/selectors';
import {setItem} from '@/store/storage';
import {AppStore} from '@/store/store';
import {whenTabsReady} from '../tabsReady';

/** Maps the `as` option to the name of a sandbox account. */
const accountNames: Record<string, string> = {customer: 'mia', owner: 'omar', new: 'nova'};

/** Applies the URL's account, language, dark mode and route options, then starts the app. */
export function applyLaunchOptions(start: () => void) {
  const {as, open, language, dark} = launch;
  if (!as && !open && !language && dark === undefined) return start();
  prepareApp().then(start, error => {
    console.debug('Could not apply the launch options in the URL.', error);
    start();
  });
}

async function prepareApp() {
  const {as, open, language, dark} = launch;
  restoreStore(false);
  if (dark !== undefined) {
    Actions.setToggle(false);
    Actions.setAppTheme(dark);
  }
  const {data: settings} = await Actions.initApp();
  if (language) applyLanguage(language, settings);
  if (as) await signIn(accountNames[as] ?? as);
  if (!open) return;
  setItem('firstTime', true); // skip the intro
  whenTabsReady(() => openRoute(open as RouteName, launch.with as object | undefined));
}

function applyLanguage(code: string, settings: Parameters<typeof languageSelection>[0]) {
  const match = settings.languages?.find(({language}) => language.sort_code === code)?.language;
  if (!match) return;
  setItem('setPrimaryLanguage', languageSelection(settings, match));
  setItem('language', code);
  if (app.isRTL() === isRightToLeft(code)) return;
  app.forceRTL(isRightToLeft(code));
  app.restart();
}

/** Signs in to a sandbox account by name. `guest` only signs out. */
async function signIn(name: string) {
  const isSignedIn = selectUser(AppStore.getState())?.name?.toLowerCase().startsWith(name);
  if (isSignedIn) return;
  Actions.userLogout();
  if (name === 'guest') return;
  const origin = launch.origin ?? buildSettings.backEnd;
  const {accounts, password} = await (await fetch(`${origin}/sandbox/state`)).json();
  const {email} = accounts.find((account: {name: string}) => account.name.toLowerCase().startsWith(name));
  const deviceFields = {
    device_type: device.platform,
    device_token: device.uniqueId,
    fcm_token: device.uniqueId,
  };
  await Actions.login({email, password, ...deviceFields});
}
