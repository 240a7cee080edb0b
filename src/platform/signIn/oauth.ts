import {hmac} from '@noble/hashes/hmac.js';
import {sha1} from '@noble/hashes/legacy.js';
import {utf8ToBytes} from '@noble/hashes/utils.js';
import {percentEncode} from '@/utils/text';

// OAuth 1.0a request signing with HMAC-SHA1, as Twitter requires.

/** Returns the digest in Base64. */
const hmacSha1 = (key: string, message: string): string =>
  btoa(String.fromCharCode(...hmac(sha1, utf8ToBytes(key), utf8ToBytes(message))));

type Params = Record<string, string>;

const toSortedPairs = (parameters: Params) =>
  Object.entries(parameters)
    .map(([name, value]) => [percentEncode(name), percentEncode(value)] as const)
    .sort(([a], [b]) => (a < b ? -1 : 1));

/** Returns the `authorization` header of a request. `query` holds its query or form parameters. */
export function signedHeader(
  method: 'GET' | 'POST',
  url: string,
  secrets: readonly [consumer: string, token: string],
  oauth: Params,
  query: Params = {},
): string {
  const pairs = toSortedPairs({...oauth, ...query}).map(pair => pair.join('='));
  const base = [method, url, pairs.join('&')].map(percentEncode).join('&');
  const oauth_signature = hmacSha1(secrets.map(percentEncode).join('&'), base);
  const fields = toSortedPairs({...oauth, oauth_signature}).map(([name, value]) => `${name}="${value}"`);
  return `OAuth ${fields.join(', ')}`;
}
