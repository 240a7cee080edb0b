import type {Position} from './types';

const CITY_CENTRE = {latitude: 47.3769, longitude: 8.5417};

/** The browser stands in the middle of the sandbox's city, or where `at=47.37,8.54` in its address puts it. */
export const position: Position = {
  async current() {
    const at = new URLSearchParams(window.location.search).get('at')?.split(',').map(Number);
    const [latitude, longitude] = at ?? [];
    return latitude && longitude ? {latitude, longitude} : CITY_CENTRE;
  },
};
