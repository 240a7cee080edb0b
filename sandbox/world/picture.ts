/** Stands in records for the address at which the sandbox is reached; every reply carries the real one. */
export const ORIGIN = 'http://sandbox.invalid';

/** The app asks for `prefix + "W/H" + image_path`; screens differ in the prefix they read. */
export type ImageRef = {image_fit: string; proxy_url: string; image_path: string};

const PREFIX = `${ORIGIN}/img/`;

export const imageRef = (path: string): ImageRef => ({
  image_fit: PREFIX,
  proxy_url: PREFIX,
  image_path: path,
});

/** Grounds on which pictures are drawn. */
export type Tone =
  'tomato' | 'peach' | 'lemon' | 'leaf' | 'mint' | 'sky' | 'lilac' | 'rose' | 'sand' | 'cocoa' | 'slate';

/**
 * What a picture shows stands in its path, so nothing has to be kept about it:
 * `plate` a dish, `thing` an article, `shop` a wide arrangement, `logo` a badge, `face` a person. Icons are joined by "+".
 */
export type PictureKind = 'plate' | 'thing' | 'shop' | 'logo' | 'face';

export const drawn = (kind: PictureKind, icons: string, tone: Tone): ImageRef =>
  imageRef(`/${kind}/${icons.replaceAll(' ', '+')}/${tone}.webp`);

/** One icon on nothing, for tiles that have a ground of their own. */
export const iconRef = (icon: string, type: 'webp' | 'svg' = 'webp'): ImageRef =>
  imageRef(`/icon/${icon}.${type}`);

/** The whole address of a picture, for the few records that carry one. */
export const pictureUrl = (ref: ImageRef, width: number, height = width) =>
  `${ref.image_fit}${width}/${height}${ref.image_path}`;
