import {Actions} from '@/actions/actions';
import type {Way} from '@/domain/payment/attempt';
import {readOutcome} from '@/domain/payment/outcome';
import type {PaymentOption} from '@/domain/payment/records';
import {cartDraft, type CartChoices} from '@/models/checkout/cartPurpose';
import {recordOutcome} from '@/models/payment/recordOutcome';
import {ActionTypes} from '@/store/actionTypes';
import {attemptSlot} from '@/store/attempt';
import {restoreStore} from '@/store/restore';
import {dispatch} from '@/store/store';
import {alerts} from '@/utils/feedback/dialogs';
import {fetchCart} from '@/models/cart/cartRequests';
import type {TestSandbox} from './sandbox';

/** The sandbox's payment option for each way to pay. */
export const OPTIONS: Record<Way, PaymentOption> = {
  direct: {id: 1, code: 'cod', title: 'Cash On Delivery', off_site: 0},
  page: {id: 3, code: 'checkout', title: 'Online payment', off_site: 1},
  card: {id: 4, code: 'stripe', title: 'Credit/Debit Card', off_site: 0},
  sheet: {id: 10, code: 'razorpay', title: 'Razorpay', off_site: 0},
};

let tokenCount = 0;

/** The part of a draft that says how it is paid. Every card token is new, as on a screen with a card field. */
export const payingBy = (way: Way) => ({
  way,
  option: OPTIONS[way],
  getCardToken: () => `tok_${++tokenCount}`,
});

/** Puts two of a product into the cart. Returns the cart, and the choices of an order with a tip of 2. */
export async function prepareCart(sandbox: TestSandbox) {
  const {variant} = sandbox.db.catalogue.products.find(each => !each.add_on.length && !each.has_inventory)!;
  const {id, sku} = variant[0]!;
  await Actions.addProductsToCart({sku, quantity: 2, product_variant_id: id, type: 'delivery'});
  const {data: cart} = await fetchCart({type: 'delivery'});
  const {data: addresses} = await Actions.getAddress();
  return {cart: cart!, addressId: addresses![0]!.id, tip: 2};
}

/** Fills the cart and returns the payment for it. */
export async function fillCart(sandbox: TestSandbox, way: Way, choices?: Partial<CartChoices>) {
  const {cart, ...order} = await prepareCart(sandbox);
  const amount = cart.total_payable_amount ?? 0;
  return cartDraft(cart, {...payingBy(way), ...order, amount, ...choices});
}

/** Presses "Pay" on the sandbox's payment page. Returns the URL that the page goes to, or null if it has closed. */
export async function payPage(sandbox: TestSandbox, pageUrl: string): Promise<string | null> {
  const headers = {'content-type': 'application/x-www-form-urlencoded'};
  const request = new Request(`${pageUrl}/answer`, {method: 'POST', headers, body: 'answer=pay'});
  return (await sandbox.fetch(request)).headers.get('location');
}

/** Pays on the page and records its outcome, as the page's screen does. A page that has closed has none. */
export async function payOnPage(sandbox: TestSandbox, key: string, pageUrl: string) {
  const url = await payPage(sandbox, pageUrl);
  if (url) recordOutcome(attemptSlot(key), readOutcome(url, 'either')!);
}

/** Answers every question in the same way. Returns the list to which their texts are added. */
export function answerQuestions(answer: 'yes' | 'no'): string[] {
  const questions: string[] = [];
  alerts.listen(({message, buttons}) => {
    questions.push(message);
    buttons[answer === 'yes' ? 1 : 0]!.onPress!();
  });
  return questions;
}

/** Resets the store and rehydrates it from storage. */
export function restart() {
  dispatch(ActionTypes.CLEAR_REDUX_STATE, undefined);
  restoreStore(false);
}

/** Moves the device's clock. Undo it with `jest.restoreAllMocks`. */
export function passTime(ms: number) {
  const later = Date.now() + ms;
  jest.spyOn(Date, 'now').mockReturnValue(later);
}
