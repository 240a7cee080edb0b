import {currentLanguage, Strings} from '@/languages/strings';
import {ActionTypes} from '@/store/actionTypes';
import {restoreStore} from '@/store/restore';
import {selectCurrency, selectLanguage} from '@/store/selectors';
import {setItem} from '@/store/storage';
import {AppStore, put} from '@/store/store';
import {phone} from '../../tools/jest/platform/app';
import {startSandbox} from '../../tools/jest/sandbox';
import {Actions} from './actions';

const state = () => AppStore.getState();

/** The process ends; what was stored stays. */
function restart() {
  put(ActionTypes.CLEAR_REDUX_STATE, undefined);
  Strings.setLanguage('en');
  restoreStore(false);
}

beforeEach(() => {
  Strings.setLanguage('en');
  Object.assign(phone, {restarts: 0, rightToLeft: false, wanted: false});
});

test('a first start takes the tenant’s dress, currency and language, and keeps them', async () => {
  startSandbox();
  await Actions.initApp();
  const before = state().initBoot;
  expect(before.appStyle.homePageLayout).toBe(1);
  expect(selectLanguage(state())?.sort_code).toBe('en');
  expect(phone.restarts).toBe(0);
  restart();
  expect(state().initBoot).toEqual(before);
});

test('an Arabic tenant turns round with one restart', async () => {
  startSandbox();
  put(ActionTypes.APP_INIT, {
    appData: {profile: {code: 'a00007'}},
    themeColors: {},
    appStyle: {fontSizeData: {}},
  } as never);
  await Actions.initApp();
  expect(phone).toMatchObject({restarts: 1, rightToLeft: true});
  restart();
  expect(currentLanguage()).toBe('ar');
  await Actions.initApp();
  expect(phone.restarts).toBe(1);
});

test('settings that did not change redraw nothing', async () => {
  startSandbox();
  await Actions.initApp();
  const before = state().initBoot;
  await Actions.initApp();
  expect(state().initBoot).toBe(before);
});

test('a currency and a language that the tenant withdrew give way to the tenant’s own', async () => {
  startSandbox();
  await Actions.initApp();
  const own = {currency: selectCurrency(state()), language: selectLanguage(state())};
  Actions.updateCurrency({id: 999, symbol: '?', label: 'Gone', value: 'Gone'});
  Actions.updateLanguage({id: 999, sort_code: 'de', label: 'Gone', value: 'Gone'});
  Strings.setLanguage('de');
  await Actions.initApp();
  expect({currency: selectCurrency(state()), language: selectLanguage(state())}).toEqual(own);
  // Texts and writing direction change by a restart, never under the user's eyes.
  expect(phone.restarts).toBe(1);
});

test('a currency that is chosen while the settings are on their way stays', async () => {
  startSandbox();
  await Actions.initApp();
  const other = state().initBoot.currencies.all_currencies!.find(
    ({id}) => id !== selectCurrency(state())?.id,
  )!;
  const refresh = Actions.initApp();
  Actions.updateCurrency(other);
  await refresh;
  expect(selectCurrency(state())).toEqual(other);
  restart();
  expect(selectCurrency(state())).toEqual(other);
});

test('a stored value that cannot be read costs only itself', async () => {
  startSandbox();
  await Actions.initApp();
  Actions.locationData({address: 'Lindenstrasse 1', latitude: 47.3, longitude: 8.5});
  setItem('setPrimaryCurrent', 'nonsense');
  setItem('saveUserAddress', {not: 'a list'});
  restart();
  expect(state().home.location.address).toBe('Lindenstrasse 1');
  expect(state().initBoot.allAddresss).toEqual([]);
  expect(state().initBoot.appData.profile?.code).toBe('a00001');
});
