/*
 * Tests the subscriptions screen together with the payment model against a sandbox back end. Setup
 * leaves a plan paid on its hosted page with the purchase still unconfirmed, and the tests go on
 * from there. They cover late confirmation, a currency change, incomplete responses and a missing
 * payment method.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {pay} from '@/models/payment/pay';
import {planPurpose} from '@/models/payment/purposes';
import {AppStore} from '@/store/store';
import {openScreen} from '@test/openScreen';
import {payingBy, payOnPage} from '@test/payments';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {Subscriptions2} from './Subscriptions2';

// Replaces the card module with an init that does nothing, so the tests need no native card code.
// Jest moves this call above the imports, so they already get the replacement.
jest.mock('@/platform/cards', () => ({cards: {init: () => undefined}}));

let sandbox: TestSandbox;

// The order matters: the sandbox must run before the app starts, and the user must be signed in
// before paying.
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  await signInAs('nova@example.com');
  // The amount appears twice and has to agree: 490 cents is the price '4.90'.
  const draft = {...payingBy('page'), cents: 490, request: {planId: 1, slug: 'regular', price: '4.90'}};
  const {pageUrl} = (await pay(planPurpose, draft)) as {pageUrl: string};
  await payOnPage(sandbox, planPurpose.key, pageUrl);
});

test('shows the plan although the user has left the paid page before the purchase was confirmed', async () => {
  const purchase = sandbox.hold('/user/subscription/purchase');
  // Called without a draft, to finish the payment begun in the setup. It must not be awaited yet:
  // the purchase is held back, so the test would hang here.
  const finishing = pay(planPurpose);
  await purchase.received;
  await openScreen({subscriptions: () => Subscriptions2}, 'subscriptions', undefined);
  await screen.findByText(Strings.ALLSUBSCRIPTION);

  // Releasing comes before waiting for the payment, which cannot end while its response is held.
  // The screen is already open and must pick up the new plan by itself.
  purchase.release();
  await act(() => finishing);
  expect(await screen.findByText(Strings.MYSUBSCRIPTION)).toBeOnTheScreen();
});

test('loads the plans again when the currency changes while it is open', async () => {
  await openScreen({subscriptions: () => Subscriptions2}, 'subscriptions', undefined);
  await screen.findByText(Strings.ALLSUBSCRIPTION);
  act(() => Actions.updateCurrency(AppStore.getState().initBoot.currencies.all_currencies![1]!));
  // Checked without waiting, because the old list has to vanish at once and not stay until the new
  // one arrives.
  expect(screen.queryByText(Strings.ALLSUBSCRIPTION)).toBeNull();
  await screen.findByText(Strings.ALLSUBSCRIPTION);
});

test('does not take a response without the plan for a change of its price', async () => {
  // Applies to one request only, which gets an answer without data.
  sandbox.network.rules.push({path: '/user/subscription/selectPlan', kind: 'noData', times: 1});
  await expect(pay(planPurpose)).rejects.toThrow(Strings.UNEXPECTED_ERROR);
});

test('paying without a payment method keeps the plan open, so that one can be chosen', async () => {
  await openScreen({subscriptions: () => Subscriptions2}, 'subscriptions', undefined);
  fireEvent.press(await screen.findByRole('button', {name: `${Strings.SUBSCRIBE}: Family table`}));
  fireEvent.press(await screen.findByRole('button', {name: Strings.PAY}));
  await screen.findByText(Strings.PLEASE_SELECT_PAYMENT_METHOD);
  // The option can be pressed only because confirming without a method returns before the sheet is
  // closed.
  fireEvent.press(screen.getByRole('radio', {name: 'Online payment'}));
  expect(screen.getByRole('radio', {checked: true})).toBeOnTheScreen();
});

test('a plan without a price cannot be subscribed to', async () => {
  // The status is a success, so the refusal can come only from the check of the price, not from
  // the status.
  jest
    .spyOn(Actions, 'selectSpecificSubscriptionPlan')
    .mockResolvedValue({status: 'Success', data: {sub_plan: {id: 2, slug: 'family-table', price: null}}});
  await openScreen({subscriptions: () => Subscriptions2}, 'subscriptions', undefined);
  fireEvent.press(await screen.findByRole('button', {name: `${Strings.SUBSCRIBE}: Family table`}));
  await screen.findByText(Strings.UNEXPECTED_ERROR);
  expect(screen.queryByText(Strings.DEBIT_FROM)).toBeNull();
});
