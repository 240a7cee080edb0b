import {lazy, Suspense} from 'react';
import type {PlayerProps} from './types';

// Loaded lazily: the player is half a megabyte, and a screen that is loading data should not wait for it too.
const LottiePlayer = lazy(() => import('./LottiePlayer'));

export const Player = (props: PlayerProps) => (
  <Suspense fallback={null}>
    <LottiePlayer {...props} />
  </Suspense>
);
