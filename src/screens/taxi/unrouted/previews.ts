import {RideWidgets} from './RideWidgets';

export const taxiPreviews = {RideWidgets: () => RideWidgets};
