import type {Cell} from './receiptOps';

/** Chinese characters and full-width punctuation, which take two columns. */
export const WIDE_CHARACTER = /[\u2E80-\u9FFF\uF900-\uFAFF\uFE30-\uFE4F\uFF01-\uFF60\uFFE0-\uFFE6]/;

/** The Cyrillic code page has these symbols at the codes of control characters: "←" would be sent as ESC. */
const CONTROL_SYMBOLS = /[§¶•‼←↑→↓↔↕↨∟⌂▬▲►▼◄○◘◙☺☻☼♀♂♠♣♥♦♪♫]/g;

const columnsOf = (text: string) =>
  [...text].reduce((sum, character) => sum + (WIDE_CHARACTER.test(character) ? 2 : 1), 0);

/**
 * Removes control characters, which a printer would run as commands, and invisible marks, which it would print as
 * question marks. A line break becomes a space. No printer has emoji.
 */
const printable = (text: string) =>
  text
    .normalize('NFC')
    .replace(/[\t\n\r\u2028\u2029]+/g, ' ')
    .replace(/[\u0000-\u001F\u007F-\u009F\u00AD\u200B-\u200F\u202A-\u202E\u2060-\u2069\uFE0F\uFEFF]/g, '')
    .replace(CONTROL_SYMBOLS, symbol => (symbol === '•' ? '·' : '?'))
    .replace(/[\uD800-\uDBFF][\uDC00-\uDFFF]/g, '?');

/** Returns printable lines of at most `width` columns. Breaks at spaces, and within a word that is too long. */
export function wrap(text: string, width: number): string[] {
  const lines: string[] = [];
  let line = '';
  for (const character of printable(text)) {
    if (columnsOf(line + character) <= width) {
      line += character;
      continue;
    }
    const canBreakHere = character === ' ' || WIDE_CHARACTER.test(character);
    const space = canBreakHere ? -1 : line.lastIndexOf(' ');
    const end = space > 0 ? space : line.length;
    lines.push(line.slice(0, end));
    line = (line.slice(end) + character).trimStart();
  }
  return line || !lines.length ? [...lines, line] : lines;
}

function pad(text: string, {width, align}: Cell): string {
  const free = Math.max(0, width - columnsOf(text));
  const before = {left: 0, center: Math.floor(free / 2), right: free}[align];
  return ' '.repeat(before) + text + ' '.repeat(free - before);
}

/** Returns the lines of a table row. A long text continues in its own column on the next line. */
export function layOutRow(cells: readonly Cell[]): string[] {
  const wrapped = cells.map(cell => wrap(cell.text, cell.width));
  const height = Math.max(...wrapped.map(lines => lines.length));
  return Array.from({length: height}, (_, line) =>
    cells.map((cell, i) => pad(wrapped[i]?.[line] ?? '', cell)).join(''),
  );
}
