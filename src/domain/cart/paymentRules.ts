import type {Numeric} from '@/domain/flag';
import {cents, fromCents, hasAmount} from '@/domain/money';
import type {Way} from '@/domain/payment/attempt';
import {isPaidAfterOrder} from '@/domain/payment/gateways';
import {isCash, isHosted, isRazorpay} from '@/domain/payment/options';
import type {PaymentOption} from '@/domain/payment/records';

/** Decides how a cart is paid, and the `amount` of its charge or page request. `total` excludes the tip. */
export type PaymentRule = (
  option: PaymentOption,
  total: Numeric | undefined,
  tip: number,
) => {way: Way; amount: Numeric};

/** False if the total is missing, or the order would be placed without its payment. */
const isFree = (total: Numeric | undefined, tip: number) =>
  hasAmount(total) && cents(total) + cents(tip) <= 0;

/**
 * Every method but cash is paid before the order exists. If the wallet, loyalty points or a coupon cover everything, no
 * method is: a provider refuses to charge nothing.
 */
export const payBeforeOrder: PaymentRule = (option, total, tip) => ({
  way: isCash(option) || isFree(total, tip) ? 'direct' : isHosted(option) ? 'page' : 'card',
  amount: total && cents(total) ? total : tip,
});

/** Like `payBeforeOrder`, with Razorpay's sheet, and with the gateways that are paid after the order. */
export const payByProvider: PaymentRule = (option, total, tip) => {
  const choice = payBeforeOrder(option, total, tip);
  if (choice.way === 'direct' || isPaidAfterOrder(option)) return {...choice, way: 'direct'};
  if (isRazorpay(option)) return {...choice, way: 'sheet'};
  // Here the amount of a page includes the tip.
  return choice.way === 'page'
    ? {way: 'page', amount: fromCents(cents(total) + cents(tip)).toFixed(2)}
    : choice;
};
