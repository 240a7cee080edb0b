import {RideWidgets} from './RideWidgets';
import {ServiceGridPreview} from './ServiceGrid';

export const taxiPreviews = {RideWidgets: () => RideWidgets, ServiceGrid: () => ServiceGridPreview};
