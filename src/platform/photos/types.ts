export type Photos = {
  /** A picture of a person, cut upright: Base64 of a JPEG. Nothing when they think better of it. */
  portrait(from: 'camera' | 'gallery'): Promise<string | undefined>;
};
