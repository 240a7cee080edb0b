import {useLayoutEffect, useRef, useState} from 'react';

/**
 * Returns a function with a stable identity that calls the latest `callback`. A button that receives it
 * doesn't re-render when its list row is recycled.
 */
export function useStableCallback<Arguments extends unknown[]>(
  callback: ((...args: Arguments) => void) | null | undefined,
): (...args: Arguments) => void {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  const [stableCallback] = useState(
    () =>
      (...args: Arguments) =>
        latest.current?.(...args),
  );
  return stableCallback;
}
