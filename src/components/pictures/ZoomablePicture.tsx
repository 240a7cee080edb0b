import {Suspense} from 'react';
import type {ImageRef} from '@/domain/image';
import {width} from '@/theme/sizes';
import {ZoomingPicture} from '@/components/gestures/lazy';
import {Picture} from './Picture';

/** Fills the screen. Two fingers or two taps bring it nearer; one finger then moves it about. */
export const ZoomablePicture = ({of}: {of: ImageRef | undefined}) => (
  <Suspense fallback={<Picture of={of} width={width} height={width} contentFit="contain" />}>
    <ZoomingPicture of={of} />
  </Suspense>
);
