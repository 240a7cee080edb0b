import {useState} from 'react';
import {lockText} from '@/actions/unlessPaying';
import type {CartDetail} from '@/domain/cart/records';
import {keepTip, nextTip, tipNumber, tipOf, type Tip, type TipOffer} from '@/domain/cart/tip';
import {useAttempt} from '@/store/attempt';
import {showInfo} from '@/utils/feedback/messages';

/** The tip of this one order. Once it is part of a payment it stays as it was. */
export function useTip(cart: CartDetail | null | undefined) {
  const attempt = useAttempt();
  const [chosen, setChosen] = useState<Tip>(null);
  const tip = attempt ? tipOf(attempt.tip, cart?.tip) : chosen;
  const change = (next: Tip) => (attempt ? showInfo(lockText(attempt)) : setChosen(next));
  return {
    chosen: tip,
    amount: tipNumber(tip),
    tap: (offer: TipOffer | 'custom') => change(nextTip(tip, offer)),
    type: (amount: string) => change({offer: 'custom', amount}),
    /** The cart has changed: the tip goes with it. */
    follow: (next: CartDetail | null) => setChosen(old => next && keepTip(old, next.tip)),
  };
}

export type TipModel = ReturnType<typeof useTip>;
