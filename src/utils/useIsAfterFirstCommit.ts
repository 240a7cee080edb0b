import {useDeferredValue} from 'react';

/**
 * False in a component's first commit, then true in a background render. Use it to leave what is off screen out of
 * the first frame.
 */
export const useIsAfterFirstCommit = () => useDeferredValue(true, false);
