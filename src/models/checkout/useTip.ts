import {useState} from 'react';
import type {CartDetail} from '@/domain/cart/records';
import {updateTip, nextTip, tipAmount, tipFromAmount, type Tip, type TipOption} from '@/domain/cart/tip';
import {Strings} from '@/languages/strings';
import {getCartAttempt, useCartAttempt} from '@/store/attempt';
import {showInfo} from '@/utils/feedback/messages';

/** The tip for the current order. It cannot be changed while a payment is pending. */
export function useTip(cart: CartDetail | null | undefined) {
  const attempt = useCartAttempt();
  const [selected, setSelected] = useState<Tip>(null);
  const tip = attempt ? tipFromAmount(attempt.request.tip, cart?.tip) : selected;
  const change = (next: Tip) => (getCartAttempt() ? showInfo(Strings.CART_LOCKED) : setSelected(next));
  return {
    selected: tip,
    amount: tipAmount(tip),
    select: (option: TipOption | 'custom') => change(nextTip(tip, option)),
    setCustomAmount: (amount: string) => change({option: 'custom', amount}),
    /** Selects the tip of an order that is back in the cart. */
    restore: (amount: number, next: CartDetail | null | undefined) =>
      setSelected(tipFromAmount(amount, next?.tip)),
    /** Updates the tip for a new total, and clears it with the cart. */
    syncWithCart: (next: CartDetail | null) => setSelected(old => next && updateTip(old, next.tip)),
  };
}

export type TipModel = ReturnType<typeof useTip>;
