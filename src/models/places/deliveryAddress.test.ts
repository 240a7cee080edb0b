import {Actions} from '@/actions/actions';
import {selectAddressBook, selectDeliveryAddress} from '@/store/selectors';
import {getItem} from '@/store/storage';
import {AppStore} from '@/store/store';
import {startSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {
  addDeliveryAddress,
  fetchAddressBook,
  setDeliveryAddress,
  syncPrimaryAddress,
} from './deliveryAddress';

describe('syncPrimaryAddress', () => {
  async function start() {
    const sandbox = startSandbox();
    await Actions.initApp();
    await signInAs('mia@example.com');
    return sandbox.db.accounts.users.find(({email}) => email === 'mia@example.com')!;
  }

  test('makes the first address primary if none is, also right after signing in', async () => {
    const {addresses} = await start();
    addresses.forEach(address => (address.is_primary = 0));
    await syncPrimaryAddress();
    expect(addresses.map(address => address.is_primary)).toEqual([1, 0, 0]);
    expect(selectDeliveryAddress(AppStore.getState())?.id).toBe(addresses[0]!.id);
  });

  test('replaces a selected address that was deleted on another device', async () => {
    const user = await start();
    await fetchAddressBook();
    Actions.saveAddress(selectAddressBook(AppStore.getState()).at(-1)!);
    user.addresses.pop();
    await syncPrimaryAddress();
    expect(selectDeliveryAddress(AppStore.getState())?.id).toBe(user.addresses[0]!.id);
  });
});

test.each([
  {path: '/addressBook', request: fetchAddressBook},
  {
    path: '/user/address',
    request: () => addDeliveryAddress({address: 'Mill Lane 1', latitude: '', longitude: '', is_primary: 1}),
  },
  {path: '/primary/address', request: () => setDeliveryAddress(selectAddressBook(AppStore.getState())[1]!)},
])('a $path response that arrives after logout stores no address', async ({path, request}) => {
  const sandbox = startSandbox();
  await Actions.initApp();
  await signInAs('mia@example.com');
  await fetchAddressBook();
  const hold = sandbox.hold(path, {when: 'after'});
  const pending = request();
  await hold.received;
  Actions.userLogout();
  hold.release();
  await expect(pending).rejects.toMatchObject({kind: 'session'});
  const state = AppStore.getState();
  expect([selectAddressBook(state), selectDeliveryAddress(state)]).toEqual([[], null]);
  expect([getItem('saveUserAddress'), getItem('saveSelectedAddress')]).toEqual([null, null]);
});
