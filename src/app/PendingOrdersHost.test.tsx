import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {signInAs} from '@test/signIn';
import {startAsStoreOwner, type OwnerSandbox} from '@test/storeOwner';
import {Actions} from '@/actions/actions';
import {Hosts} from '@/components/hosts/Hosts';
import {Strings} from '@/languages/strings';
import {announceNewOrder} from '@/screens/vendor/pending/pendingOrders';
import {ActionTypes} from '@/store/actionTypes';
import {restoreStore} from '@/store/restore';
import {selectSignedIn} from '@/store/selectors';
import {AppStore, dispatch} from '@/store/store';
import {PendingOrdersHost} from './PendingOrdersHost';

let sandbox: OwnerSandbox;

beforeEach(async () => {
  sandbox = await startAsStoreOwner();
  const initialMetrics = {
    frame: {x: 0, y: 0, width: 375, height: 812},
    insets: {top: 0, left: 0, right: 0, bottom: 0},
  };
  render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <Provider store={AppStore}>
        <Hosts>
          <PendingOrdersHost />
        </Hosts>
      </Provider>
    </SafeAreaProvider>,
  );
});
afterEach(() => expect(sandbox.invalidRequests).toEqual([]));

const expireSession = async () => {
  sandbox.network.rules.push({path: '/my_pending_orders', kind: 'sessionExpired', times: 1});
  await Actions.allPendingOrders().catch(() => undefined);
};

/** The home page is still that of a guest when the session expires. */
async function expireBeforeHomeLoads() {
  Actions.userLogout();
  await Actions.homeData({type: 'delivery'});
  await signInAs('omar@example.com');
  await expireSession();
}

const restart = () => {
  dispatch(ActionTypes.CLEAR_REDUX_STATE, undefined);
  restoreStore(false);
};

test('an order whose acceptance met an expired session is shown again after signing in', async () => {
  const {number} = sandbox.placeOrder();
  act(() => announceNewOrder({prompt: true}));
  await screen.findByText(`#${number}`);
  sandbox.network.rules.push({path: '/update/order/status', kind: 'sessionExpired', times: 1});
  await act(async () => fireEvent.press(screen.getAllByRole('button', {name: Strings.ACCEPT})[0]!));
  await waitFor(() => expect(selectSignedIn(AppStore.getState())).toBe(false));
  await waitFor(() => expect(screen.queryByText(`#${number}`)).toBeNull());
  await act(() => signInAs('omar@example.com'));
  await screen.findByText(`#${number}`);
  expect(screen.getAllByRole('button', {name: Strings.ACCEPT})[0]).toBeEnabled();
});

test('after a customer’s expired session, nobody’s pending orders are loaded', async () => {
  await act(() => signInAs('lena@example.com'));
  await act(() => Actions.homeData({type: 'delivery'}));
  await act(expireSession);
  sandbox.calls.length = 0;
  await act(() => signInAs('lena@example.com'));
  expect(sandbox.calls.join()).not.toContain('/my_pending_orders');
});

test.each<[string, boolean, () => unknown]>([
  ['the session has expired', true, expireSession],
  ['the session has expired and the app has restarted', true, () => expireSession().then(restart)],
  ['continuing as a guest', true, () => expireSession().then(Actions.userLogout)],
  ['a session that expired before the home page had loaded', true, expireBeforeHomeLoads],
  ['signing out', false, Actions.userLogout],
])('after %s, signing in shows an order that arrived meanwhile: %s', async (_, isShown, end) => {
  await act(async () => void (await end()));
  sandbox.calls.length = 0;
  const {number} = sandbox.placeOrder();
  act(() => announceNewOrder({prompt: true}));
  await act(() => signInAs('omar@example.com'));
  if (isShown) await screen.findByText(`#${number}`);
  else expect(sandbox.calls.join()).not.toContain('/my_pending_orders');
});
