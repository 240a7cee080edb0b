import ReceiptPrinterEncoder from '@point-of-sale/receipt-printer-encoder';
import {codePages} from '@/platform/printer/codePages';
import type {Pixels} from '@/platform/printer/types';
import {layOutRow, WIDE_CHARACTER, wrap} from './columns';
import gbkRows from './gbk.json';
import type {Alignment, ReceiptOp} from './receiptOps';

/** The width of 80 mm paper in the standard font. */
const COLUMNS = 48;

const CHINESE_MODE_ON = [0x1c, 0x26];
const CHINESE_MODE_OFF = [0x1c, 0x2e];
/** The encoder's own alignment pads with spaces, and would miscount Chinese text. */
const alignCommand = (align: Alignment) => [0x1b, 0x61, {left: 0, center: 1, right: 2}[align]];

/** Splitting by this puts the runs of wide characters at the odd indexes. */
const WIDE_RUN = new RegExp(`(${WIDE_CHARACTER.source}+)`);

/** A character that GBK lacks becomes a full-width question mark. */
function gbkBytes(character: string): number[] {
  const row = gbkRows.findIndex(characters => characters.includes(character));
  return row < 0 ? [0xa3, 0xbf] : [0x81 + row, 0x40 + gbkRows[row]!.indexOf(character)];
}

/** Returns a receipt as ESC/POS commands. */
export function encodeReceipt(ops: readonly ReceiptOp[], logo?: Pixels): Uint8Array {
  const encoder = new ReceiptPrinterEncoder({
    columns: COLUMNS,
    imageMode: 'raster',
    codepageMapping: Object.fromEntries(codePages.map(({name, number}) => [name, number])),
  });
  encoder.initialize().codepage('auto');

  function printLine(line: string) {
    line.split(WIDE_RUN).forEach((run, i) => {
      if (i % 2) encoder.raw([...CHINESE_MODE_ON, ...[...run].flatMap(gbkBytes), ...CHINESE_MODE_OFF]);
      else if (run) encoder.text(run);
    });
    encoder.newline();
  }

  for (const op of ops) {
    switch (op.type) {
      case 'logo':
        // A plain copy, because the encoder tells the kinds of image apart by their class name.
        if (logo)
          encoder.image({width: logo.width, height: logo.height, data: logo.data}, {algorithm: 'atkinson'});
        break;
      case 'text': {
        const scale = op.size === 'large' ? 2 : 1;
        if (op.size) encoder.font('B').size(scale, scale);
        op.lines.flatMap(line => wrap(line, COLUMNS / scale)).forEach(printLine);
        if (op.size) encoder.size(1, 1).font('A');
        break;
      }
      case 'row':
        layOutRow(op.cells).forEach(printLine);
        break;
      case 'align':
        encoder.raw(alignCommand(op.align));
        break;
      case 'emphasis':
        encoder.bold(true);
        break;
      case 'cut':
        encoder.cut('partial');
    }
  }
  return encoder.encode();
}
