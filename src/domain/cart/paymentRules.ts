import type {Numeric} from '@/domain/flag';
import {cents, fromCents} from '@/domain/money';
import type {Way} from '@/domain/payment/attempt';
import {isCash, isHosted, isRazorpay, takesCard} from '@/domain/payment/options';
import type {PaymentOption} from '@/domain/payment/records';

/** Decides how a cart is paid, and the `amount` of its charge or page request. `total` excludes the tip. */
export type PaymentRule = (option: PaymentOption, total: Numeric, tip: number) => {way: Way; amount: Numeric};

/** Every method but cash is paid before the order exists. */
export const payBeforeOrder: PaymentRule = (option, total) => ({
  way: isHosted(option) ? 'page' : isCash(option) ? 'direct' : 'card',
  amount: total,
});

const HOSTED_CHECKOUT = 3;

/** Card, Razorpay and the hosted checkout are paid first. Any other method places the order, and may be paid after. */
export const payByProvider: PaymentRule = (option, total, tip) => {
  if (takesCard(option)) return {way: 'card', amount: cents(total) ? total : tip};
  const due = cents(total) + cents(tip);
  const amount = fromCents(due).toFixed(2);
  if (due <= 0) return {way: 'direct', amount};
  if (isRazorpay(option)) return {way: 'sheet', amount};
  return {way: Number(option.id) === HOSTED_CHECKOUT && isHosted(option) ? 'page' : 'direct', amount};
};
