/** An image in a back-end record. Either prefix may be present; both point to the same resizing service. */
export type ImageRef = {image_fit?: string; proxy_url?: string; image_path?: string};

/** Builds a resizing service URL: prefix, "width/height" and path, without separators. */
const getImageUrl = (prefix: string, path: string, size: string) => `${prefix}${size}${path}`;

/** Returns the image's URL at a size given as "width/height", or undefined if the prefix or path is missing. */
export function resolveImageUrl(image: ImageRef | '' | null | undefined, size: string): string | undefined {
  if (!image) return undefined;
  const prefix = image.image_fit || image.proxy_url;
  return prefix && image.image_path ? getImageUrl(prefix, image.image_path, size) : undefined;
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
