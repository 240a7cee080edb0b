/** A picture in a back-end record. Either prefix may be there: both lead to the same resizing service. */
export type ImageRef = {image_fit?: string; proxy_url?: string; image_path?: string};

/** The resizing service's address: prefix, "width/height" and path, with nothing between them. */
export const getImageUrl = (prefix = '', path = '', size = '') => `${prefix}${size}${path}`;

/** Nothing when the record names no picture. */
export function pictureUrl(image: ImageRef | '' | null | undefined, size: string): string | undefined {
  const prefix = image ? image.image_fit || image.proxy_url : undefined;
  return image && prefix && image.image_path ? getImageUrl(prefix, image.image_path, size) : undefined;
}

/** One picture from two records. Either may lack the prefix or the path: each is taken where it is found first. */
export const eitherPicture = (
  first: ImageRef | null | undefined,
  second: ImageRef | null | undefined,
): ImageRef => ({
  image_fit: first?.image_fit || second?.image_fit,
  proxy_url: first?.proxy_url || second?.proxy_url,
  image_path: first?.image_path || second?.image_path,
});

/** Drawings keep their own outline; photographs are cut to fit. */
export const isDrawing = (image: ImageRef | null | undefined) => Boolean(image?.image_path?.includes('.svg'));
