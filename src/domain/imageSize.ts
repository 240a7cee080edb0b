/** Widths and heights in pixels, smallest first. Few sizes, so that phones share what the resizing service keeps. */
// prettier-ignore
const SIZES = [
  [100, 100], [130, 140], [150, 150], [200, 200], [300, 300], [600, 150], [400, 400], [600, 280], [600, 360],
  [600, 400], [400, 600], [500, 500], [800, 400], [600, 600], [800, 600], [900, 700], [1000, 1000], [2000, 600],
] as const;

const LARGEST = [1000, 1000] as const;

/** As natural logarithm: a picture up to half as wide again loses little when it is cut to its box. */
const ALIKE = 0.4;

/** The smallest size that covers a box of so many pixels and has about its shape, as an image address names it. */
export function coveringSize(width: number, height: number): string {
  const alike = SIZES.filter(([w, h]) => Math.abs(Math.log((w * height) / (h * width))) < ALIKE);
  const [w, h] = alike.find(size => size[0] >= width && size[1] >= height) ?? alike.at(-1) ?? LARGEST;
  return `${w}/${h}`;
}
