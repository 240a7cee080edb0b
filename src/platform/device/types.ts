export type Device = {
  platform: 'android' | 'ios';
  /** Identifies a guest's cart, so it is stable across restarts. */
  uniqueId: string;
  applicationId: string;
  /** Read on each use, because the user may travel while the app runs. */
  readonly timeZone: string;
  /** The app version as shown in the app store. */
  version: string;
  build: string;
};
