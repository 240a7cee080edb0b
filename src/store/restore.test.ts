import {storage} from '@/platform/storage';
import {restoreStore} from './restore';
import {initialState} from './state';
import {AppStore} from './store';

const settings = {
  appData: {profile: {code: 'a00001', preferences: {}}},
  themeColors: {primary_color: '#112233'},
  appStyle: {fontSizeData: {}, homePageLayout: 3},
};

const restored = (stored: Record<string, string>, phoneIsDark = false) => {
  Object.entries(stored).forEach(([key, text]) => storage.set(key, text));
  restoreStore(phoneIsDark);
  return AppStore.getState();
};

test('nothing stored changes nothing', () => expect(restored({})).toEqual(initialState));

test('a value that cannot be read costs only itself', () => {
  const state = restored({
    appData: JSON.stringify(settings),
    location: '{"address": "Lind',
    cartItemCount: '""', // what a sign-out leaves
    saveUserAddress: '{}',
    dine_in_type: '"by drone"',
    searchResult: '[{"id": 1}]',
  });
  expect(state.initBoot).toMatchObject({...settings, allAddresss: [], searchText: [{id: 1}]});
  expect(state.home).toEqual(initialState.home);
  expect(state.cart).toEqual(initialState.cart);
});

test.each([
  {why: 'the phone decides', stored: {istoggle: '"true"', theme: '"false"'}, phoneIsDark: true, dark: true},
  {why: 'the phone is light', stored: {istoggle: '"true"', theme: '"true"'}, phoneIsDark: false, dark: false},
  {
    why: 'the user chose dark',
    stored: {istoggle: '"false"', theme: '"true"'},
    phoneIsDark: false,
    dark: true,
  },
  {why: 'the user never chose', stored: {}, phoneIsDark: true, dark: false},
])('appearance: $why', ({stored, phoneIsDark, dark}) => {
  expect(restored(stored as Record<string, string>, phoneIsDark).initBoot.themeColor).toBe(dark);
});

test('a user without a token is a guest', () => {
  const user = JSON.stringify({name: 'Mia'});
  expect(restored({userData: user}).auth.userData).toBeUndefined();
  expect(restored({userData: user, auth_token: 'abc'}).auth.userData).toEqual({
    name: 'Mia',
    auth_token: 'abc',
  });
});
