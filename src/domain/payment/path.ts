import {isSet} from '@/domain/flag';
import type {PaymentOption} from './records';

/** `order`: nothing to pay now; `page`: on a provider's page, before the order; `card`: the charge is the order. */
export type PaymentPath = 'order' | 'page' | 'card';

const CASH = 1;
const CARD = 4;

export function paymentPath({id, off_site}: Pick<PaymentOption, 'id' | 'off_site'>): PaymentPath {
  if (isSet(off_site)) return 'page';
  return id === CASH ? 'order' : 'card';
}

/** Only this method takes the card in the app. */
export const takesCard = ({id, off_site}: Pick<PaymentOption, 'id' | 'off_site'>) =>
  id === CARD && !isSet(off_site);
