/** Native has no launch options, so the app starts immediately. */
export const applyLaunchOptions = (start: () => void) => start();
