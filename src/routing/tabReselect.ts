import {useOnFocus} from '@/utils/focus/useOnFocus';
import {useStableCallback} from '@/utils/useStableCallback';

// Not the navigator's `tabPress` event, on which every stack would pop to its first screen.
const listeners = new Set<() => void>();

/** Tells the focused screen that its tab, which is already selected, was pressed again. */
export const emitTabReselect = () => listeners.forEach(listener => listener());

export function useOnTabReselect(handler: () => void) {
  const handleReselect = useStableCallback(handler);
  useOnFocus(() => {
    listeners.add(handleReselect);
    return () => void listeners.delete(handleReselect);
  });
}
