import type {Page} from 'playwright-core';

export type Figure = {
  what: string;
  /** Milliseconds. */
  time: number;
  /** What the same machine needs for the least that could be done. */
  beside?: number;
  /** The largest ratio that is still good. */
  target?: number;
};

/** About a cheap phone. */
export async function slowDown(page: Page, times = 4) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', {rate: times});
}

/** Other work on the machine only ever adds: the quickest of several runs says most. */
export const quickest = (times: readonly number[]): number => Math.min(...times);

export function print(figures: readonly Figure[]) {
  for (const {what, time, beside, target} of figures) {
    const ratio = beside ? time / beside : undefined;
    const verdict = target && ratio ? (ratio <= target ? `  good (≤ ${target})` : `  TOO SLOW (≤ ${target})`) : '';
    console.log(`${what.padEnd(52)}${`${Math.round(time)} ms`.padStart(9)}${ratio ? `${ratio.toFixed(2)} ×`.padStart(9) : ''}${verdict}`);
  }
}
