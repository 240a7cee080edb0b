import type {CartDetail} from '@/domain/cart/records';
import {updateTip, nextTip, tipAmount, tipFromAmount, type Tip, type TipOption} from '@/domain/cart/tip';
import {Strings} from '@/languages/strings';
import {changeOrderEntries, useOrderEntries} from '@/models/cart/orderEntries';
import {getCartAttempt, useCartAttempt} from '@/store/attempt';
import {showInfo} from '@/utils/feedback/messages';

/** The tip for the current order. It cannot be changed while a payment is pending. */
export function useTip(cart: CartDetail | null | undefined) {
  const attempt = useCartAttempt();
  const entries = useOrderEntries(cart);
  // 10 % stays 10 % of a total that has changed.
  const tip = attempt
    ? tipFromAmount(attempt.request.tip, cart?.tip)
    : updateTip(entries.tip ?? null, cart?.tip);

  function change(next: Tip) {
    if (getCartAttempt()) showInfo(Strings.CART_LOCKED);
    else if (cart) changeOrderEntries(cart, {tip: next});
  }

  return {
    selected: tip,
    amount: tipAmount(tip),
    select: (option: TipOption | 'custom') => change(nextTip(tip, option)),
    setCustomAmount: (amount: string) => change({option: 'custom', amount}),
  };
}

export type TipModel = ReturnType<typeof useTip>;
