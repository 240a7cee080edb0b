import {useLayoutEffect, useRef, useState} from 'react';

/**
 * One function for as long as the widget lives; it does what the latest one would. Lists use their rows again for other
 * records: a button that is handed this function need not be drawn again for that.
 */
export function useStableCallback<Arguments extends unknown[]>(
  job: ((...args: Arguments) => void) | null | undefined,
): (...args: Arguments) => void {
  const latest = useRef(job);
  useLayoutEffect(() => {
    latest.current = job;
  });
  const [steady] = useState(
    () =>
      (...args: Arguments) =>
        latest.current?.(...args),
  );
  return steady;
}
