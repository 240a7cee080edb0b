import {useEffect, useEffectEvent, useState} from 'react';
import type {Point} from '@/platform/position/types';

/** Shorter than the interval between position updates, so that animations don't overlap. */
const DURATION_MS = 3000;

/** 30 frames per second looks smooth on a map and is cheap enough for a slow device. */
const FRAME_INTERVAL_MS = 33;

const interpolate = (from: number, to: number, progress: number) => from + (to - from) * progress;

/** Returns degrees clockwise from north. A degree of longitude gets shorter away from the equator. */
function headingTo(from: Point, to: Point): number {
  const east = (to.longitude - from.longitude) * Math.cos((from.latitude * Math.PI) / 180);
  return (Math.atan2(east, to.latitude - from.latitude) * 180) / Math.PI;
}

/** Animates towards the given point. Returns the current coordinate and heading. */
export function useAnimatedCoordinate({latitude, longitude}: Point): {coordinate: Point; heading: number} {
  const [current, setCurrent] = useState({coordinate: {latitude, longitude}, heading: 0});

  const animateTo = useEffectEvent((to: Point) => {
    const from = current.coordinate;
    if (from.latitude === to.latitude && from.longitude === to.longitude) return undefined;
    const heading = headingTo(from, to);
    const startTime = Date.now();
    const timer = setInterval(() => {
      const progress = Math.min(1, (Date.now() - startTime) / DURATION_MS);
      const coordinate = {
        latitude: interpolate(from.latitude, to.latitude, progress),
        longitude: interpolate(from.longitude, to.longitude, progress),
      };
      setCurrent({coordinate, heading});
      if (progress === 1) clearInterval(timer);
    }, FRAME_INTERVAL_MS);
    return () => clearInterval(timer);
  });
  useEffect(() => animateTo({latitude, longitude}), [latitude, longitude]);
  return current;
}
