import {launch} from '@/platform/launch';
import type {Position} from './types';

const CITY_CENTRE = {latitude: 47.3769, longitude: 8.5417};

/** Returns the centre of the sandbox's city, unless the URL overrides it: `at=47.37,8.54`. */
export const position: Position = {
  async current() {
    const override = new URLSearchParams(window.location.search).get('at')?.split(',').map(Number);
    const [latitude, longitude] = override ?? [];
    return latitude && longitude ? {latitude, longitude} : CITY_CENTRE;
  },
  /** A browser has no geocoder, so the sandbox stands in for it. */
  async addressAt({latitude, longitude}) {
    const response = await fetch(`${launch.origin ?? ''}/device/address?latlng=${latitude},${longitude}`);
    return ((await response.json()) as {address?: string}).address;
  },
};
