const SUCCESS = /payment\/checkoutSuccess(?:\/(.*))?$/;

/**
 * The payment that an address reports as done: its id, which may be empty; nothing for any other address. Only the
 * path counts: a provider's own page may carry our addresses in its query.
 */
export function paidPayment(url: string): {transactionId: string} | undefined {
  const found = SUCCESS.exec(url.split(/[?#]/)[0] ?? '');
  return found ? {transactionId: found[1] ?? ''} : undefined;
}
