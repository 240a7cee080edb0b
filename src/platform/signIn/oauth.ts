// OAuth 1.0a request signing with HMAC-SHA1, as Twitter requires.

const toBytes = (ascii: string) => Array.from(ascii, char => char.charCodeAt(0));

const rotateLeft = (word: number, bits: number) => (word << bits) | (word >>> (32 - bits));

function sha1(bytes: readonly number[]): number[] {
  const words = new Int32Array((((bytes.length + 8) >> 6) + 1) * 16);
  [...bytes, 0x80].forEach((byte, i) => (words[i >> 2]! |= byte << (24 - (i % 4) * 8)));
  words[words.length - 1] = bytes.length * 8;

  let hash = [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476, 0xc3d2e1f0];
  const w = new Int32Array(80);
  for (let block = 0; block < words.length; block += 16) {
    let [a, b, c, d, e] = hash as [number, number, number, number, number];
    for (let i = 0; i < 80; i++) {
      w[i] = i < 16 ? words[block + i]! : rotateLeft(w[i - 3]! ^ w[i - 8]! ^ w[i - 14]! ^ w[i - 16]!, 1);
      const [mix, constant] =
        i < 20
          ? [(b & c) | (~b & d), 0x5a827999]
          : i < 40
            ? [b ^ c ^ d, 0x6ed9eba1]
            : i < 60
              ? [(b & c) | (b & d) | (c & d), 0x8f1bbcdc]
              : [b ^ c ^ d, 0xca62c1d6];
      const next = (rotateLeft(a, 5) + mix + e + constant + w[i]!) | 0;
      [a, b, c, d, e] = [next, a, rotateLeft(b, 30), c, d];
    }
    hash = [a, b, c, d, e].map((word, i) => (word + hash[i]!) | 0);
  }
  return hash.flatMap(word => [24, 16, 8, 0].map(shift => (word >>> shift) & 255));
}

/** Returns the digest in Base64. A key longer than one block is replaced by its hash. */
export function hmacSha1(key: string, message: string): string {
  const bytes = key.length > 64 ? sha1(toBytes(key)) : toBytes(key);
  const padKey = (pad: number) => Array.from({length: 64}, (_, i) => (bytes[i] ?? 0) ^ pad);
  const inner = sha1([...padKey(0x36), ...toBytes(message)]);
  return btoa(String.fromCharCode(...sha1([...padKey(0x5c), ...inner])));
}

/** Percent-encodes per RFC 3986, which is stricter than `encodeURIComponent`. The signature depends on it. */
const encode = (value: string) =>
  encodeURIComponent(value).replace(/[!'()*]/g, char => `%${char.charCodeAt(0).toString(16).toUpperCase()}`);

type Params = Record<string, string>;

const toSortedPairs = (parameters: Params) =>
  Object.entries(parameters)
    .map(([name, value]) => [encode(name), encode(value)] as const)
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
  const base = [method, url, pairs.join('&')].map(encode).join('&');
  const oauth_signature = hmacSha1(secrets.map(encode).join('&'), base);
  const fields = toSortedPairs({...oauth, oauth_signature}).map(([name, value]) => `${name}="${value}"`);
  return `OAuth ${fields.join(', ')}`;
}
