/*
 * Turns the cart and the customer's choices into the draft that starts a payment, adding what the
 * design's options call for. The service mode is read from the store at the moment of the call.
 */
import type {CartDetail} from '@/domain/cart/records';
import {selectServiceMode} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {cartDraft, type CartChoices} from './cartPurpose';
import type {CheckoutOptions} from './checkoutOptions';

type Choices = Pick<CartChoices, 'option' | 'addressId' | 'tip' | 'beforePaying' | 'getCardToken'> & {
  /**
   * Split off from the other choices because it is sent as 1 or 0 among the order fields, and only
   * with an `extended` order.
   */
  isGift: boolean;
};

/** Like `cartDraft`, with the payment rule, order fields and headers of one design. */
export function designDraft(
  cart: CartDetail,
  {paymentRule, order, cartHeaders}: CheckoutOptions,
  {isGift, ...choices}: Choices,
) {
  const extension = {
    fields: {type: selectServiceMode(AppStore.getState()), is_gift: isGift ? 1 : 0},
    headers: {groups: ['base', 'place']},
  } as const;
  // Later spreads win: a field returned by the payment rule replaces the choice of the same name.
  // A `basic` order gets no `extension`.
  return cartDraft(cart, {
    ...choices,
    ...paymentRule(choices.option, cart.total_payable_amount, choices.tip),
    ...(order === 'extended' ? extension : {}),
    cartHeaders,
  });
}
