import {TextDecoder} from 'node:util';

/** A command, or a run of text if `ascii` is `STX`. */
type Node = {ascii: string; fn?: string; offset: number; length: number};
type Npos = {parser(): {analyze(bytes: Buffer): {error?: Error; tree: Node[]}}};

const npos = jest.requireActual<Npos>('npos');

/** The standard numbers of `ESC t`, written out here so that a wrong one in the app fails the tests. */
const encodings: Record<number, string> = {
  16: 'windows-1252',
  17: 'ibm866',
  45: 'windows-1250',
  46: 'windows-1251',
  47: 'windows-1253',
  48: 'windows-1254',
  50: 'windows-1256',
};

/** Reads ESC/POS with a parser that is independent of the app's encoder. */
export function readReceipt(bytes: Uint8Array) {
  const {error, tree} = npos.parser().analyze(Buffer.from(bytes));
  if (error) throw error;
  const commands: string[] = [];
  let [text, encoding, isChinese] = ['', 'ascii', false];
  for (const {ascii, fn = '', offset, length} of tree) {
    const content = bytes.subarray(offset, offset + length);
    const command = `${ascii} ${fn}`;
    if (ascii === 'STX') text += new TextDecoder(isChinese ? 'gbk' : encoding).decode(content);
    else commands.push(command);
    if (command === 'ESC t') encoding = encodings[content[2]!] ?? `code page ${content[2]}`;
    if (ascii === 'FS') isChinese = fn === '&';
  }
  return {commands, text, lines: text.split('\n\r')};
}
