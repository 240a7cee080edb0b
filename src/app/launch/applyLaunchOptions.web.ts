import {Actions} from '@/actions/actions';
import {buildSettings} from '@/config';
import {languageSelection} from '@/domain/tenant/choices';
import {rootStack} from '@/navigation/rootStack';
import {findRouteInUnopenedTab} from '@/navigation/unopenedTab';
import {device} from '@/platform/device';
import {launch} from '@/platform/launch';
import {navigationRef, openRoute} from '@/routing/navigate';
import type {RouteName} from '@/routing/params';
import {restoreStore} from '@/store/restore';
import {selectUser} from '@/store/selectors';
import {setItem} from '@/store/storage';
import {AppStore} from '@/store/store';
import {whenTabsReady} from '../tabsReady';

/** Maps the `as` option to the name of a sandbox account. */
const accountNames: Record<string, string> = {customer: 'mia', owner: 'omar', new: 'nova'};

const route = (launch.preview ? 'preview' : launch.open) as RouteName | undefined;

/** Applies the URL's account, language, dark mode and route options, then starts the app. */
export function applyLaunchOptions(start: () => void) {
  const {as, language, dark} = launch;
  if (!as && !route && !language && dark === undefined) return start();
  prepareApp().then(start, error => {
    console.debug('Could not apply the launch options in the URL.', error);
    start();
  });
}

async function prepareApp() {
  const {as, language, dark} = launch;
  restoreStore(false);
  if (dark !== undefined) {
    Actions.setToggle(dark === 'system');
    Actions.setAppTheme(dark === true);
  }
  const {data: settings} = await Actions.initApp();
  if (language) storeLanguage(language, settings);
  if (as) await signIn(accountNames[as] ?? as);
  if (!route) return;
  setItem('firstTime', true); // skip the intro
  whenTabsReady(() => openWhenAvailable(route, launch.with as object | undefined));
  // Lets tests check which screen is on top.
  const publishRoute = () => (document.body.dataset.route = navigationRef.getCurrentRoute()?.name);
  whenTabsReady(publishRoute);
  navigationRef.addListener('state', publishRoute);
}

/** Some tabs, and with them their routes, exist only once the home data has loaded. */
function openWhenAvailable(name: RouteName, params: object | undefined) {
  const isAvailable = () =>
    rootStack.some(entry => entry.name === name) ||
    findRouteInUnopenedTab({type: 'NAVIGATE', payload: {name}}, AppStore.getState());
  if (isAvailable()) return openRoute(name, params);
  const unsubscribe = AppStore.subscribe(() => {
    if (!isAvailable()) return;
    unsubscribe();
    setTimeout(() => openRoute(name, params)); // after the new tab has rendered
  });
}

/** The app reads it when it starts, and then also applies its writing direction. */
function storeLanguage(code: string, settings: Parameters<typeof languageSelection>[0]) {
  const match = settings.languages?.find(({language}) => language.sort_code === code)?.language;
  if (!match) return;
  setItem('setPrimaryLanguage', languageSelection(settings, match));
  setItem('language', code);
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
