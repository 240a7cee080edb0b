import {getParameterByName, getQueryString} from '@/utils/text';

/** How a hosted page ended. The transaction id is empty if the page gives none. */
export type Outcome =
  {isPaid: true; transactionId: string; orderNumber?: string} | {isPaid: false; query: string};

/** What counts as paid on a page: the success path, `status=200` in the query, or both. */
export type PaidRule = 'path' | 'status' | 'either';

const SUCCESS_PATH = /payment\/checkoutSuccess(?:.*\/([^/]*))?/;

const statusOf = (url: string) => Number(getParameterByName('status', url)?.trim() || NaN);

/** True for a URL that says "not paid". */
export const saysUnpaid = (url: string) => statusOf(url) === 0;

/**
 * Reads the outcome from a URL that the page has loaded. Under the rule `path`, a URL that says "not paid" is no outcome:
 * a provider may redirect through it to the success path.
 */
export function readOutcome(url: string, rule: PaidRule): Outcome | undefined {
  // Only the path is matched, because a provider's page may carry our return URLs in its query string.
  const success = SUCCESS_PATH.exec(url.split(/[?#]/)[0] ?? '');
  if ((success && rule !== 'status') || (statusOf(url) === 200 && rule !== 'path')) {
    const transactionId = success ? success[1] : getParameterByName('transaction_id', url);
    return {isPaid: true, transactionId: transactionId ?? '', orderNumber: getParameterByName('order', url)};
  }
  return saysUnpaid(url) && rule !== 'path' ? {isPaid: false, query: getQueryString(url)} : undefined;
}
