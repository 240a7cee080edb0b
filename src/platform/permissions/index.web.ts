import type {Permission, Permissions} from './types';

/** Every permission is granted unless the URL overrides it: `location=blocked`, `camera=denied`. */
const getPermission = (name: string) =>
  (new URLSearchParams(window.location.search).get(name) ?? 'granted') as Permission;

export const permissions: Permissions = {
  checkLocation: async () => getPermission('location'),
  requestLocation: async () => getPermission('location'),
  requestCamera: async () => getPermission('camera'),
};
