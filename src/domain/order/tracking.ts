import type {Numeric} from '@/domain/flag';
import type {Point} from '@/platform/position/types';
import type {DispatchTracking} from './records';

/** Converts the URL of the dispatcher's tracking page into that of its data endpoint, which the server calls. */
export const trackingDetailUrl = (page: string | null | undefined): string | null =>
  page ? page.replace('/order/', '/order-details/') : null;

export function pointAt(
  latitude: Numeric | null | undefined,
  longitude: Numeric | null | undefined,
): Point | undefined {
  const point = {latitude: Number(latitude), longitude: Number(longitude)};
  return point.latitude && point.longitude ? point : undefined;
}

/** A driver's device without a GPS fix reports zeros or no coordinates. */
export const driverLocation = (job: DispatchTracking | null | undefined) =>
  pointAt(job?.agent_location?.lat, job?.agent_location?.long ?? job?.agent_location?.lng);

/** Returns the job's stops, or none if there are too few for a route. A route that starts at the driver needs only one. */
export function stopsOf(job: DispatchTracking | null | undefined, required = 2): Point[] {
  const stops = (job?.tasks ?? []).flatMap(task => pointAt(task.latitude, task.longitude) ?? []);
  return stops.length < required ? [] : stops;
}
