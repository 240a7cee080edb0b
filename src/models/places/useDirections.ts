import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {getDirections, type Route} from '@/api/directions';
import type {Point} from '@/platform/position/types';

/**
 * Returns the driving route through the stops, or undefined until it has loaded. Each request costs the tenant money,
 * so stops are compared by value. When they change, the previous route stays until a newer one has arrived.
 */
export function useDirections(stops: readonly Point[]): Route | undefined {
  const [loaded, setLoaded] = useState<{id: number; route: Route}>();
  const lastId = useRef(0);

  const load = useEffectEvent(async () => {
    const id = ++lastId.current;
    const route = await getDirections(stops);
    if (route) setLoaded(current => (current && current.id > id ? current : {id, route}));
  });
  const key = JSON.stringify(stops);
  useEffect(() => void load(), [key]);

  return stops.length ? loaded?.route : undefined;
}
