import {device} from '@/platform/device';
import {initialState, type RootState} from '@/store/state';
import {accountMenu, accountMenu2, accountMenu3} from './accountRows';

type Case = {
  layout?: number;
  signedIn?: boolean;
  subscription_mode?: string;
  is_admin?: number;
  customer_support_key?: string;
};

const menus = [accountMenu, accountMenu2, accountMenu3, accountMenu3];

function visibleRows({layout = 1, signedIn = true, is_admin, ...preferences}: Case) {
  const state: RootState = {
    ...initialState,
    auth: signedIn ? {userData: {auth_token: 'token'}} : {},
    home: {...initialState.home, appMainData: {is_admin}},
    initBoot: {
      ...initialState.initBoot,
      appStyle: {fontSizeData: {}, homePageLayout: layout},
      appData: {profile: {code: '', company_name: '', preferences}},
    },
  };
  return menus[layout - 1]!.filter(({isVisible}) => isVisible?.(state) ?? true).map(({label}) => label);
}

beforeEach(() => void jest.replaceProperty(device, 'platform', 'android'));

const guest = ['LINKS', 'SETTINGS', 'CONTACT_US'];
const taxiUser = ['LOYALTYPOINTS', 'WALLET', 'SHARE_APP', ...guest];
const customer = [...taxiUser, 'MY_ORDERS', 'WISHLIST'];
const customer3 = [...taxiUser, 'MY_ORDERS', 'FAVOURITE'];

test.each<[string, Case, string[]]>([
  ['a guest', {signedIn: false, subscription_mode: '1', is_admin: 1}, guest],
  ['a customer', {subscription_mode: '0'}, [...customer, 'MY_PROFILE', 'ATTACH_PRINTER']],
  [
    'a customer in the second design',
    {layout: 2, customer_support_key: 'key'},
    [...customer, 'ATTACH_PRINTER'],
  ],
  ['a guest in the third design', {layout: 3, signedIn: false, customer_support_key: 'key'}, guest],
  ['a customer of a tenant without support chat', {layout: 3, customer_support_key: ''}, customer3],
  [
    'a store owner in the third design',
    {layout: 3, is_admin: 1, customer_support_key: 'key'},
    [...customer3, 'ATTACH_PRINTER', 'SUPPORT', 'MYSTORES'],
  ],
  ['a store owner in the taxi design', {layout: 4, is_admin: 1}, taxiUser],
  [
    'a store owner with subscriptions enabled',
    {subscription_mode: '1', is_admin: 1},
    [...customer, 'MY_PROFILE', 'ATTACH_PRINTER', 'SUBSCRIPTION', 'MYSTORES'],
  ],
])('shows exactly the rows for %s', (_, options, labels) =>
  expect(visibleRows(options).sort()).toEqual([...labels].sort()),
);
