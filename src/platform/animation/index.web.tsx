import {lazy, Suspense} from 'react';
import type {PlayerProps} from './types';

// Half a megabyte: a page that waits for its data should not wait for the player as well.
const LottiePlayer = lazy(() => import('./LottiePlayer'));

export const Player = (props: PlayerProps) => (
  <Suspense fallback={null}>
    <LottiePlayer {...props} />
  </Suspense>
);
