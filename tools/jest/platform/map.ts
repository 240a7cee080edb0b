import type {MapView as Contract} from '@/platform/map/types';

/** Maps are looked at in a browser. */
export const MapView = (() => null) as unknown as Contract;
