/**
 * An image in a back-end record, with two prefixes for the URL of the resizing service: `proxy_url` crops the image to
 * the requested size, `image_fit` fits the whole image into it. Either may be missing.
 */
export type ImageRef = {image_fit?: string; proxy_url?: string; image_path?: string};

export type ImagePrefix = 'image_fit' | 'proxy_url';

/** Builds a resizing service URL: prefix, "width/height" and path, without separators. */
const getImageUrl = (prefix: string, path: string, size: string) => `${prefix}${size}${path}`;

/**
 * Returns the image's URL at a size given as "width/height", or undefined if it has no path or neither prefix. Without
 * the requested prefix, the other one is used.
 */
export function resolveImageUrl(
  image: ImageRef | '' | null | undefined,
  size: string,
  prefix: ImagePrefix = 'image_fit',
): string | undefined {
  if (!image) return undefined;
  const url = image[prefix] || image.image_fit || image.proxy_url;
  return url && image.image_path ? getImageUrl(url, image.image_path, size) : undefined;
}

/** Merges two image records field by field, preferring the first. Either may lack the prefix or the path. */
export const mergeImageRefs = (
  first: ImageRef | null | undefined,
  second: ImageRef | null | undefined,
): ImageRef => ({
  image_fit: first?.image_fit || second?.image_fit,
  proxy_url: first?.proxy_url || second?.proxy_url,
  image_path: first?.image_path || second?.image_path,
});

/** Returns true for SVG images, which are shown uncropped, unlike photos. */
export const isSvg = (image: ImageRef | null | undefined) => Boolean(image?.image_path?.includes('.svg'));
