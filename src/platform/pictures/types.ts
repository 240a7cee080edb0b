export type PickedImage = {
  path: string;
  filename?: string;
  mime?: string;
  /** Base64. */
  data?: string;
  /** For a form that is sent: `form.append('image', file)`. */
  file: Blob;
};

export type PickOptions = {
  width?: number;
  height?: number;
  cropping?: boolean;
  /** Shows a round frame to crop in, where the phone has one. */
  round?: boolean;
  /** 0 to 1. */
  quality?: number;
};

/** Both give nothing when the user changes their mind. */
export type Pictures = {
  camera(options: PickOptions): Promise<PickedImage | undefined>;
  gallery(options: PickOptions): Promise<PickedImage | undefined>;
};
