import type {BackButton} from './types';

// Makes the browser's Back act like the hardware back button. The page keeps one extra history entry for Back
// to pop, and pushes it again whenever the app handled the press.

const handlers: (() => boolean)[] = [];
let fallback: (() => boolean) | undefined;
const GUARD_STATE = 'backGuard';

function handlePress(): boolean {
  if (document.querySelector('body > :not(#root) [role="dialog"]')) {
    // As on a device, an open `Modal` gets the press. On the web it renders outside the root and closes on
    // Escape.
    document.dispatchEvent(new KeyboardEvent('keyup', {key: 'Escape'}));
    return true;
  }
  return handlers.some(handler => handler()) || (fallback?.() ?? false);
}

/**
 * An iframe adds its own history entries, which Back would step through. Call this to put the extra entry on
 * top again.
 */
export const pushGuardEntry = () => history.pushState(GUARD_STATE, '');

const ensureGuardEntry = () => {
  if (history.state !== GUARD_STATE) pushGuardEntry();
};

ensureGuardEntry();
// Browsers skip history entries that were pushed before the user interacted with the page.
document.addEventListener('click', ensureGuardEntry, true);
window.addEventListener('popstate', () => {
  if (handlePress()) pushGuardEntry();
  else history.back();
});

export const back: BackButton = {
  listen(handler) {
    handlers.unshift(handler);
    return () => void handlers.splice(handlers.indexOf(handler), 1);
  },
  setFallback(handler) {
    fallback = handler;
  },
};
