const SUCCESS = /payment\/checkoutSuccess(?:\/(.*))?$/;

/**
 * Returns the transaction id (possibly empty) if this is the payment success URL. Only the path is matched,
 * because a provider's page may carry our return URLs in its query string.
 */
export function parseSuccessUrl(url: string): {transactionId: string} | undefined {
  const found = SUCCESS.exec(url.split(/[?#]/)[0] ?? '');
  return found ? {transactionId: found[1] ?? ''} : undefined;
}
