export type PickedImage = {
  path: string;
  filename?: string;
  mime?: string;
  /** The image, Base64-encoded. */
  data?: string;
  /** For multipart uploads: `form.append('image', file)`. */
  file: Blob;
};

export type PickOptions = {
  /** The size of a cropped image, in pixels. */
  width: number;
  height: number;
  cropping: boolean;
  /** Compression quality, from 0 to 1. */
  quality: number;
  /** Shows a circular crop overlay where the platform supports it. */
  round?: boolean;
  frontCamera?: boolean;
};

/** If the user cancels, the result is undefined, or an empty list. */
export type ImagePicker = {
  openCamera(options: PickOptions): Promise<PickedImage | undefined>;
  openPicker(options: PickOptions): Promise<PickedImage | undefined>;
  /** Several images from the gallery. They are never cropped: the systems offer that for a single image only. */
  openPickerMultiple(options: Pick<PickOptions, 'quality'>): Promise<PickedImage[]>;
};
