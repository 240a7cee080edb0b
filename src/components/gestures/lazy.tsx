/*
 * Wraps components in `lazy`, which needs a default export, so each loader picks its named export
 * from the chunk. The imports share one module, which is loaded once.
 */
import {lazy} from 'react';

// Render these inside a `Suspense` with a static fallback.

export const SnappingCarousel = lazy(async () => ({default: (await import('./chunk')).SnappingCarousel}));
export const PinchZoomPicture = lazy(async () => ({default: (await import('./chunk')).PinchZoomPicture}));
export const DraggableSheet = lazy(async () => ({default: (await import('./chunk')).DraggableSheet}));
export const SwipeToDelete = lazy(async () => ({default: (await import('./chunk')).SwipeToDelete}));
export const SwipeToReveal = lazy(async () => ({default: (await import('./chunk')).SwipeToReveal}));
