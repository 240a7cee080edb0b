import type {App} from '@/platform/app/types';

/** Records the calls to `app`. As on a real device, `forceRTL` takes effect only after a restart. */
export const fakeApp = {restarts: 0, rightToLeft: false, pendingRightToLeft: false};

export const app: App = {
  restart() {
    fakeApp.restarts += 1;
    fakeApp.rightToLeft = fakeApp.pendingRightToLeft;
  },
  exit: () => undefined,
  isRTL: () => fakeApp.rightToLeft,
  forceRTL: isRTL => void (fakeApp.pendingRightToLeft = isRTL),
};
