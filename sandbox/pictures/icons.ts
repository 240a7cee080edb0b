import {readFileSync} from 'node:fs';
import {createRequire} from 'node:module';

type Icons = {icons: Record<string, {body: string}>; aliases?: Record<string, {parent: string}>};

const GRID = 32;
let set: Icons | undefined;
let drawnIcons = 0;

/** The set is large and only the server draws: it is read with the first picture. */
const icons = () =>
  (set ??= JSON.parse(
    readFileSync(
      createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji-flat/icons.json'),
      'utf8',
    ),
  ) as Icons);

function bodyOf(name: string): string | undefined {
  const known = Object.hasOwn(icons().icons, name) ? name : icons().aliases?.[name]?.parent;
  return known && icons().icons[known]?.body;
}

export const hasIcon = (name: string) => bodyOf(name) !== undefined;

/** An icon centred on (x, y), `size` wide and turned by some degrees. */
export function icon(name: string, x: number, y: number, size: number, turn = 0): string {
  // Names inside an icon hold for the whole drawing, so each copy gets its own.
  const own = `i${drawnIcons++}-`;
  const body = bodyOf(name)!
    .replace(/id="/g, `id="${own}`)
    .replace(/url\(#/g, `url(#${own}`)
    .replace(/href="#/g, `href="#${own}`);
  const scale = size / GRID;
  return `<g transform="translate(${round(x)} ${round(y)}) rotate(${round(turn)}) scale(${round(scale, 4)}) translate(${-GRID / 2} ${-GRID / 2})">${body}</g>`;
}

const round = (value: number, digits = 1) => Number(value.toFixed(digits));
