import {lazy} from 'react';

// To be drawn inside a Suspense that shows something still for the moment until the code is there.

export const SnappingCarousel = lazy(async () => ({default: (await import('./chunk')).SnappingCarousel}));
export const ZoomingPicture = lazy(async () => ({default: (await import('./chunk')).ZoomingPicture}));
export const DraggedSheet = lazy(async () => ({default: (await import('./chunk')).DraggedSheet}));
