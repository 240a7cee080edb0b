import {Actions} from '@/actions/actions';
import {selectAddressBook, selectDeliveryAddress} from '@/store/selectors';
import {getItem} from '@/store/storage';
import {AppStore} from '@/store/store';
import {startSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {addDeliveryAddress, setDeliveryAddress, fetchAddressBook} from './deliveryAddress';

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
