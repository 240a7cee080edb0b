import {app} from '@/platform/app';
import {text} from '@/platform/text';

/** Holds for the life of the process: another direction needs a restart. */
export const rightToLeft = app.isRTL();

/** For arrows and whatever else points along the line. Clocks, logos and signs keep their drawn direction. */
export const mirrored = rightToLeft ? {transform: [{scaleX: -1}]} : undefined;

/** For texts that fill a row: without it a name in Latin letters stands on the wrong side of an Arabic page. */
export const textStart = text.start;

/** For texts that end a row and may need a second line. */
export const textEnd = textStart === 'left' ? 'right' : 'left';

/** Text entries know no start, only sides. */
export const entryAlign = rightToLeft ? 'right' : 'left';
