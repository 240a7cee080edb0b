import type {Numeric} from '@/domain/flag';
import {cents, fromCents} from '@/domain/money';
import {normalizeInput} from '@/utils/text';
import type {CartDetail} from './records';

export type TipOption = {label: string; value: Numeric};

/** A suggested tip, or a custom amount as typed. */
export type Tip = {option: TipOption | 'custom'; amount: Numeric} | null;

/** Returns the tip rounded to cents, or 0 unless it is finite and positive. Accepts a comma and Arabic digits. */
export function tipAmount(tip: Tip): number {
  const amount = Number(normalizeInput(String(tip?.amount ?? '')).replace(',', '.'));
  return Number.isFinite(amount) && amount > 0 ? fromCents(cents(amount)) : 0;
}

export const isTipSelected = (tip: Tip, option: TipOption | 'custom'): boolean =>
  tip !== null &&
  (option === 'custom' || tip.option === 'custom'
    ? tip.option === option
    : tip.option.value === option.value);

/** Tapping the selected option deselects it. Tapping "custom" always starts with an empty amount. */
export function nextTip(tip: Tip, tapped: TipOption | 'custom'): Tip {
  if (tapped === 'custom') return {option: 'custom', amount: ''};
  return isTipSelected(tip, tapped) ? null : {option: tapped, amount: tapped.value};
}

/** Re-selects the tip after the cart's total has changed: 10 % stays 10 %, of the new total. */
export function updateTip(tip: Tip, options: CartDetail['tip']): Tip {
  if (!tip || tip.option === 'custom') return tip;
  const {label} = tip.option;
  const sameLabel = options?.filter(each => each.label === label) ?? [];
  const option = sameLabel.find(each => isTipSelected(tip, each)) ?? sameLabel[0];
  return option ? {option, amount: option.value} : null;
}

/** Maps the amount of a pending payment to one of the current options, or else to a custom tip. */
export function tipFromAmount(amount: number, options: CartDetail['tip']): Tip {
  if (!amount) return null;
  const option = options?.find(each => Number(each.value) === amount);
  return option ? {option, amount: option.value} : {option: 'custom', amount: String(amount)};
}
