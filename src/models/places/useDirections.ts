import {getDirections} from '@/api/directions';
import {useRequest} from '@/models/requests/useRequest';
import type {Point} from '@/platform/position/types';

/** Returns the driving route through the stops, or undefined until it has loaded. Refetches when the stops change. */
export function useDirections(stops: readonly Point[]): readonly Point[] | undefined {
  return useRequest(() => getDirections(stops), {key: JSON.stringify(stops)}).data;
}
