import {navigationRef} from '@/routing/navigate';

const waiting: (() => void)[] = [];

const tabsAreOpen = () =>
  navigationRef.isReady() && navigationRef.getRootState()?.routes.some(({name}) => name === 'tabRoutes');

/** Runs once the tabs are there: at once, or when the start and the intro are over. */
export function withTabs(job: () => void) {
  if (tabsAreOpen()) job();
  else waiting.push(job);
}

/** To be told of each change of screens. */
export function screensChanged() {
  if (waiting.length && tabsAreOpen()) waiting.splice(0).forEach(job => job());
}
