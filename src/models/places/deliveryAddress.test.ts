import {Actions} from '@/actions/actions';
import {selectAddressBook, selectDeliveryAddress} from '@/store/selectors';
import {getItem} from '@/store/storage';
import {AppStore} from '@/store/store';
import {startSandbox} from '../../../tools/jest/sandbox';
import {addDeliveryAddress, deliverTo, readAddressBook} from './deliveryAddress';

const device = {device_type: 'ios', device_token: 'phone', fcm_token: 'phone'} as const;

test.each([
  {path: '/addressBook', work: readAddressBook},
  {
    path: '/user/address',
    work: () => addDeliveryAddress({address: 'Mill Lane 1', latitude: '', longitude: '', is_primary: 1}),
  },
  {path: '/primary/address', work: () => deliverTo(selectAddressBook(AppStore.getState())[1]!)},
])('whoever comes next finds no address that $path answered for the last one', async ({path, work}) => {
  const sandbox = startSandbox();
  await Actions.initApp();
  await Actions.login({email: 'mia@example.com', password: 'secret1', ...device});
  await readAddressBook();
  sandbox.trouble.rules.push({path, kind: 'slow', delay: 50, times: 1});
  const late = work();
  Actions.userLogout();
  await expect(late).rejects.toMatchObject({kind: 'session'});
  const state = AppStore.getState();
  expect([selectAddressBook(state), selectDeliveryAddress(state)]).toEqual([[], null]);
  expect([getItem('saveUserAddress'), getItem('saveSelectedAddress')]).toEqual([null, null]);
});
