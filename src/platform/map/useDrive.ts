import {useEffect, useEffectEvent, useState} from 'react';
import type {Point} from '../position/types';

/** Shorter than the time between two reports, so that one drive is over before the next begins. */
const DURATION = 3000;

/** Thirty pictures a second look smooth on a map and leave a small phone time for the rest. */
const PAUSE = 33;

const between = (from: number, to: number, share: number) => from + (to - from) * share;

/** Degrees from north, clockwise. Degrees of longitude are shorter the farther they lie from the equator. */
function headingTo(from: Point, to: Point): number {
  const east = (to.longitude - from.longitude) * Math.cos((from.latitude * Math.PI) / 180);
  return (Math.atan2(east, to.latitude - from.latitude) * 180) / Math.PI;
}

/** Where a marker is on its way to the place that was last reported, and which way it faces. */
export function useDrive({latitude, longitude}: Point): {at: Point; heading: number} {
  const [now, setNow] = useState({at: {latitude, longitude}, heading: 0});

  const setOff = useEffectEvent((to: Point) => {
    const from = now.at;
    if (from.latitude === to.latitude && from.longitude === to.longitude) return undefined;
    const heading = headingTo(from, to);
    const start = Date.now();
    const timer = setInterval(() => {
      const share = Math.min(1, (Date.now() - start) / DURATION);
      const at = {
        latitude: between(from.latitude, to.latitude, share),
        longitude: between(from.longitude, to.longitude, share),
      };
      setNow({at, heading});
      if (share === 1) clearInterval(timer);
    }, PAUSE);
    return () => clearInterval(timer);
  });
  useEffect(() => setOff({latitude, longitude}), [latitude, longitude]);
  return now;
}
