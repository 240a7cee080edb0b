type Rgb = [number, number, number];

/** Returns `#RRGGBB` for any hex notation, without its opacity, and undefined for anything else. */
export function normaliseHex(colour: string | null | undefined): string | undefined {
  const digits = /^#?([0-9a-f]{3,4}|[0-9a-f]{6}|[0-9a-f]{8})$/i.exec(colour?.trim() ?? '')?.[1];
  return digits && `#${(digits.length < 6 ? digits.replace(/./g, '$&$&') : digits).slice(0, 6)}`;
}

const parseHex = (colour: string): Rgb => {
  const digits = normaliseHex(colour)?.slice(1) ?? '000000';
  return [0, 2, 4].map(i => parseInt(digits.slice(i, i + 2), 16)) as Rgb;
};

const toHex = (rgb: Rgb) =>
  `#${rgb.map(channel => Math.round(channel).toString(16).padStart(2, '0')).join('')}`;

/** Blends two colours. `ratio` is the weight of the foreground, from 0 to 1. */
export function mix(foreground: string, background: string, ratio: number): string {
  const [a, b] = [parseHex(foreground), parseHex(background)];
  return toHex(a.map((channel, i) => channel * ratio + (b[i] ?? 0) * (1 - ratio)) as Rgb);
}

function luminance(colour: string): number {
  const [r, g, b] = parseHex(colour).map(channel => {
    const c = channel / 255;
    return c <= 0.03928 ? c / 12.92 : ((c + 0.055) / 1.055) ** 2.4;
  }) as Rgb;
  return 0.2126 * r + 0.7152 * g + 0.0722 * b;
}

export function contrast(a: string, b: string): number {
  const [high, low] = [luminance(a), luminance(b)].sort((x, y) => y - x) as [number, number];
  return (high + 0.05) / (low + 0.05);
}

const MIN_CONTRAST = 4.5;
/** Below this ratio to white, a fill would have to be darkened too much to stay the tenant's colour. */
const MIN_MID_TONE_CONTRAST = 3;

/**
 * Returns `preferred` if it is readable on `background`, otherwise black or white. With `keepHue`, darkens or
 * lightens `preferred` just enough instead, so that a tenant's pale yellow stays recognisable.
 */
export function readableColourOn(background: string, preferred: string, {keepHue = false} = {}): string {
  if (contrast(background, preferred) >= MIN_CONTRAST) return preferred;
  const blackOrWhite =
    contrast(background, '#000000') > contrast(background, '#ffffff') ? '#000000' : '#ffffff';
  if (!keepHue) return blackOrWhite;
  for (let ratio = 0.9; ratio > 0; ratio -= 0.1) {
    const candidate = mix(preferred, blackOrWhite, ratio);
    if (contrast(background, candidate) >= MIN_CONTRAST) return candidate;
  }
  return blackOrWhite;
}

/** Below this ratio a filled shape has no visible edge. A saturated yellow on white is still above it. */
const MIN_SHAPE_CONTRAST = 1.2;

/** Returns `preferred`, unless a button in that colour would lose its shape on one of the backgrounds. */
export function visibleColourOn(backgrounds: readonly string[], preferred: string): string {
  const tooClose = backgrounds.find(background => contrast(background, preferred) < MIN_SHAPE_CONTRAST);
  return tooClose ? readableColourOn(tooClose, preferred, {keepHue: true}) : preferred;
}

/**
 * Returns a fill and a label colour that are readable together. On a mid-tone such as red or blue, white looks
 * clearer than black, so that fill is darkened just enough for a white label.
 */
export function fillWithLabel(fill: string, preferredLabel: string): {fill: string; label: string} {
  if (contrast(fill, preferredLabel) >= MIN_CONTRAST) return {fill, label: preferredLabel};
  if (contrast(fill, '#ffffff') < MIN_MID_TONE_CONTRAST) return {fill, label: '#000000'};
  let darkened = fill;
  while (contrast(darkened, '#ffffff') < MIN_CONTRAST) darkened = mix(darkened, '#000000', 0.98);
  return {fill: darkened, label: '#ffffff'};
}
