import {Activity} from 'react';
import type {WhileHiddenProps} from './types';

/**
 * In a browser a screen that lies behind has no size. A long list that measured itself there would find room for all
 * its rows and draw them, just when the next screen needs the time.
 */
export const RestsWhileHidden = ({isHidden, children}: WhileHiddenProps) => (
  <Activity mode={isHidden ? 'hidden' : 'visible'}>{children}</Activity>
);
