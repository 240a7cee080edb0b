// Signed requests as Twitter wants them: each carries its parameters' HMAC-SHA1.

const bytesOf = (ascii: string) => Array.from(ascii, letter => letter.charCodeAt(0));

const turn = (word: number, by: number) => (word << by) | (word >>> (32 - by));

function sha1(bytes: readonly number[]): number[] {
  const words = new Int32Array((((bytes.length + 8) >> 6) + 1) * 16);
  [...bytes, 0x80].forEach((byte, i) => (words[i >> 2]! |= byte << (24 - (i % 4) * 8)));
  words[words.length - 1] = bytes.length * 8;

  let hash = [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476, 0xc3d2e1f0];
  const w = new Int32Array(80);
  for (let block = 0; block < words.length; block += 16) {
    let [a, b, c, d, e] = hash as [number, number, number, number, number];
    for (let i = 0; i < 80; i++) {
      w[i] = i < 16 ? words[block + i]! : turn(w[i - 3]! ^ w[i - 8]! ^ w[i - 14]! ^ w[i - 16]!, 1);
      const [mix, constant] =
        i < 20
          ? [(b & c) | (~b & d), 0x5a827999]
          : i < 40
            ? [b ^ c ^ d, 0x6ed9eba1]
            : i < 60
              ? [(b & c) | (b & d) | (c & d), 0x8f1bbcdc]
              : [b ^ c ^ d, 0xca62c1d6];
      const next = (turn(a, 5) + mix + e + constant + w[i]!) | 0;
      [a, b, c, d, e] = [next, a, turn(b, 30), c, d];
    }
    hash = [a, b, c, d, e].map((word, i) => (word + hash[i]!) | 0);
  }
  return hash.flatMap(word => [24, 16, 8, 0].map(shift => (word >>> shift) & 255));
}

/** In Base64. The key is shorter than a block or stands for its own hash. */
export function hmacSha1(key: string, text: string): string {
  const bytes = key.length > 64 ? sha1(bytesOf(key)) : bytesOf(key);
  const padded = (by: number) => Array.from({length: 64}, (_, i) => (bytes[i] ?? 0) ^ by);
  const inner = sha1([...padded(0x36), ...bytesOf(text)]);
  return btoa(String.fromCharCode(...sha1([...padded(0x5c), ...inner])));
}

/** Stricter than the language's own: the signature covers the encoded letters. */
const encode = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, sign => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);

type Parameters = Record<string, string>;

const inOrder = (parameters: Parameters) =>
  Object.entries(parameters)
    .map(([name, value]) => [encode(name), encode(value)] as const)
    .sort(([a], [b]) => (a < b ? -1 : 1));

/** The `authorization` header of a request; `query` is what its address or form carries besides. */
export function signedHeader(
  method: 'GET' | 'POST',
  url: string,
  secrets: readonly [consumer: string, token: string],
  oauth: Parameters,
  query: Parameters = {},
): string {
  const pairs = inOrder({...oauth, ...query}).map(pair => pair.join('='));
  const base = [method, url, pairs.join('&')].map(encode).join('&');
  const oauth_signature = hmacSha1(secrets.map(encode).join('&'), base);
  const fields = inOrder({...oauth, oauth_signature}).map(([name, value]) => `${name}="${value}"`);
  return `OAuth ${fields.join(', ')}`;
}
