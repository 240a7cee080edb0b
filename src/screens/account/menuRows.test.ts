import {initialState, type RootState} from '@/store/state';
import {menuRows} from './menuRows';

type Case = {layout?: number; signedIn?: boolean; subscription_mode?: string; is_admin?: number};

function visibleRows({layout = 1, signedIn = true, subscription_mode, is_admin}: Case) {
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
  return menuRows.filter(({isVisible}) => isVisible?.(state) ?? true).map(({label}) => label);
}

const guest = ['LINKS', 'SETTINGS', 'CONTACT_US'];
const taxiUser = ['MY_PROFILE', 'LOYALTYPOINTS', 'WALLET', 'SHARE_APP', ...guest];
const customer = [...taxiUser, 'MY_ORDERS', 'WISHLIST'];

test.each<[string, Case, string[]]>([
  ['a guest', {signedIn: false, subscription_mode: '1', is_admin: 1}, guest],
  ['a customer', {subscription_mode: '0'}, customer],
  ['a store owner in the taxi design', {layout: 4, is_admin: 1}, taxiUser],
  [
    'a store owner with subscriptions enabled',
    {subscription_mode: '1', is_admin: 1},
    [...customer, 'SUBSCRIPTION', 'MYSTORES'],
  ],
])('shows exactly the rows for %s', (_, options, labels) =>
  expect(visibleRows(options).sort()).toEqual([...labels].sort()),
);
