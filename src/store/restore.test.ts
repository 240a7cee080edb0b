import {buildSettings} from '@/config';
import {storage} from '@/platform/storage';
import {restoreStore} from './restore';
import {initialState} from './state';
import {AppStore} from './store';

const settings = {
  appData: {profile: {code: 'a00001', preferences: {}}},
  themeColors: {primary_color: '#112233'},
  appStyle: {fontSizeData: {}, homePageLayout: 3},
};

const restored = (stored: Record<string, string>, systemIsDark = false) => {
  Object.entries(stored).forEach(([key, text]) => storage.set(key, text));
  restoreStore(systemIsDark);
  return AppStore.getState();
};

test('empty storage leaves the initial state', () => expect(restored({})).toEqual(initialState));

test('a corrupt value does not discard the others', () => {
  const state = restored({
    appData: JSON.stringify(settings),
    location: '{"address": "Lind',
    cartItemCount: '""', // valid JSON of the wrong type
    saveUserAddress: '{}',
    dine_in_type: '"by drone"',
    searchResult: '[{"id": 1}]',
  });
  expect(state.initBoot).toMatchObject({...settings, allAddresss: [], searchText: [{id: 1}]});
  expect(state.home).toEqual(initialState.home);
  expect(state.cart).toEqual(initialState.cart);
});

test.each([
  {
    title: 'follows a dark system setting',
    stored: {istoggle: '"true"', theme: '"false"'},
    systemIsDark: true,
    dark: true,
  },
  {
    title: 'follows a light system setting',
    stored: {istoggle: '"true"', theme: '"true"'},
    systemIsDark: false,
    dark: false,
  },
  {
    title: 'the user chose dark',
    stored: {istoggle: '"false"', theme: '"true"'},
    systemIsDark: false,
    dark: true,
  },
  {title: 'the user never chose', stored: {}, systemIsDark: true, dark: false},
])('appearance: $title', ({stored, systemIsDark, dark}) => {
  expect(restored(stored as Record<string, string>, systemIsDark).initBoot.themeColor).toBe(dark);
});

test('a user without a token is a guest', () => {
  const user = JSON.stringify({name: 'Mia'});
  expect(restored({userData: user}).auth.userData).toBeUndefined();
  expect(restored({userData: user, auth_token: 'abc'}).auth.userData).toEqual({
    name: 'Mia',
    auth_token: 'abc',
  });
});

test.each([
  {
    title: 'drops the settings, the user and the searches',
    savedCode: '',
    expected: [undefined, undefined, 0],
  },
  {title: 'keeps them if the code was saved', savedCode: 'a00001', expected: ['a00001', 'Mia', 1]},
])('an update to another tenant $title', ({savedCode, expected}) => {
  restored({});
  buildSettings.shortCode = 'b00002';
  const {initBoot, auth} = restored({
    appData: JSON.stringify(settings),
    userData: JSON.stringify({name: 'Mia'}),
    auth_token: 'abc',
    searchResult: '[{"id": 1}]',
    saveShortCode: JSON.stringify(savedCode),
  });
  buildSettings.shortCode = 'a00001';
  expect([initBoot.appData.profile?.code, auth.userData?.name, initBoot.searchText.length]).toEqual(expected);
});
