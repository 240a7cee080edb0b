/** Placeholder for the sandbox's origin in stored records. Replaced with the real origin in every response. */
export const ORIGIN = 'http://sandbox.invalid';

/**
 * The app requests `prefix + "W/H" + image_path`. With `proxy_url` the image fills that size, with `image_fit` it fits
 * into it.
 */
export type ImageRef = {image_fit: string; proxy_url: string; image_path: string};

const PREFIX = `${ORIGIN}/img/`;

export const imageRef = (path: string): ImageRef => ({
  image_fit: `${PREFIX}fit/`,
  proxy_url: PREFIX,
  image_path: path,
});

/** Background colour schemes of generated images. */
export type Tone =
  'tomato' | 'peach' | 'lemon' | 'leaf' | 'mint' | 'sky' | 'lilac' | 'rose' | 'sand' | 'cocoa' | 'slate';

/**
 * The layout of a generated image: a dish on a plate (`plate`), a product (`thing`), a wide banner (`shop`),
 * a badge (`logo`) or an avatar (`face`). The image path seeds the layout, so renaming a kind
 * changes its images.
 */
export type ImageKind = 'plate' | 'thing' | 'shop' | 'logo' | 'face';

/** The path fully describes the image, so nothing is stored. `icons` are separated by spaces. */
export const generatedImage = (kind: ImageKind, icons: string, tone: Tone): ImageRef =>
  imageRef(`/${kind}/${icons.replaceAll(' ', '+')}/${tone}.webp`);

/** A single icon on a transparent background, for tiles that have their own background. */
export const iconRef = (icon: string, type: 'webp' | 'svg' = 'webp'): ImageRef =>
  imageRef(`/icon/${icon}.${type}`);

/** Builds a complete image URL, for the few response fields that contain one. */
export const imageUrl = (ref: ImageRef, width: number, height = width) =>
  `${ref.proxy_url}${width}/${height}${ref.image_path}`;
