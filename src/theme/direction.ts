import {app} from '@/platform/app';
import {text} from '@/platform/text';

/** Constant for the life of the process: changing the direction requires a restart. */
export const rightToLeft = app.isRTL();

/** Flips directional icons such as arrows in right-to-left layouts. Not for clocks, logos or symbols. */
export const mirrored = rightToLeft ? {transform: [{scaleX: -1}]} : undefined;

/**
 * `textAlign` for text that fills a row. Without it, Latin text aligns to the wrong side in an Arabic layout.
 */
export const textStart = text.alignStart;

/** `textAlign` for text at the end of a row that may wrap. */
export const textEnd = textStart === 'left' ? 'right' : 'left';

/** `textAlign` for a `TextInput`, where left and right aren't flipped in right-to-left layouts. */
export const inputTextAlign = rightToLeft ? 'right' : 'left';
