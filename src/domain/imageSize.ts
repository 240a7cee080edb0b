/** Widths and heights in pixels, smallest first. Few sizes, so that devices share the resizing service's cache. */
// prettier-ignore
const SIZES = [
  [100, 100], [130, 140], [150, 150], [200, 200], [300, 300], [600, 150], [400, 400], [600, 280], [600, 360],
  [600, 400], [400, 600], [500, 500], [800, 400], [600, 600], [800, 600], [900, 700], [1000, 1000], [2000, 600],
] as const;

const FALLBACK_SIZE = [1000, 1000] as const;

/** The natural log of the largest accepted aspect ratio mismatch (about 1.5), at which cropping still loses little. */
const ASPECT_TOLERANCE = 0.4;

/**
 * Returns the smallest size that covers a box (in pixels) with a similar aspect ratio, as "width/height" for an image
 * URL.
 */
export function coveringSize(width: number, height: number): string {
  const candidates = SIZES.filter(
    ([w, h]) => Math.abs(Math.log((w * height) / (h * width))) < ASPECT_TOLERANCE,
  );
  const [w, h] =
    candidates.find(size => size[0] >= width && size[1] >= height) ?? candidates.at(-1) ?? FALLBACK_SIZE;
  return `${w}/${h}`;
}
