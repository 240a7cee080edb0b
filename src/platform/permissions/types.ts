/**
 * A `denied` permission can be requested again; a `blocked` one can only be changed in the device settings.
 * `switchedOff` means that location services are off for all apps.
 */
export type Permission = 'granted' | 'denied' | 'blocked' | 'switchedOff' | 'unavailable' | 'limited';

export type Permissions = {
  checkLocation(): Promise<Permission>;
  requestLocation(): Promise<Permission>;
  requestCamera(): Promise<Permission>;
};
