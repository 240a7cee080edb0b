import {AppState, Platform} from 'react-native';
import RazorpayCheckout from 'react-native-razorpay';
import type {Razorpay, SheetOutcome} from './types';

const SILENCE_MS = 10_000;

/**
 * On Android the sheet is an activity of its own, and the library may never report its end. Once the app has been
 * in front for a while, the sheet is gone. Returns a function that stops watching.
 */
function watchForSilence(onSilence: () => void): () => void {
  if (Platform.OS !== 'android') return () => undefined;
  let timer = setTimeout(onSilence, SILENCE_MS);
  const subscription = AppState.addEventListener('change', state => {
    clearTimeout(timer);
    if (state === 'active') timer = setTimeout(onSilence, SILENCE_MS);
  });
  return () => {
    clearTimeout(timer);
    subscription.remove();
  };
}

let isOpen = false;

export const razorpay: Razorpay = {
  async open(request) {
    // The library reports a result to every caller that is waiting, so one payment would count twice.
    if (isOpen) return {is: 'failed'};
    isOpen = true;
    let stopWatching: (() => void) | undefined;
    const outcome = await new Promise<SheetOutcome>(resolve => {
      stopWatching = watchForSilence(() => resolve({is: 'unknown'}));
      RazorpayCheckout.open(request).then(
        result => {
          const id = result?.razorpay_payment_id;
          resolve(id ? {is: 'paid', id} : {is: 'failed'});
        },
        (failure?: {description?: string}) => resolve({is: 'failed', description: failure?.description}),
      );
    });
    stopWatching?.();
    isOpen = false;
    return outcome;
  },
};
