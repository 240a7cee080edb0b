import type {App} from '@/platform/app/types';

/** Records the calls to `app`. As on a real device, `forceRTL` takes effect only after a restart. */
export const fakeApp = {
  restarts: 0,
  rightToLeft: false,
  pendingRightToLeft: false,
  /** Ends the latest restart as failed. */
  failRestart: () => {},
};

export const app: App = {
  restart() {
    fakeApp.restarts += 1;
    fakeApp.rightToLeft = fakeApp.pendingRightToLeft;
    return new Promise(resolve => (fakeApp.failRestart = resolve));
  },
  exit: () => undefined,
  isRTL: () => fakeApp.rightToLeft,
  forceRTL: isRTL => void (fakeApp.pendingRightToLeft = isRTL),
};
