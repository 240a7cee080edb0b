/*
 * Builds the SVG text of a picture from a size, icon names, a tone and a seed. A caller looks up
 * the drawing function of a kind in the scenes table and gives it a Scene. Positions are worked
 * out from the width and height, so a scene adapts to other sizes. Where a layout varies, it
 * varies by the seed and not by chance, so equal input keeps its layout. Paint order is document
 * order: what must lie in front is added last.
 */
import type {ImageKind, Tone} from '../db/imageRef';
import {icon} from './icons';

/** Light, medium and dark shade of each tone. */
export const TONES: Record<Tone, readonly [string, string, string]> = {
  tomato: ['#FFE3D8', '#FFB59E', '#E4572E'],
  peach: ['#FFEEDD', '#FFD0A6', '#E98B4A'],
  lemon: ['#FFF6D2', '#FFE08A', '#E0A526'],
  leaf: ['#E6F4E1', '#B5DBAA', '#4C8B4F'],
  mint: ['#DFF5EF', '#A6DDCF', '#2F8F7D'],
  sky: ['#E1F0FB', '#AED4F1', '#3B7DB3'],
  lilac: ['#EFE8FA', '#CDBBEE', '#7556B8'],
  rose: ['#FDE6EC', '#F6B7C8', '#CF5378'],
  sand: ['#F7F0E4', '#E5D3B6', '#A98354'],
  cocoa: ['#F1E6DF', '#CFB1A0', '#6F4B3A'],
  slate: ['#EAEEF3', '#C1CBD8', '#4A5B72'],
};

export const isTone = (name: string): name is Tone => Object.hasOwn(TONES, name);

/**
 * The icons must hold at least one known name, since each scene reads the first without a check.
 * The seed must be a whole number of 0 or more, because its remainders choose angles and sides.
 */
type Scene = {width: number; height: number; icons: readonly string[]; tone: Tone; seed: number};

export const scenes: Record<ImageKind | 'emblem', (scene: Scene) => string> = {
  plate,
  thing: product,
  shop: banner,
  logo,
  emblem,
  face: avatar,
};

export const svg = ({width, height}: Pick<Scene, 'width' | 'height'>, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** A gradient with two large translucent circles. */
function background({width, height, tone, seed}: Scene): string {
  const [light, medium] = TONES[tone];
  const size = Math.max(width, height);
  // An odd seed puts the upper circle at the left, an even one at the right; the lower circle
  // takes the opposite side through 1 - x.
  const x = seed % 2 ? 0.12 : 0.88;
  return `<defs>
    <linearGradient id="background" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${medium}"/></linearGradient>
    <radialGradient id="shade"><stop offset="0.1" stop-color="#301808" stop-opacity="0.3"/><stop offset="0.6" stop-color="#301808" stop-opacity="0.12"/><stop offset="1" stop-color="#301808" stop-opacity="0"/></radialGradient>
    <radialGradient id="under"><stop offset="0.8" stop-color="#301808" stop-opacity="0.22"/><stop offset="1" stop-color="#301808" stop-opacity="0"/></radialGradient>
  </defs>
  <rect width="${width}" height="${height}" fill="url(#background)"/>
  <circle cx="${width * x}" cy="${height * 0.1}" r="${size * 0.34}" fill="#fff" opacity="0.28"/>
  <circle cx="${width * (1 - x)}" cy="${height * 0.98}" r="${size * 0.26}" fill="#fff" opacity="0.22"/>`;
}

/**
 * Fills with the gradient called shade, so the surrounding SVG must define it, as background does;
 * otherwise the ellipse has no paint.
 */
export const shadow = (x: number, y: number, width: number, height = width * 0.24) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${height / 2}" fill="url(#shade)"/>`;

/** A dish on a plate, seen from above, with the other icons around the rim. */
function plate(scene: Scene): string {
  const {
    width,
    height,
    icons: [dish, ...rest],
    seed,
    tone,
  } = scene;
  const x = width / 2;
  const y = height / 2;
  const r = Math.min(width, height) * 0.43;
  const garnish = rest.map((name, i) => {
    // Angles are in radians. With three or more side icons they stand 2.1 apart, about a third of
    // a turn; with fewer, 3.3, a little over half a turn. A seed of 7 starts them at 0.55 + 1 *
    // 0.12 = 0.67.
    const angle = 0.55 + (seed % 6) * 0.12 + i * (rest.length > 2 ? 2.1 : 3.3);
    const [iconX, iconY] = [x + Math.cos(angle) * r * 0.82, y + Math.sin(angle) * r * 0.78];
    return (
      shadow(iconX, iconY + r * 0.26, r * 0.62) +
      icon(name, iconX, iconY, r * 0.62, (seed % 5) * 8 - 16 + i * 20)
    );
  });
  const [light, medium] = TONES[tone];
  return svg(
    scene,
    `${background(scene)}
    <circle cx="${x}" cy="${y + r * 0.08}" r="${r * 1.16}" fill="url(#under)"/>
    <circle cx="${x}" cy="${y}" r="${r}" fill="#fff"/>
    <circle cx="${x}" cy="${y}" r="${r * 0.93}" fill="none" stroke="${seed % 2 ? medium : light}" stroke-width="${r * 0.035}"/>
    <circle cx="${x}" cy="${y}" r="${r * 0.76}" fill="#F1EEE8"/>
    <circle cx="${x}" cy="${y - r * 0.02}" r="${r * 0.74}" fill="#FAF8F4"/>
    ${shadow(x, y + r * 0.6, r * 1.5, r * 0.5)}${icon(dish!, x, y, r * 1.42, (seed % 3) * 5 - 5)}${garnish.join('')}`,
  );
}

/** Products side by side, with the first in the foreground. */
function product(scene: Scene): string {
  const {width, height, icons, seed} = scene;
  const size = Math.min(width, height) * (icons.length > 1 ? 0.52 : 0.6);
  const base = height / 2 + size * 0.5;
  // Each slot is an offset to the side, an offset in depth and a scale. A negative depth raises
  // the foot of the icon, so it seems to stand further back. There are three slots, which is why
  // further icons are cut off below.
  const slots = [
    [0, 0, 1],
    [0.52, -0.2, 0.72],
    [-0.54, -0.22, 0.66],
  ] as const;
  const layers = icons.slice(0, 3).map((name, i) => {
    const [dx, dy, scale] = slots[i]!;
    const x = width / 2 + dx * size;
    const iconSize = size * scale;
    const y = base + dy * size * 0.4 - iconSize / 2;
    return (
      shadow(x, y + iconSize * 0.5, iconSize * 0.95) + icon(name, x, y, iconSize, i ? (seed % 2 ? 6 : -6) : 0)
    );
  });
  // Reversed, so that the first icon is painted last and covers the others.
  return svg(scene, background(scene) + layers.reverse().join(''));
}

/** A vendor's icons in a row on a table, with the first in the centre. */
function banner(scene: Scene): string {
  const {width, height, icons, seed, tone} = scene;
  const size = Math.min(height * 0.66, width * 0.5);
  const base = height / 2 + size * 0.46;
  // Enough places per side to go past the edge: the outermost centre is 0.16 + ranks * 0.58 sizes
  // from the middle, which is more than half the width. For 800 by 400, size is 264 and there are
  // 4 ranks.
  const ranks = Math.ceil(width / size);
  const sideIcons = Array.from({length: ranks * 2}, (_, i) => {
    const rank = Math.floor(i / 2) + 1;
    const sign = i % 2 ? 1 : -1;
    // Ranks start at 1, so the leading 0 is only a filler; from rank 5 on the scale stays 0.6.
    const iconSize = size * [0, 0.74, 0.56, 0.66, 0.5, 0.6][Math.min(rank, 5)]!;
    const x = width / 2 + sign * size * (0.16 + rank * 0.58);
    const y = base - iconSize * 0.46 - (rank % 2 ? 0.02 : 0.16) * size;
    // Names repeat by remainder when there are more places than icons; i + 1 puts the second name
    // next to the centre.
    return (
      shadow(x, y + iconSize * 0.46, iconSize * 1.05) +
      icon(icons[(i + 1) % icons.length]!, x, y, iconSize, sign * (((seed + i) % 4) * 3))
    );
  });
  const [light, medium, dark] = TONES[tone];
  const edge = base - size * 0.34;
  return svg(
    scene,
    `${background(scene)}
    <rect y="${edge}" width="${width}" height="${height - edge}" fill="${medium}"/>
    <rect y="${edge}" width="${width}" height="${height - edge}" fill="${dark}" opacity="0.22"/>
    <rect y="${edge}" width="${width}" height="${Math.max(2, size * 0.02)}" fill="${light}" opacity="0.7"/>
    ${sideIcons.reverse().join('')}${shadow(width / 2, base, size * 1.1)}${icon(icons[0]!, width / 2, base - size * 0.48, size)}`,
  );
}

/** A round badge on a gradient of the tone. */
function logo(scene: Scene): string {
  const {width, height, icons, tone} = scene;
  const [light, medium, dark] = TONES[tone];
  const r = Math.min(width, height) / 2;
  return svg(
    scene,
    `<defs><linearGradient id="badge" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${medium}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs>
    <rect width="${width}" height="${height}" fill="url(#badge)"/>
    <circle cx="${width / 2}" cy="${height / 2}" r="${r * 0.72}" fill="${light}"/>
    ${icon(icons[0]!, width / 2, height / 2, r * 0.92)}`,
  );
}

/** A round badge on a transparent background, as tenants' logos usually are. */
function emblem(scene: Scene): string {
  const {width, height, icons, tone} = scene;
  const [light, , dark] = TONES[tone];
  const r = Math.min(width, height) / 2;
  // The ring reaches 0.9 + 0.06 = 0.96 of r, so its stroke is not cut off at the edge.
  return svg(
    scene,
    `<circle cx="${width / 2}" cy="${height / 2}" r="${r * 0.9}" fill="${light}" stroke="${dark}" stroke-width="${r * 0.12}"/>
    ${icon(icons[0]!, width / 2, height / 2, r * 1.1)}`,
  );
}

function avatar(scene: Scene): string {
  const {width, height, icons} = scene;
  const size = Math.min(width, height) * 0.86;
  // The centre lies half a size above the lower edge, so the icon's box touches the bottom.
  return svg(scene, background(scene) + icon(icons[0]!, width / 2, height - size * 0.5, size));
}

/** A single icon on a transparent background. */
export function singleIcon(name: string, width: number, height: number): string {
  return svg({width, height}, icon(name, width / 2, height / 2, Math.min(width, height) * 0.94));
}
