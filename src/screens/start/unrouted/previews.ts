/*
 * Maps the preview name to a function returning the code screen.
 */
import {ManualShortCode} from './ManualShortCode';

export const startPreviews = {
  ManualShortCode: () => ManualShortCode,
};
