/** `denied` can still be asked again, `blocked` only changed in the phone's settings. */
export type Permission = 'granted' | 'denied' | 'blocked' | 'unavailable' | 'limited';

export type Permissions = {
  checkLocation(): Promise<Permission>;
  requestLocation(): Promise<Permission>;
  requestCamera(): Promise<Permission>;
};
