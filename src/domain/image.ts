/** A picture in a back-end record. Either prefix may be there: both lead to the same resizing service. */
export type ImageRef = {image_fit?: string; proxy_url?: string; image_path?: string};

/** The resizing service's address: prefix, "width/height" and path, with nothing between them. */
export const getImageUrl = (prefix = '', path = '', size = '') => `${prefix}${size}${path}`;

/** Nothing when the record names no picture. */
export function pictureUrl(image: ImageRef | '' | null | undefined, size: string): string | undefined {
  const prefix = image ? (image.image_fit ?? image.proxy_url) : undefined;
  return image && prefix && image.image_path ? getImageUrl(prefix, image.image_path, size) : undefined;
}
