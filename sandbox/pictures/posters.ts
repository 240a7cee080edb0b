/*
 * Renders a poster as WebP by laying rasterised words over an SVG scene. Shape comes first: it
 * fixes the room for the words and where the icons go. Both texts are rendered before any placing,
 * because their real heights and widths decide the offsets. The scene is then drawn and the words
 * are composited on top.
 */
import {createRequire} from 'node:module';
import {posters, type PosterName} from '../world/posters';
import {icon} from './icons';
import {shadow, svg, TONES} from './scenes';

/**
 * Share of the width left free at a side; in a high picture two of them leave 86% for the words.
 */
const MARGIN = 0.07;
const font = (weight: '500Medium' | '800ExtraBold') =>
  createRequire(import.meta.url).resolve(`@expo-google-fonts/figtree/${weight}/Figtree_${weight}.ttf`);

/** Words beside the things in a wide picture, above them in a high one. */
export async function drawPoster(
  name: PosterName,
  {width, height}: {width: number; height: number},
): Promise<Buffer> {
  const {default: sharp} = await import('sharp');
  const {words, below, icons, tone} = posters[name];
  const [light, , deep] = TONES[tone];
  // 1200 by 600 is wide, since 1200 exceeds 750; a square is not, and gets the stacked layout.
  const wide = width > height * 1.25;
  const room = wide
    ? {width: width * 0.46, height: height * 0.34}
    : {width: width * (1 - 2 * MARGIN), height: height * 0.13};
  // The value is read as Pango markup, so an ampersand or angle bracket in it must already be
  // escaped. Cutting three digits turns 500Medium into the font name Figtree Medium.
  const text = (value: string, weight: Parameters<typeof font>[0], share: number) =>
    sharp({
      text: {
        text: `<span foreground="white">${value}</span>`,
        font: `Figtree ${weight.slice(3)}`,
        fontfile: font(weight),
        width: Math.round(room.width),
        height: Math.round(room.height * share),
        align: wide ? 'left' : 'centre',
        rgba: true,
      },
    })
      .png()
      .toBuffer({resolveWithObject: true});
  const [title, line] = await Promise.all([text(words, '800ExtraBold', 1), text(below, '500Medium', 0.5)]);
  const gap = room.height * 0.22;
  const top = wide ? (height - title.info.height - gap - line.info.height) / 2 : height * 0.1;
  // Wide pictures align both texts at one margin; high ones centre each by its own rendered width.
  const left = (own: number) => Math.round(wide ? width * MARGIN : (width - own) / 2);

  const size = wide ? Math.min(height * 0.72, width * 0.3) : Math.min(width * 0.6, height * 0.45);
  const x = wide ? width * 0.77 : width / 2;
  const y = wide ? height * 0.5 : height * 0.64;
  const drawing = svg(
    {width, height},
    `<defs>
      <linearGradient id="ground" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${deep}"/><stop offset="1" stop-color="${deep}" stop-opacity="0.72"/></linearGradient>
      <radialGradient id="shade"><stop offset="0.1" stop-color="#301808" stop-opacity="0.35"/><stop offset="1" stop-color="#301808" stop-opacity="0"/></radialGradient>
    </defs>
    <rect width="${width}" height="${height}" fill="#fff"/><rect width="${width}" height="${height}" fill="url(#ground)"/>
    <circle cx="${x}" cy="${y}" r="${size * 0.78}" fill="${light}" opacity="0.22"/><circle cx="${x}" cy="${y}" r="${size * 0.6}" fill="${light}" opacity="0.9"/>
    ${shadow(x, y + size * 0.42, size * 0.8)}${icon(icons[0], x, y, size * 0.86)}
    ${icon(icons[1], x - size * 0.56, y + size * 0.34, size * 0.4, -12)}${icon(icons[2], x + size * 0.58, y - size * 0.34, size * 0.36, 12)}`,
  );
  // Offsets are rounded because sharp takes only whole pixels here.
  return sharp(Buffer.from(drawing))
    .composite([
      {input: title.data, top: Math.round(top), left: left(title.info.width)},
      {input: line.data, top: Math.round(top + title.info.height + gap), left: left(line.info.width)},
    ])
    .webp({quality: 86})
    .toBuffer();
}
