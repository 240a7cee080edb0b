import {app} from '@/platform/app';
import {isRightToLeft} from './strings';

/**
 * Sets the writing direction for a language. Returns true if it differs from the current one, in which case the caller
 * has to restart the app.
 */
export function applyDirection(code: string): boolean {
  const isRTL = isRightToLeft(code);
  app.forceRTL(isRTL);
  return isRTL !== app.isRTL();
}
