/** Over-the-air updates. An update that isn't signed with the build's key is rejected before `install`. */
export type Updates = {
  isAvailable(): Promise<boolean>;
  /** Reports progress from 0 to 1. */
  download(onProgress: (progress: number) => void): Promise<void>;
  /** Restarts the app with the downloaded update. */
  install(): Promise<void>;
};
