import type {Page} from 'playwright-core';

/** Milliseconds: what a person waits, and how much of it the page was computing. */
export type Span = {wait: number; work: number};

export type Figure = {
  what: string;
  span: Span;
  /** What the same machine needs for the least that could be done. */
  beside?: Span;
  /** The largest ratio that is still good. */
  target?: number;
};

/** About a cheap phone. The work is counted in processor time, which other programs do not stretch. */
export async function slowDown(page: Page, times = 4) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', {rate: times});
  await session.send('Performance.enable', {timeDomain: 'threadTicks'});
  return async () => {
    const {metrics} = await session.send('Performance.getMetrics');
    return 1000 * (metrics.find(({name}) => name === 'TaskDuration')?.value ?? 0);
  };
}

/** Whatever else the machine does only ever adds: the quickest of several runs says most. */
export const quickest = (spans: readonly Span[]): Span => ({
  wait: Math.min(...spans.map(({wait}) => wait)),
  work: Math.min(...spans.map(({work}) => work)),
});

export function print(figures: readonly Figure[]) {
  console.log(`\n${''.padEnd(38)}     waiting          of it computing`);
  for (const {what, span, beside, target} of figures) {
    const cell = (part: keyof Span) => {
      const ratio = beside ? `${(span[part] / beside[part]).toFixed(2)} ×` : '';
      return `${Math.round(span[part])} ms`.padStart(9) + ratio.padStart(9);
    };
    const isGood = !target || !beside || span.wait <= target * beside.wait;
    const verdict = target ? `  ${isGood ? 'good' : 'TOO SLOW'}: at most ${target} ×` : '';
    console.log(`${what.padEnd(38)}${cell('wait')}   ${cell('work')}${verdict}`);
  }
}
