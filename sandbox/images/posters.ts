/*
 * Draws a poster as WebP: the texts and an SVG artwork are produced separately, then layered. The
 * two texts are rendered first, because their real pixel heights and widths decide where they go.
 * The artwork, a tinted ground with one large icon and two small ones, is built in the same pixel
 * size as the result, so the text offsets fit it directly.
 */
import {createRequire} from 'node:module';
import {posters, type PosterName} from '../db/posters';
import {icon} from './icons';
import {shadow, svg, TONES} from './scenes';

const MARGIN = 0.07;
const font = (weight: '500Medium' | '800ExtraBold') =>
  createRequire(import.meta.url).resolve(`@expo-google-fonts/figtree/${weight}/Figtree_${weight}.ttf`);

/** Renders a poster: the text is beside the icons in a landscape image and above them in a portrait one. */
export async function renderPoster(
  name: PosterName,
  {width, height}: {width: number; height: number},
): Promise<Buffer> {
  const {default: sharp} = await import('sharp');
  const {title, subtitle, icons, tone} = posters[name];
  const [light, , dark] = TONES[tone];
  const isLandscape = width > height * 1.25;
  // For 900 by 400 the box is 414 by 136; for 400 by 600 it is 344 by 78.
  const textBox = isLandscape
    ? {width: width * 0.46, height: height * 0.34}
    : // Narrow enough to survive a crop to 2:3.
      {width: Math.min(width * (1 - 2 * MARGIN), height * 0.6), height: height * 0.13};
  // With both width and height set, sharp picks the font size that fits the box, so a long text
  // comes out smaller. The value is put into Pango markup and must be valid there. slice(3) drops
  // the digits of the weight: '800ExtraBold' gives the font 'Figtree ExtraBold'.
  const renderText = (value: string, weight: Parameters<typeof font>[0], heightFactor: number) =>
    sharp({
      text: {
        text: `<span foreground="white">${value}</span>`,
        font: `Figtree ${weight.slice(3)}`,
        fontfile: font(weight),
        width: Math.round(textBox.width),
        height: Math.round(textBox.height * heightFactor),
        align: isLandscape ? 'left' : 'centre',
        rgba: true,
      },
    })
      .png()
      .toBuffer({resolveWithObject: true});
  const [titleImage, subtitleImage] = await Promise.all([
    renderText(title, '800ExtraBold', 1),
    renderText(subtitle, '500Medium', 0.5),
  ]);
  const gap = textBox.height * 0.22;
  // Landscape centres title, gap and subtitle as one block, using their rendered heights.
  const top = isLandscape
    ? (height - titleImage.info.height - gap - subtitleImage.info.height) / 2
    : height * 0.1;
  // Portrait centres each text by its own width; landscape starts both at the same margin.
  const left = (textWidth: number) => Math.round(isLandscape ? width * MARGIN : (width - textWidth) / 2);

  const size = isLandscape ? Math.min(height * 0.72, width * 0.3) : Math.min(width * 0.6, height * 0.45);
  const x = isLandscape ? width * 0.77 : width / 2;
  const y = isLandscape ? height * 0.5 : height * 0.64;
  const artwork = svg(
    {width, height},
    `<defs>
      <linearGradient id="background" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${dark}"/><stop offset="1" stop-color="${dark}" stop-opacity="0.72"/></linearGradient>
      <radialGradient id="shade"><stop offset="0.1" stop-color="#301808" stop-opacity="0.35"/><stop offset="1" stop-color="#301808" stop-opacity="0"/></radialGradient>
    </defs>
    <rect width="${width}" height="${height}" fill="#fff"/><rect width="${width}" height="${height}" fill="url(#background)"/>
    <circle cx="${x}" cy="${y}" r="${size * 0.78}" fill="${light}" opacity="0.22"/><circle cx="${x}" cy="${y}" r="${size * 0.6}" fill="${light}" opacity="0.9"/>
    ${shadow(x, y + size * 0.42, size * 0.8)}${icon(icons[0], x, y, size * 0.86)}
    ${icon(icons[1], x - size * 0.56, y + size * 0.34, size * 0.4, -12)}${icon(icons[2], x + size * 0.58, y - size * 0.34, size * 0.36, 12)}`,
  );
  // Text positions are rounded because sharp takes whole pixels as offsets.
  return sharp(Buffer.from(artwork))
    .composite([
      {input: titleImage.data, top: Math.round(top), left: left(titleImage.info.width)},
      {
        input: subtitleImage.data,
        top: Math.round(top + titleImage.info.height + gap),
        left: left(subtitleImage.info.width),
      },
    ])
    .webp({quality: 86})
    .toBuffer();
}
