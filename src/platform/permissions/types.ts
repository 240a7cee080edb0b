/**
 * A `denied` permission can be requested again; a `blocked` one can only be changed in the device settings.
 */
export type Permission = 'granted' | 'denied' | 'blocked' | 'unavailable' | 'limited';

export type Permissions = {
  checkLocation(): Promise<Permission>;
  requestLocation(): Promise<Permission>;
  requestCamera(): Promise<Permission>;
};
