export type Device = {
  platform: 'android' | 'ios';
  /** Names a guest's cart: the same after each restart. */
  uniqueId: string;
  applicationId: string;
  timeZone: string;
};
