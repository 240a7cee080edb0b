import type {Numeric} from '@/domain/flag';
import type {Point} from '@/platform/position/types';
import type {DispatchTracking} from './records';

/** The dispatcher's page for people has a twin that answers the back end. */
export const trackingDetailUrl = (page: string | null | undefined): string | null =>
  page ? page.replace('/order/', '/order-details/') : null;

function pointAt(latitude: Numeric | undefined, longitude: Numeric | undefined): Point | undefined {
  const point = {latitude: Number(latitude), longitude: Number(longitude)};
  return point.latitude && point.longitude ? point : undefined;
}

/** Where the driver is. Phones without a position report zeros or nothing. */
export const driverOf = (job: DispatchTracking | null | undefined) =>
  pointAt(job?.agent_location?.lat, job?.agent_location?.long);

/** From where to where: a way needs two ends. */
export function stopsOf(job: DispatchTracking | null | undefined): Point[] {
  const stops = (job?.tasks ?? []).flatMap(task => pointAt(task.latitude, task.longitude) ?? []);
  return stops.length < 2 ? [] : stops;
}
