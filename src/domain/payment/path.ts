import {isSet} from '@/domain/flag';
import type {PaymentOption} from './records';

/** `order`: place the order directly. `page`: pay on a hosted page first. `card`: the charge places the order. */
export type PaymentPath = 'order' | 'page' | 'card';

const CASH = 1;
const CARD = 4;

export function paymentPath({id, off_site}: Pick<PaymentOption, 'id' | 'off_site'>): PaymentPath {
  if (isSet(off_site)) return 'page';
  return id === CASH ? 'order' : 'card';
}

/** True for the one option whose card details are entered in the app. */
export const takesCard = ({id, off_site}: Pick<PaymentOption, 'id' | 'off_site'>) =>
  id === CARD && !isSet(off_site);
