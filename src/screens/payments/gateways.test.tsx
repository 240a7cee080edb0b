import {act, fireEvent, screen} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {cartPurpose} from '@/models/checkout/cartPurpose';
import {pay} from '@/models/payment/pay';
import type {WebPageProps} from '@/platform/webPage/types';
import {navigationRef} from '@/routing/navigate';
import {gatewayTarget} from '@/routing/orderTargets';
import {currentRouteName, openScreen} from '@test/openScreen';
import {fillCart} from '@test/payments';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {Mobbex, Payfast, Square} from './gateways';

let mockPage: WebPageProps | undefined;
jest.mock('@/platform/webPage', () => ({WebPage: (props: WebPageProps) => void (mockPage = props)}));

let sandbox: TestSandbox;

beforeEach(async () => {
  mockPage = undefined;
  sandbox = startSandbox();
  await Actions.initApp();
  await signInAs('mia@example.com');
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']});
});
afterEach(() => jest.useRealTimers());

async function openGateway(id: number, code: string) {
  const option = {id, code, title: code.toUpperCase(), off_site: 1};
  const step = await pay(cartPurpose, await fillCart(sandbox, 'direct', {option}));
  if (!step || 'pageUrl' in step) throw new Error('no order');
  const {route, params} = gatewayTarget(step.result.order, step.payment)!;
  const blank = () => () => null;
  const gateways = {payfast: () => Payfast, mobbex: () => Mobbex, square: () => Square};
  await openScreen({...gateways, Cart: blank, orderSuccess: blank}, route, params);
  await wait(0);
  return step.result.order;
}

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const load = (path: string) => mockPage!.onNavigate!(`https://provider.example${path}`);

test('posts a form sorted by name, and shows success only for status 200', async () => {
  sandbox.db.tenants[0]!.name = "Basil's (new)";
  const {id, order_number} = await openGateway(6, 'payfast');
  const reference = sandbox.db.sales.payments[0]!.id;
  expect(mockPage?.body).toBe(
    `item_name=Order%20${order_number}&merchant=Basil%27s%20%28new%29&reference=${reference}`,
  );
  load('/payment/checkoutSuccess/1');
  await wait(200);
  expect(currentRouteName()).toBe('payfast');

  load('/done?status=200&order=77');
  await wait(200);
  expect(navigationRef.getRootState()?.routes).toMatchObject([
    {name: 'home'},
    {name: 'orderSuccess', params: {data: {orderDetail: {id, order_number: '77'}}}},
  ]);
  expect(sandbox.invalidRequests).toEqual([]);
});

test('acts on the first outcome after its delay, and hands a failure’s query to the cart', async () => {
  await openGateway(7, 'mobbex');
  load('/done?status=0&order=77');
  load('/done?status=200');
  await wait(2999);
  expect(currentRouteName()).toBe('mobbex');
  await wait(1);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'Cart',
    params: {data: {queryURL: 'status=0&order=77', tip: 2, isGift: false}},
  });
});

test('opens a page again that could not be loaded, but not after it has reported an outcome', async () => {
  await openGateway(7, 'mobbex');
  await act(async () => mockPage!.onError!(false));
  mockPage = undefined;
  fireEvent.press(screen.getByRole('button', {name: Strings.TRY_AGAIN}));
  expect(mockPage).toBeDefined();

  load('/done?status=200&order=77');
  await act(async () => mockPage!.onError!(false));
  expect(screen.queryByRole('button', {name: Strings.TRY_AGAIN})).toBeNull();
});

test('says so if the response has no page', async () => {
  sandbox.network.rules.push({path: '/payment/square', kind: 'noData', times: 1});
  await openGateway(13, 'square');
  await wait(100); // the loader animates out
  expect(screen.getByText(Strings.PAGE_NOT_LOADED)).toBeOnTheScreen();
  expect(screen.queryByText(Strings.LOADING)).toBeNull();
  expect(mockPage).toBeUndefined();
});

test('keeps its page, which may have been paid, when the user has to sign in again', async () => {
  await openGateway(7, 'mobbex');
  const url = mockPage!.url;
  act(() => Actions.userLogout());
  await act(async () => void (await signInAs('mia@example.com')));
  await wait(0);
  expect(mockPage?.url).toBe(url);
});
