import {initialState, type RootState} from '@/store/state';
import {menuRows} from './menuRows';

type Case = {layout?: number; signedIn?: boolean; subscription_mode?: string; is_admin?: number};

function rowsFor({layout = 1, signedIn = true, subscription_mode, is_admin}: Case) {
  const state: RootState = {
    ...initialState,
    auth: signedIn ? {userData: {auth_token: 'token'}} : {},
    home: {...initialState.home, appMainData: {is_admin}},
    initBoot: {
      ...initialState.initBoot,
      appStyle: {fontSizeData: {}, homePageLayout: layout},
      appData: {profile: {code: '', company_name: '', preferences: {subscription_mode}}},
    },
  };
  return menuRows.filter(({isFor}) => isFor?.(state) ?? true).map(({label}) => label);
}

const everybody = ['LINKS', 'SETTINGS', 'CONTACT_US'];
const rider = ['MY_PROFILE', 'LOYALTYPOINTS', 'WALLET', 'SHARE_APP', ...everybody];
const customer = [...rider, 'MY_ORDERS', 'WISHLIST'];

test.each<[string, Case, string[]]>([
  ['a guest', {signedIn: false, subscription_mode: '1', is_admin: 1}, everybody],
  ['a customer', {subscription_mode: '0'}, customer],
  ['a rider who owns a shop', {layout: 4, is_admin: 1}, rider],
  [
    'a shop owner where plans are sold',
    {subscription_mode: '1', is_admin: 1},
    [...customer, 'SUBSCRIPTION', 'MYSTORES'],
  ],
])('%s finds what is for them, and nothing else', (_, who, labels) =>
  expect(rowsFor(who).sort()).toEqual([...labels].sort()),
);
