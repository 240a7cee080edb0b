import {goBack, navigationRef} from '@/routing/navigate';
import type {BackButton} from './types';

// The browser's Back is the phone's back button. One entry of the page's own history always lies ahead of where Back
// leads; each press takes it away, and it is laid down again as long as there was something to go back from.

const handlers: (() => boolean)[] = [];
const AHEAD = 'ahead';

function press(): boolean {
  if (document.querySelector('body > :not(#root) [role="dialog"]')) {
    // A modal window stands beside the app and takes the press, as on a phone; in a browser it listens for Escape.
    document.dispatchEvent(new KeyboardEvent('keyup', {key: 'Escape'}));
    return true;
  }
  if (handlers.some(handle => handle())) return true;
  const leads = navigationRef.isReady() && navigationRef.canGoBack();
  if (leads) goBack();
  return leads;
}

/** Pages in a frame lay entries of their own, which Back would step through: a new one above them keeps it here. */
export const layAnew = () => history.pushState(AHEAD, '');

const layAhead = () => {
  if (history.state !== AHEAD) layAnew();
};

layAhead();
// Browsers jump over entries that were made before the page was touched.
document.addEventListener('click', layAhead, true);
window.addEventListener('popstate', () => {
  if (press()) layAnew();
  else history.back();
});

export const back: BackButton = {
  listen(handle) {
    handlers.unshift(handle);
    return () => void handlers.splice(handlers.indexOf(handle), 1);
  },
};
