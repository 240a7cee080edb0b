import {readFileSync} from 'node:fs';
import {createRequire} from 'node:module';

/** An SVG fragment and its size in points. */
export type Drawing = {width: number; height: number; svg: string};

export const black = '#000000';
export const white = '#FFFFFF';
/** For images that are not tinted: these colours are legible in both the light and the dark theme. */
export const grey = '#8E9193';
export const blue = '#1A76CA';
export const red = '#F44746';
export const green = '#3B9D38';

type IconSet = {
  width?: number;
  icons: Record<string, {body: string}>;
  aliases?: Record<string, {parent: string}>;
};

const requireFrom = createRequire(import.meta.url);

function iconSet(name: string) {
  const set = JSON.parse(readFileSync(requireFrom.resolve(`${name}/icons.json`), 'utf8')) as IconSet;
  return (icon: string) => {
    const found = set.icons[icon] ?? set.icons[set.aliases?.[icon]?.parent ?? ''];
    if (!found) throw new Error(`${name} has no icon "${icon}"`);
    return found.body;
  };
}

const lineIcon = iconSet('@iconify-json/tabler');
const colourIcon = iconSet('@iconify-json/fluent-emoji-flat');

/** Small icons get bolder lines and large ones finer lines, so that all sizes look consistent on screen. */
function lineWidth(size: number) {
  return Math.min(2.3, Math.max(1.4, 42 / size)).toFixed(2);
}

type IconOptions = {size?: number; colour?: string; opacity?: number};

export function icon(name: string, {size = 24, colour = black, opacity = 1}: IconOptions = {}): Drawing {
  const body = lineIcon(name)
    .replaceAll('stroke-width="2"', `stroke-width="${lineWidth(size)}"`)
    .replaceAll('currentColor', colour);
  return scale({width: 24, height: 24, svg: `<g opacity="${opacity}">${body}</g>`}, size);
}

/** Returns an image from the colour emoji set. */
export function emoji(name: string, size: number): Drawing {
  return scale({width: 32, height: 32, svg: colourIcon(name)}, size);
}

export function scale(drawing: Drawing, width: number): Drawing {
  const factor = width / drawing.width;
  return {width, height: drawing.height * factor, svg: `<g transform="scale(${factor})">${drawing.svg}</g>`};
}

/** Centres a drawing on a point, rotated by `degrees`. */
export function centredAt(x: number, y: number, drawing: Drawing, degrees = 0): string {
  const rotation = degrees ? ` rotate(${degrees})` : '';
  const corner = `translate(${-drawing.width / 2} ${-drawing.height / 2})`;
  return `<g transform="translate(${x} ${y})${rotation} ${corner}">${drawing.svg}</g>`;
}

export function compose(width: number, height: number, ...parts: string[]): Drawing {
  return {width, height, svg: parts.join('')};
}

/** Puts an icon on a filled circle, which keeps it legible on photos, maps and any other background. */
export function onDisc(size: number, fill: string, drawing: Drawing): Drawing {
  const r = size / 2;
  // A hairline keeps a white disc visible on a white page.
  const border = fill === white ? ' stroke="#1E2E4D" stroke-opacity=".14"' : '';
  const disc = `<circle cx="${r}" cy="${r}" r="${border ? r - 0.5 : r}" fill="${fill}"${border}/>`;
  return compose(size, size, disc, centredAt(r, r, drawing));
}

/** Adds an "active" badge: a dot in the top right corner, with a gap between it and the icon. */
export function withDot(drawing: Drawing): Drawing {
  const {width: w, height: h} = drawing;
  const [x, y, r] = [w * 0.82, h * 0.2, w * 0.15];
  return compose(
    w,
    h,
    `<mask id="gap"><path fill="#fff" d="M0 0H${w}V${h}H0z"/><circle cx="${x}" cy="${y}" r="${r * 1.6}"/></mask>`,
    `<g mask="url(#gap)">${drawing.svg}</g>`,
    `<circle cx="${x}" cy="${y}" r="${r}" fill="${red}"/>`,
  );
}

export function toSvg({width, height, svg}: Drawing, density: number): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width * density}" height="${height * density}" viewBox="0 0 ${width} ${height}">${svg}</svg>`;
}
