import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {PAGE_MS} from '@/domain/payment/attempt';
import {Strings} from '@/languages/strings';
import {cartPurpose} from '@/models/checkout/cartPurpose';
import {pay} from '@/models/payment/pay';
import type {WebPageProps} from '@/platform/webPage/types';
import {getCartAttempt} from '@/store/attempt';
import {currentRouteName, openScreen} from '@test/openScreen';
import {answerQuestions, fillCart, passTime} from '@test/payments';
import {startSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {WebPayment} from './WebPayment';

let mockPage: WebPageProps | undefined;
jest.mock('@/platform/webPage', () => ({WebPage: (props: WebPageProps) => void (mockPage = props)}));

const load = (path: string) => act(async () => mockPage!.onNavigate!(`https://provider.example${path}`));
const fail = (hasLoaded: boolean) => act(async () => mockPage!.onError!(hasLoaded));
const pressTryAgain = () =>
  act(async () => fireEvent.press(screen.getByRole('button', {name: Strings.TRY_AGAIN})));

/** Starts to pay for a cart. Returns a function that presses the cart's button again, which returns the page's URL. */
async function openPage() {
  const sandbox = startSandbox();
  await Actions.initApp();
  await signInAs('mia@example.com');
  const draft = await fillCart(sandbox, 'page');
  const press = async () => ((await pay(cartPurpose, draft)) as {pageUrl: string} | undefined)?.pageUrl;
  const screens = {Cart: () => () => null, webPayment: () => WebPayment};
  await openScreen(screens, 'webPayment', {paymentUrl: (await press())!, paymentTitle: ''});
  return press;
}

test.each<[string, () => Promise<unknown>, number]>([
  ['could not be loaded at all', () => fail(false), 0],
  ['has gone beyond its first URL', async () => [await load('/card'), await fail(false)], 1],
  ['was lost after it had loaded', () => fail(true), 1],
])('a page that %s: questions before it is opened again', async (_, lose, questionCount) => {
  await openPage();
  await lose();
  mockPage = undefined;
  const questions = answerQuestions('no');
  await pressTryAgain();
  expect(questions).toEqual(Array(questionCount).fill(Strings.PAYMENT_UNCLEAR));
  expect(mockPage === undefined).toBe(questionCount > 0);

  answerQuestions('yes');
  if (questionCount) await pressTryAgain();
  expect(mockPage).toBeDefined();
});

test('a cart is paid although the provider redirects through a URL that says "not paid"', async () => {
  const press = await openPage();
  await load('/done?status=0');
  expect(currentRouteName()).toBe('webPayment');
  await load('/confirm');
  const questions = answerQuestions('no');
  passTime(PAGE_MS);
  await press();
  expect(questions).toEqual([Strings.PAYMENT_UNCLEAR]);
  await load('/payment/checkoutSuccess/pay_1');
  expect(getCartAttempt()?.stage).toEqual({is: 'paid', transactionId: 'pay_1'});
  await waitFor(() => expect(currentRouteName()).toBe('Cart'));
});

test('a cancelled page is replaced without a question', async () => {
  const press = await openPage();
  const pageUrl = mockPage!.url;
  await load('/done?status=0');
  const questions = answerQuestions('no');
  const nextUrl = await press();
  expect(nextUrl).toMatch(/pay_/);
  expect(nextUrl).not.toBe(pageUrl);
  expect(questions).toEqual([]);
});

test('a page that was cancelled and has returned to its start may have been paid since', async () => {
  const press = await openPage();
  const {url: pageUrl, onNavigate} = mockPage!;
  await load('/done?status=0');
  await act(async () => onNavigate!(pageUrl));
  expect(await press()).toBe(pageUrl);
});

test('a page that stayed open while the session expired still returns to the cart', async () => {
  await openPage();
  act(() => Actions.userLogout());
  await act(async () => void (await signInAs('mia@example.com')));
  await load('/payment/checkoutSuccess/pay_1');
  await waitFor(() => expect(currentRouteName()).toBe('Cart'));
});
