import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {chromium, type BrowserContext, type Page} from '@playwright/test';
import {launchOptions, phoneOptions} from '../lib/browser';

export type Metric = {
  label: string;
  value: string;
  /** The bare app's value on the same machine. */
  baseline?: string;
  target?: string;
  meetsTarget?: boolean;
};

/** Uses a persistent profile, so that the disk and code caches work as they do for real users. */
export async function withBrowser<Result>(
  use: (context: BrowserContext) => Promise<Result>,
  extraArgs: readonly string[] = [],
): Promise<Result> {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  const context = await chromium.launchPersistentContext(folder, {
    ...launchOptions,
    args: [...launchOptions.args, ...extraArgs],
    viewport: phoneOptions.viewport,
  });
  // tsx wraps functions in `__name()` calls, including those that are sent to the page.
  await context.addInitScript('globalThis.__name = fn => fn');
  try {
    return await use(context);
  } finally {
    await context.close();
    rmSync(folder, {recursive: true});
  }
}

/**
 * Throttles the CPU to about the speed of a low-end phone. Returns a function that reads the page's CPU time in
 * milliseconds, which other processes on the machine do not inflate.
 */
export async function throttleCpu(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', {rate: 4});
  await session.send('Performance.enable', {timeDomain: 'threadTicks'});
  return async () => {
    const {metrics} = await session.send('Performance.getMetrics');
    return 1000 * (metrics.find(({name}) => name === 'TaskDuration')?.value ?? 0);
  };
}

/** Opens a throttled page and waits until it shows `text`. */
export async function openPage(
  context: BrowserContext,
  url: string,
  text: string,
  initScript?: () => void,
): Promise<Page> {
  const page = await context.newPage();
  if (initScript) await page.addInitScript(initScript);
  await throttleCpu(page);
  await page.goto(url);
  await page.getByText(text, {exact: true}).first().waitFor();
  await page.waitForTimeout(1500); // lets startup work finish, so that it is not measured
  return page;
}

export const formatMs = (time: number) => `${Math.round(time)} ms`;

/** Compares the fastest run of each, because other load on the machine can only add time. */
export function compareTimes(
  label: string,
  times: number[],
  bareTimes: number[],
  targetRatio?: number,
): Metric {
  const [value, baseline] = [Math.min(...times), Math.min(...bareTimes)];
  const ratio = value / baseline;
  return {
    label,
    value: `${formatMs(value)}, ${ratio.toFixed(2)} ×`,
    baseline: formatMs(baseline),
    ...(targetRatio && {target: `at most ${targetRatio} ×`, meetsTarget: ratio <= targetRatio}),
  };
}

export function printMetrics(metrics: readonly Metric[]) {
  const printRow = (...cells: [string, string, string, string, string?]) =>
    console.log(cells.map((cell, i) => cell?.padEnd([46, 24, 18, 24, 0][i] ?? 0)).join(''));
  console.log();
  printRow('', 'measured', 'bare app', 'target');
  for (const {label, value, baseline = '', target = '', meetsTarget} of metrics)
    printRow(label, value, baseline, target, target && (meetsTarget ? 'met' : 'MISSED'));
}
