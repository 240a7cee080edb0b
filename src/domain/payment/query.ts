import {percentEncode} from '@/utils/text';

/** The query of GET `/payment/{gateway}`. Keys are sent in the order in which they are written. */
export type PaymentUrlQuery = Record<string, string | number>;

/** Where the provider redirects after the payment. Used by the server; the app never opens these paths. */
export function returnPaths(gateway: string, authToken: string, onReturn: string, onCancel = onReturn) {
  const base = `payment/${gateway}/completeCheckout/${authToken}`;
  return {returnUrl: `${base}/${onReturn}`, cancelUrl: `${base}/${onCancel}`};
}

/** Encodes a form body, sorted by field name. */
export const encodeForm = (fields: Record<string, unknown>) =>
  Object.keys(fields)
    .sort()
    .map(name => `${percentEncode(name)}=${percentEncode(String(fields[name] ?? ''))}`)
    .join('&');
