import {getParameterByName, getQueryString} from '@/utils/text';

/** How a hosted page ended. The transaction id is empty if the page gives none. */
export type Outcome =
  {isPaid: true; transactionId: string; orderNumber?: string} | {isPaid: false; query: string};

/** What counts as paid on a page: the success path, `status=200` in the query, or both. */
export type PaidRule = 'path' | 'status' | 'either';

const SUCCESS_PATH = /payment\/checkoutSuccess(?:.*\/([^/]*))?/;

/** Reads the outcome from a URL that the page has loaded. `status=0` means "not paid" under every rule. */
export function readOutcome(url: string, rule: PaidRule): Outcome | undefined {
  // Only the path is matched, because a provider's page may carry our return URLs in its query string.
  const success = SUCCESS_PATH.exec(url.split(/[?#]/)[0] ?? '');
  const status = Number(getParameterByName('status', url)?.trim() || NaN);
  if ((success && rule !== 'status') || (status === 200 && rule !== 'path')) {
    const transactionId = success ? success[1] : getParameterByName('transaction_id', url);
    return {isPaid: true, transactionId: transactionId ?? '', orderNumber: getParameterByName('order', url)};
  }
  return status === 0 ? {isPaid: false, query: getQueryString(url)} : undefined;
}
