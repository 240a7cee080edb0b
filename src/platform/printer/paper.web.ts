/*
 * Walks through the bytes once, with a `position` that all helpers share. Text becomes spans,
 * commands change `mode` or add an image, and a line feed moves the collected line to the paper.
 * Each command must read exactly its own arguments, or the bytes after it are misread.
 */
import {codePages} from './codePages';

const [LF, CR, ESC, FS, GS] = [0x0a, 0x0d, 0x1b, 0x1c, 0x1d];
const PREFIXES: Record<number, string> = {[ESC]: 'ESC', [FS]: 'FS', [GS]: 'GS'};
const ALIGNMENTS = ['left', 'center', 'right'];
/** 48 characters of 12 dots each. */
const DOTS_PER_CHARACTER = 12;

/** Interprets ESC/POS as a printer does. Throws on a command that receipts don't use. */
export function renderPaper(bytes: Uint8Array): HTMLElement {
  const paper = document.createElement('article');
  paper.ariaLabel = 'Receipt';
  paper.style.cssText =
    'width:48ch; margin:8px 0; padding:12px; background:#FFF; color:#000; font:10px/1.3 monospace; white-space:pre';
  // Stays in force across lines. Bold and size apply to the text that follows, but alignment is
  // read when a line ends and so applies to all of it.
  const mode = {encoding: 'ascii', isChinese: false, isBold: false, isSmall: false, scale: 1, align: 0};
  let line = document.createElement('div');
  let position = 0;
  const next = () => bytes[position++]!;
  // The low byte comes first: 0x2C, 0x01 is 44 + 256 = 300.
  const nextWord = () => next() + 256 * next();

  const commands: Record<string, () => unknown> = {
    'ESC @': () => undefined,
    'ESC E': () => (mode.isBold = next() === 1),
    'ESC M': () => (mode.isSmall = next() === 1),
    'ESC a': () => (mode.align = next()),
    'ESC t': () => {
      const selected = next();
      mode.encoding = codePages.find(({number}) => number === selected)?.label ?? 'ascii';
    },
    'FS &': () => (mode.isChinese = true),
    'FS .': () => (mode.isChinese = false),
    'GS !': () => (mode.scale = (next() & 0xf) + 1),
    'GS V': next,
    'GS v': () => {
      // Skips the `0` and the mode byte that follow `GS v`.
      position += 2;
      const [rowBytes, height] = [nextWord(), nextWord()];
      // The start is evaluated before the assignment moves `position` past the image, so the dots
      // aren't read as text.
      line.append(renderRaster(bytes.subarray(position, (position += rowBytes * height)), rowBytes * 8));
    },
  };

  function addText() {
    const start = position;
    // The caller has checked the first byte. Stopping below 0x20 can't split a GBK character,
    // whose second byte is at least 0x40.
    do position++;
    while (position < bytes.length && bytes[position]! >= 0x20);
    const text = new TextDecoder(mode.isChinese ? 'gbk' : mode.encoding).decode(bytes.slice(start, position));
    const span = document.createElement('span');
    span.textContent = text;
    span.style.cssText = `font-weight:${mode.isBold ? 700 : 400}; font-size:${mode.scale * (mode.isSmall ? 0.85 : 1)}em`;
    // Chinese characters take two columns each, so three are 6ch wide whatever the browser's font.
    if (mode.isChinese) span.style.cssText += `; display:inline-block; width:${2 * text.length}ch`;
    line.append(span);
  }

  function endLine() {
    // A printer lays out every script from left to right.
    line.style.cssText = `min-height:1.3em; unicode-bidi:bidi-override; text-align:${ALIGNMENTS[mode.align]}`;
    paper.append(line);
    line = document.createElement('div');
  }

  while (position < bytes.length) {
    if (bytes[position]! >= 0x20) {
      addText();
      continue;
    }
    const byte = next();
    if (byte === LF) endLine();
    else if (byte !== CR) {
      const name = `${PREFIXES[byte] ?? byte} ${String.fromCharCode(next())}`;
      if (!commands[name]) throw new Error(`Unknown printer command: ${name}`);
      commands[name]();
    }
  }
  return paper;
}

/** One bit per dot, the highest bit first. */
function renderRaster(bits: Uint8Array, width: number): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  // 480 bytes at a width of 384 dots give 3840 / 384 = 10 rows.
  canvas.height = (bits.length * 8) / width;
  canvas.style.width = `${width / DOTS_PER_CHARACTER}ch`;
  const context = canvas.getContext('2d')!;
  // Dot 10 is in byte 1 under the mask 0x80 >> 2 = 0x20.
  for (let dot = 0; dot < bits.length * 8; dot++)
    if (bits[dot >> 3]! & (0x80 >> (dot & 7))) context.fillRect(dot % width, Math.floor(dot / width), 1, 1);
  return canvas;
}
