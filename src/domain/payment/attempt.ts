import type {CurrencyInfo} from '@/domain/tenant/settings';
import {isSameOption} from './options';
import type {PaymentOption} from './records';

/**
 * How the money moves. `direct`: not at all, or later (cash, gateway screens). `card`: one call charges a token
 * and finishes. `sheet` and `page`: the user pays at the provider first, and a finishing call follows.
 */
export type Way = 'direct' | 'card' | 'sheet' | 'page';

/** What the user agreed to. It is stored, so `request` must be plain JSON without any token. */
export type Payment<Request = unknown> = {
  option: PaymentOption;
  way: Way;
  cents: number;
  currency: CurrencyInfo | undefined;
  request: Request;
};

export type Stage =
  /** A page or sheet may be taking money, unless the page now says "not paid". */
  | {is: 'open'; openedAt: number; isCancelled?: boolean}
  /** Only the finishing call is missing. Some providers return an empty id. */
  | {is: 'paid'; transactionId: string}
  /** A call has left without a response. `failedAt` is unset while it is in flight, and after a restart. */
  | {is: 'sent'; transactionId?: string; failedAt?: number};

/**
 * A payment in progress. Each stage is stored before its step is taken, so that neither a network failure nor a
 * restart can cause a second payment or lose one.
 *
 *     page, sheet:   open → paid → sent → done, or back to paid
 *     direct, card:                sent → done, or cleared
 */
export type Attempt<Request = unknown> = Payment<Request> & {
  stage: Stage;
  /** What the server showed before the first call was sent, to tell that call's effect from older ones. */
  baseline?: number | string;
};

/** How long the server may still be working on a call after it has failed here. */
export const PROCESSING_MS = 60_000;

/** How long a payment page can be opened again. Providers close it after a while. */
export const PAGE_MS = 15 * 60_000;

/** The difference is absolute, so that a clock that was set back does not prolong the wait. */
const isWithin = (ms: number, since: number, now: number) => Math.abs(now - since) < ms;

export const mayBeProcessing = (failedAt: number, now: number) => isWithin(PROCESSING_MS, failedAt, now);

/** True for a payment page without a result. Unlike the checkout sheet, it can be opened again. */
export const isLeftPage = ({stage, way}: Attempt) => stage.is === 'open' && way === 'page';

/** Undefined unless the user is known to have paid. */
export const transactionIdOf = ({stage}: Attempt): string | undefined =>
  stage.is === 'open' ? undefined : stage.transactionId;

export const isPaid = (attempt: Attempt | undefined): boolean =>
  attempt !== undefined && transactionIdOf(attempt) !== undefined;

export const isSameCurrency = (a: CurrencyInfo | undefined, b: CurrencyInfo | undefined) =>
  String(a?.id) === String(b?.id);

export const isSameAmount = (a: Payment, b: Payment) =>
  a.cents === b.cents && isSameCurrency(a.currency, b.currency);

/** True if the page that was opened for `a` may be used to pay for `b`. The provider knows the address and tip of `a`. */
export const mayReopenFor = (a: Payment, openedAt: number, b: Payment, now: number) =>
  isWithin(PAGE_MS, openedAt, now) &&
  isSameAmount(a, b) &&
  isSameOption(a.option, b.option) &&
  JSON.stringify(a.request) === JSON.stringify(b.request);
