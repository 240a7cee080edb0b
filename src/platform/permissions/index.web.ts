import type {Permission, Permissions} from './types';

/** Granted, unless the address says otherwise: `location=blocked`, `camera=denied`. */
const wanted = (name: string) =>
  (new URLSearchParams(window.location.search).get(name) ?? 'granted') as Permission;

export const permissions: Permissions = {
  checkLocation: async () => wanted('location'),
  requestLocation: async () => wanted('location'),
  requestCamera: async () => wanted('camera'),
};
