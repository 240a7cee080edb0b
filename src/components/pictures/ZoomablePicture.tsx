import {Suspense} from 'react';
import {PinchZoomPicture} from '@/components/gestures/lazy';
import type {ImageRef} from '@/domain/image';
import {width} from '@/theme/sizes';
import {Picture} from './Picture';

/** A full-screen image. Pinch or double-tap to zoom, then drag to pan. */
export const ZoomablePicture = ({source}: {source: ImageRef | undefined}) => (
  <Suspense fallback={<Picture source={source} width={width} height={width} contentFit="contain" />}>
    <PinchZoomPicture source={source} />
  </Suspense>
);
