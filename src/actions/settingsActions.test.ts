/*
 * Runs the settings actions against a sandbox server and checks the store, the strings and the
 * fake app's restart count. Most tests load the settings, change something, then load again or
 * simulate a restart. The first load counts as a tenant load and later ones as refreshes, which
 * decides whether the language is applied at once.
 */
import {waitFor} from '@testing-library/react-native';
import {currentLanguage, Strings} from '@/languages/strings';
import {ActionTypes} from '@/store/actionTypes';
import {restoreStore} from '@/store/restore';
import {selectCurrency, selectLanguage} from '@/store/selectors';
import {setItem} from '@/store/storage';
import {AppStore, dispatch} from '@/store/store';
import {fakeApp} from '@test/platform/app';
import {startSandbox} from '@test/sandbox';
import {createApiClient} from '../../sandbox/apiClient';
import {Actions} from './actions';

const state = () => AppStore.getState();

/** Simulates a restart: the store is reset and rehydrated from storage. */
function restart() {
  // Clearing has to precede restoring, or the restored values would be wiped.
  dispatch(ActionTypes.CLEAR_REDUX_STATE, undefined);
  // The strings live outside the store, so they need their own reset; otherwise a language left
  // from before the restart could hide a failed restore.
  Strings.setLanguage('en');
  restoreStore(false);
}

beforeEach(() => {
  Strings.setLanguage('en');
  // The fake app is one shared object, changed in place so that every importer sees the reset.
  Object.assign(fakeApp, {restarts: 0, rightToLeft: false, pendingRightToLeft: false});
});

test('the first launch stores the tenant’s style, currency and language', async () => {
  startSandbox();
  await Actions.initApp();
  const before = state().initBoot;
  expect(before.appStyle.homePageLayout).toBe(1);
  expect(selectLanguage(state())?.sort_code).toBe('en');
  expect(fakeApp.restarts).toBe(0);
  restart();
  // Compared by content, because rehydration builds new objects.
  expect(state().initBoot).toEqual(before);
});

test('an Arabic tenant switches to right-to-left with one restart', async () => {
  startSandbox();
  // Not awaited: the promise stays pending once the app restarts, and awaiting it would hang the
  // test.
  void Actions.initApp('a00007');
  await waitFor(() => expect(fakeApp).toMatchObject({restarts: 1, rightToLeft: true}));
  restart();
  expect(currentLanguage()).toBe('ar');
  // The restored profile makes this a refresh, which returns before the direction is applied, so
  // the count stays at 1.
  await Actions.initApp();
  expect(fakeApp.restarts).toBe(1);
});

test('unchanged settings keep the same state object', async () => {
  startSandbox();
  await Actions.initApp();
  const before = state().initBoot;
  await Actions.initApp();
  // `toBe` checks identity: one needless dispatch that rebuilt the state would fail here even with
  // equal content.
  expect(state().initBoot).toBe(before);
});

test('a currency or language that is no longer offered falls back to the tenant’s default', async () => {
  startSandbox();
  await Actions.initApp();
  const defaults = {currency: selectCurrency(state()), language: selectLanguage(state())};
  Actions.updateCurrency({id: 999, symbol: '?', label: 'Gone', value: 'Gone'});
  Actions.updateLanguage({id: 999, sort_code: 'de', label: 'Gone', value: 'Gone'});
  // Switched by hand, since `updateLanguage` only dispatches the selection.
  Strings.setLanguage('de');
  await Actions.initApp();
  expect({currency: selectCurrency(state()), language: selectLanguage(state())}).toEqual(defaults);
  // The user may be filling in a form, so the next launch changes the strings.
  expect([fakeApp.restarts, currentLanguage()]).toEqual([0, 'de']);
  restart();
  expect(currentLanguage()).toBe('en');
});

test('keeps a currency selected while the settings request is in flight', async () => {
  startSandbox();
  await Actions.initApp();
  const other = state().initBoot.currencies.all_currencies!.find(
    ({id}) => id !== selectCurrency(state())?.id,
  )!;
  // Left unawaited so that the next line runs before the response is handled.
  const refresh = Actions.initApp();
  Actions.updateCurrency(other);
  await refresh;
  expect(selectCurrency(state())).toEqual(other);
  // Shows that the refresh also stored the new choice, not just kept it in memory.
  restart();
  expect(selectCurrency(state())).toEqual(other);
});

test('a corrupt stored value does not discard the others', async () => {
  startSandbox();
  await Actions.initApp();
  Actions.locationData({address: 'Lindenstrasse 1', latitude: 47.3, longitude: 8.5});
  setItem('setPrimaryCurrent', 'nonsense');
  // Two kinds of damage are covered: a plain string above, and here an object where a list
  // belongs.
  setItem('saveUserAddress', {not: 'a list'});
  restart();
  expect(state().home.location.address).toBe('Lindenstrasse 1');
  expect(state().initBoot.allAddresss).toEqual([]);
  expect(state().initBoot.appData.profile?.code).toBe('a00001');
});

/** Starts a sandbox whose settings have the given fields instead of their own. */
async function serveSettings(fields: object) {
  const {data} = await createApiClient(startSandbox()).post('/header');
  // Every later request gets this same body. Serialising drops undefined fields but keeps null, so
  // `{currencies: null, languages: undefined}` arrives with null currencies and no `languages` at
  // all.
  globalThis.fetch = (async () => Response.json({data: {...data, ...fields}})) as typeof fetch;
}

test('a language without a string table shows English and never restarts the app', async () => {
  await serveSettings({languages: [{language: {id: 77, sort_code: 'it'}, language_id: 77, is_primary: 1}]});
  await Actions.initApp();
  restart();
  // The second load covers the refresh path as well; the selection keeps id 77 while the strings
  // stay English.
  await Actions.initApp();
  expect([currentLanguage(), selectLanguage(state())?.id, fakeApp.restarts]).toEqual(['en', 77, 0]);
});

test('starts without currencies and languages', async () => {
  await serveSettings({currencies: null, languages: undefined});
  await Actions.initApp();
  expect(state().initBoot.appData.profile?.code).toBe('a00001');
  expect(selectCurrency(state())).toBeUndefined();
});

test('layout numbers sent as text select the same design', async () => {
  // Set before the load, so that the first settings response is already affected.
  startSandbox().network.untidy = 'values';
  await Actions.initApp();
  expect(state().initBoot.appStyle).toMatchObject({homePageLayout: 1, tabBarLayout: 1});
});
