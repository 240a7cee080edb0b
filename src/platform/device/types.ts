export type Device = {
  platform: 'android' | 'ios';
  /** Identifies a guest's cart, so it is stable across restarts. */
  uniqueId: string;
  applicationId: string;
  timeZone: string;
  /** The app version as shown in the app store. */
  version: string;
  build: string;
};
