import type {RefCallback} from 'react';
import type {View} from 'react-native';

const DRAG_DISTANCE = 10;

/** A page moves with the mouse, so a swipe ends on the button where it began, and the browser would click it. */
export const ignoreClickAfterDrag: RefCallback<View> | undefined = view => {
  const element = view as unknown as HTMLElement | null;
  const listeners = new AbortController();
  const options = {capture: true, signal: listeners.signal};
  let startX = 0;
  element?.addEventListener('pointerdown', event => void (startX = event.clientX), options);
  element?.addEventListener(
    'click',
    event => {
      const isFromPointer = event.detail > 0;
      if (isFromPointer && Math.abs(event.clientX - startX) > DRAG_DISTANCE) event.stopPropagation();
    },
    options,
  );
  return () => listeners.abort();
};
