import {act, renderHook} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import type {CartLine} from '@/domain/cart/records';
import {startSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {fetchCart} from './cartRequests';
import {useServiceStart} from './useServiceStart';

test('a time that waits for another request while the session ends is not sent', async () => {
  const sandbox = startSandbox();
  await Actions.initApp();
  await signInAs('mia@example.com');
  const {result} = renderHook(() => useServiceStart({id: 1} as CartLine));
  act(() => result.current.chooseDay('2099-06-02'));
  const hold = sandbox.hold('/cart/product-schedule');
  act(() => result.current.chooseTime('09:30'));
  act(() => result.current.chooseTime('11:00'));
  await hold.received;
  Actions.userLogout();
  await signInAs('omar@example.com');
  hold.release();
  await act(async () => void (await fetchCart({type: 'delivery'}))); // waits for the queue
  expect(sandbox.calls.filter(call => call.includes('schedule'))).toHaveLength(1);
});
