import {app} from '@/platform/app';

/** Holds for the life of the process: another direction needs a restart. */
export const rightToLeft = app.isRTL();

/** For arrows and whatever else points along the line. Clocks, logos and signs keep their drawn direction. */
export const mirrored = rightToLeft ? {transform: [{scaleX: -1}]} : undefined;

/** Text follows the layout by itself; text entries must be told. */
export const entryAlign = rightToLeft ? 'right' : 'left';
