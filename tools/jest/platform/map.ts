import type {MapViewComponent} from '@/platform/map/types';

/** Renders nothing: maps are checked in the browser. */
export const MapView = (() => null) as unknown as MapViewComponent;
