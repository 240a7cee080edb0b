/** New versions of the app's own code. What is not signed with the build's key never gets as far as `install`. */
export type Updates = {
  isNewer(): Promise<boolean>;
  /** Reports the share that has arrived, from 0 to 1. */
  download(report: (share: number) => void): Promise<void>;
  /** Starts the app anew in the downloaded version. */
  install(): Promise<void>;
};
