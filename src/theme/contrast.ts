type Rgb = [number, number, number];

const parse = (colour: string): Rgb => {
  const digits = /^#([0-9a-f]{6})/i.exec(colour)?.[1] ?? '000000';
  return [0, 2, 4].map(i => parseInt(digits.slice(i, i + 2), 16)) as Rgb;
};

const text = (rgb: Rgb) => `#${rgb.map(part => Math.round(part).toString(16).padStart(2, '0')).join('')}`;

/** `share` of the first colour over the second. */
export function mix(over: string, under: string, share: number): string {
  const [a, b] = [parse(over), parse(under)];
  return text(a.map((part, i) => part * share + (b[i] ?? 0) * (1 - share)) as Rgb);
}

function luminance(colour: string): number {
  const [r, g, b] = parse(colour).map(part => {
    const c = part / 255;
    return c <= 0.03928 ? c / 12.92 : ((c + 0.055) / 1.055) ** 2.4;
  }) as Rgb;
  return 0.2126 * r + 0.7152 * g + 0.0722 * b;
}

export function contrast(a: string, b: string): number {
  const [high, low] = [luminance(a), luminance(b)].sort((x, y) => y - x) as [number, number];
  return (high + 0.05) / (low + 0.05);
}

const READABLE = 4.5;
/** Enough for the bold labels of buttons. */
const BOLD = 3;

/**
 * The wanted colour where it can be read on this ground. Otherwise black or white; with `keepHue` the colour itself,
 * darkened or lightened just as far as needed: a tenant's pale yellow stays recognisable.
 */
export function readableOn(ground: string, wanted: string, {keepHue = false} = {}): string {
  if (contrast(ground, wanted) >= READABLE) return wanted;
  const end = contrast(ground, '#000000') > contrast(ground, '#ffffff') ? '#000000' : '#ffffff';
  if (!keepHue) return end;
  for (let share = 0.9; share > 0; share -= 0.1) {
    const candidate = mix(wanted, end, share);
    if (contrast(ground, candidate) >= READABLE) return candidate;
  }
  return end;
}

/**
 * For labels on a strong colour. White goes before black as long as it can be read: on red or blue it is clearer than
 * the figures say.
 */
export const labelOn = (ground: string, wanted: string): string =>
  contrast(ground, wanted) >= READABLE ? wanted : contrast(ground, '#ffffff') >= BOLD ? '#ffffff' : '#000000';
