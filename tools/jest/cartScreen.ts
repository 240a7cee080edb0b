import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import type {CartRouteParams} from '@/domain/cart/routeParams';
import {Strings} from '@/languages/strings';
import {cartScreens} from '@/screens/cart/screens';
import {addCartLine} from '@/models/cart/cartRequests';
import {selectServiceMode} from '@/store/selectors';
import {AppStore} from '@/store/store';
import type {Preferences} from '../../sandbox/db/tenants';
import {openScreen} from './openScreen';
import {OPTIONS, restart} from './payments';
import {seedOrderHistory, startSandbox, type TestSandbox} from './sandbox';
import {signInAs} from './signIn';

type CartDesign = 'Cart' | 'Cart2' | 'Cart3';

type Setup = {
  /** Null for a guest. */
  email?: string | null;
  params?: CartRouteParams;
  preferences?: Partial<Preferences>;
  /** Runs when the cart is filled, before the screen opens. */
  prepare?: (sandbox: TestSandbox) => unknown;
};

type SentRequest = {path: string; query: Record<string, string>; headers: string[]; body?: unknown};

const emptyScreen = () => () => null;

export const press = (name: string | RegExp) =>
  act(async () => void fireEvent.press(screen.getByRole('button', {name})));

/** Resolves once the cart has loaded and no request is pending. */
export const cartIsReady = () =>
  waitFor(() => {
    expect(screen.getByRole('button', {name: Strings.PLACE_ORDER})).toBeEnabled();
    expect(screen.queryByText(Strings.LOADING)).toBeNull();
  });

export async function placeOrder() {
  await cartIsReady();
  await press(Strings.PLACE_ORDER);
}

function recordRequests() {
  const requests: SentRequest[] = [];
  const send = globalThis.fetch;
  globalThis.fetch = ((input: string, init?: RequestInit) => {
    const {pathname, searchParams} = new URL(input);
    requests.push({
      path: pathname.replace('/api/v1', '').replace(/\/$/, ''),
      query: Object.fromEntries(searchParams),
      headers: [...new Headers(init?.headers).keys()],
      body: typeof init?.body === 'string' ? JSON.parse(init.body) : undefined,
    });
    return send(input, init);
  }) as typeof fetch;
  return requests;
}

/** Opens a cart with two of one product. By default the customer is signed in and has selected cash. */
export async function openCart(design: CartDesign, setup: Setup = {}) {
  const {email = 'mia@example.com', params = {selectedMethod: OPTIONS.direct}} = setup;
  const sandbox = startSandbox();
  Object.assign(sandbox.db.tenants[0]!.preferences, setup.preferences);
  await Actions.initApp();
  const seededCount = seedOrderHistory(sandbox);
  if (email) await signInAs(email);

  async function addProduct() {
    const {products} = sandbox.db.catalogue;
    const {id, sku} = products.find(product => !product.add_on.length && !product.has_inventory)!.variant[0]!;
    const type = selectServiceMode(AppStore.getState());
    await addCartLine({sku, quantity: 2, product_variant_id: id, type});
  }
  await addProduct();
  await setup.prepare?.(sandbox);

  const requests = recordRequests();
  const screens = {
    Cart: cartScreens[design],
    offers: cartScreens.Offers,
    orderSuccess: cartScreens.OrderSuccess,
    outerScreen: emptyScreen,
    verifyAccount: emptyScreen,
    allPaymentMethod: emptyScreen,
    webPayment: emptyScreen,
    payfast: emptyScreen,
    PickupTaxiOrderDetails: emptyScreen,
  };
  async function open() {
    await openScreen(screens, 'Cart', params);
    await cartIsReady();
  }
  await open();

  return {
    sandbox,
    addProduct,
    /** Ends the app and opens the cart again. */
    async restart() {
      screen.unmount();
      restart();
      await open();
    },
    newOrders: () => sandbox.db.sales.orders.slice(seededCount),
    /** The requests that the screen has sent to this path. */
    sent: (path: string) => requests.filter(request => request.path === path),
  };
}
