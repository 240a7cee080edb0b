import type {App} from '@/platform/app/types';

/** A phone that only remembers what it was asked. `restarts` counts; the wish for a direction holds from the next start. */
export const phone = {restarts: 0, rightToLeft: false, wanted: false};

export const app: App = {
  restart() {
    phone.restarts += 1;
    phone.rightToLeft = phone.wanted;
  },
  exit: () => undefined,
  isRTL: () => phone.rightToLeft,
  forceRTL: on => void (phone.wanted = on),
};
