// npx tsx tools/gbk.ts: writes the table with which receipts encode Chinese. Hermes has no GBK codec.
import {writeFileSync} from 'node:fs';

const range = (first: number, last: number) => Array.from({length: last - first + 1}, (_, i) => first + i);
const decoder = new TextDecoder('gbk');

/** One string per lead byte, with one character per trail byte. Unassigned codes are spaces. */
const rows = range(0x81, 0xfe).map(lead =>
  range(0x40, 0xfe)
    .map(trail => decoder.decode(Uint8Array.of(lead, trail)))
    .map(text => (text.length === 1 && !/[\uE000-\uF8FF\uFFFD]/.test(text) ? text : ' '))
    .join(''),
);

writeFileSync('src/printing/gbk.json', `${JSON.stringify(rows, null, 2)}\n`);
