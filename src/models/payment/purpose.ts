import {Actions} from '@/actions/actions';
import {ApiError} from '@/api/apiError';
import type {Payment} from '@/domain/payment/attempt';
import type {PaymentUrlQuery} from '@/domain/payment/query';
import {Strings} from '@/languages/strings';

/** How to find out whether a call took effect although its response was lost. */
export type Evidence<Request, Result> = {
  /** Reads what the server shows now. Called before the call is sent. Undefined if there is no call to look for. */
  readBaseline(payment: Payment<Request>): Promise<number | string | undefined>;
  /** Reads again, and returns the call's result if there is one that `baseline` did not include. */
  find(payment: Payment<Request>, baseline: number | string): Promise<Result | undefined>;
};

/** Something that can be paid for. */
export type Purpose<Request, Result> = {
  /** A user has at most one attempt per key. */
  key: string;
  /** The finishing call. The transaction id is undefined if nothing was paid before it. */
  finish(payment: Payment<Request>, transactionId?: string): Promise<Result>;
  /** Charges a card and finishes. Without this, the token is passed to `finish` as the transaction id. */
  charge?(payment: Payment<Request>, cardToken: string): Promise<Result>;
  /** Returns the URL of a hosted page. */
  requestPage?(payment: Payment<Request>): Promise<string>;
  evidence: Evidence<Request, Result>;
  /** Whether a payment for `a` may buy `b`, if their amounts are equal. Without this it always may. */
  isSameItem?(a: Request, b: Request): boolean;
  /** Reads whether the thing that was paid for still has the price that was paid. */
  fits?(payment: Payment<Request>): Promise<boolean>;
};

/** For a response that reports success without showing it. That says no more than a lost response. */
export const unconfirmed = () => new ApiError('offline', Strings.NO_CONFIRMATION);

type Envelope<Data> = {status?: unknown; data?: Data | null; message?: string; error?: string};

/** The error for a response without a result. */
export const failureOf = ({status, message, error}: Envelope<unknown>) =>
  status === 'Success' ? unconfirmed() : new ApiError('refused', message || error || Strings.PAYMENT_FAILED);

/** A payment response counts only with the status "Success" and data. */
export function requireSuccess<Data>(response: Envelope<Data>): Data {
  if (response.status === 'Success' && response.data) return response.data;
  throw failureOf(response);
}

export async function fetchPageUrl(gateway: string, query: PaymentUrlQuery): Promise<string> {
  const url = requireSuccess(await Actions.openPaymentWebUrl([gateway], query));
  if (typeof url !== 'string') throw unconfirmed();
  return url;
}
