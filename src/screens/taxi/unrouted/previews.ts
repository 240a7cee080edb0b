/*
 * Maps each preview name to a function that returns the component itself, not a rendered element.
 */
import {RideSchedulePreview} from './RideSchedulePreview';
import {RideWidgets} from './RideWidgets';
import {ServiceGridPreview} from './ServiceGrid';

export const taxiPreviews = {
  RideScheduleSheet: () => RideSchedulePreview,
  RideWidgets: () => RideWidgets,
  ServiceGrid: () => ServiceGridPreview,
};
