import type {WhileHiddenProps} from './types';

/** A phone keeps the size of what lies behind, and shows it again while a finger swipes back. */
export const RestsWhileHidden = ({children}: WhileHiddenProps) => children;
