import {readFileSync} from 'node:fs';
import {createRequire} from 'node:module';

type IconSet = {icons: Record<string, {body: string}>; aliases?: Record<string, {parent: string}>};

const ICON_SIZE = 32;
let iconSet: IconSet | undefined;
let iconCount = 0;

/** Loads the icon set on first use: it is large, and only the HTTP server renders images. */
const icons = () =>
  (iconSet ??= JSON.parse(
    readFileSync(
      createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji-flat/icons.json'),
      'utf8',
    ),
  ) as IconSet);

function iconBody(name: string): string | undefined {
  const resolvedName = Object.hasOwn(icons().icons, name) ? name : icons().aliases?.[name]?.parent;
  return resolvedName && icons().icons[resolvedName]?.body;
}

export const hasIcon = (name: string) => iconBody(name) !== undefined;

/** Renders an icon centred on (x, y), `size` wide and rotated by `degrees`. */
export function icon(name: string, x: number, y: number, size: number, degrees = 0): string {
  // SVG ids are global to the document, so each copy of an icon gets a unique prefix.
  const prefix = `i${iconCount++}-`;
  const body = iconBody(name)!
    .replace(/id="/g, `id="${prefix}`)
    .replace(/url\(#/g, `url(#${prefix}`)
    .replace(/href="#/g, `href="#${prefix}`);
  const scale = size / ICON_SIZE;
  return `<g transform="translate(${round(x)} ${round(y)}) rotate(${round(degrees)}) scale(${round(scale, 4)}) translate(${-ICON_SIZE / 2} ${-ICON_SIZE / 2})">${body}</g>`;
}

const round = (value: number, digits = 1) => Number(value.toFixed(digits));
