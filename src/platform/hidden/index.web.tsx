import {Activity} from 'react';
import type {PauseWhenHiddenProps} from './types';

/**
 * Pauses its children while their screen is covered. In the browser a covered screen has no size, so a long
 * list that measured itself would render all its rows, just when the next screen needs the main thread.
 */
export const PauseWhenHidden = ({isHidden, children}: PauseWhenHiddenProps) => (
  <Activity mode={isHidden ? 'hidden' : 'visible'}>{children}</Activity>
);
