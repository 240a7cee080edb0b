export type Device = {
  platform: 'android' | 'ios';
  /** Names a guest's cart: the same after each restart. */
  uniqueId: string;
  applicationId: string;
  timeZone: string;
  /** Of the app, as its store shows it, and the number of its build. */
  version: string;
  build: string;
};
