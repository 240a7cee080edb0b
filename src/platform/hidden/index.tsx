import type {PauseWhenHiddenProps} from './types';

/** Does nothing on native, where a covered screen keeps its size and is visible during a swipe back. */
export const PauseWhenHidden = ({children}: PauseWhenHiddenProps) => children;
