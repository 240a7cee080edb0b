import {useEffect, useState} from 'react';

/** How long the user must wait before requesting a new code. */
export const RESEND_DELAY_SECONDS = 30;

/** Counts down by the clock, not by ticks: timers pause while the user is in another app reading the code. */
export function useCountdown(seconds = 0) {
  const [end, setEnd] = useState(() => Date.now() + seconds * 1000);
  const [now, setNow] = useState(Date.now);
  const secondsLeft = Math.max(0, Math.ceil((end - now) / 1000));

  useEffect(() => {
    if (secondsLeft === 0) return;
    const timer = setTimeout(() => setNow(Date.now()), 1000);
    return () => clearTimeout(timer);
  }, [secondsLeft, now]);

  return {
    secondsLeft,
    start(duration: number) {
      const start = Date.now();
      setNow(start);
      setEnd(start + duration * 1000);
    },
  };
}
