import {useEffect, useState} from 'react';

/** After so many seconds a new code may be asked for. */
export const WAIT_SECONDS = 30;

/** Seconds that are left. They follow the clock: a phone stops timers while its owner reads the message with the code. */
export function useCountdown(seconds = 0) {
  const [end, setEnd] = useState(() => Date.now() + seconds * 1000);
  const [now, setNow] = useState(Date.now);
  const left = Math.max(0, Math.ceil((end - now) / 1000));

  useEffect(() => {
    if (left === 0) return;
    const timer = setTimeout(() => setNow(Date.now()), 1000);
    return () => clearTimeout(timer);
  }, [left, now]);

  return {
    left,
    start(from: number) {
      setNow(Date.now());
      setEnd(Date.now() + from * 1000);
    },
  };
}
