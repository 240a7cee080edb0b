import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {chromium, type BrowserContext, type Page} from 'playwright-core';

export type Figure = {
  what: string;
  found: string;
  /** The least that could be done, on the same machine. */
  beside?: string;
  target?: string;
  isGood?: boolean;
};

/** Only a browser that keeps things on disk starts as people's browsers do. */
export async function withBrowser<Result>(
  use: (context: BrowserContext) => Promise<Result>,
): Promise<Result> {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  const context = await chromium.launchPersistentContext(folder, {
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    viewport: {width: 375, height: 812},
  });
  // Functions sent to a page have passed through tsx, which calls this to keep their names.
  await context.addInitScript('globalThis.__name = job => job');
  try {
    return await use(context);
  } finally {
    await context.close();
    rmSync(folder, {recursive: true});
  }
}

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

/** A page of the app or of the bare app, slowed, once it shows the text. */
export async function openPage(context: BrowserContext, address: string, text: string): Promise<Page> {
  const page = await context.newPage();
  await slowDown(page);
  await page.goto(address);
  await page.getByText(text, {exact: true}).first().waitFor();
  await page.waitForTimeout(1500); // what follows the first screen is none of its business
  return page;
}

export const ms = (time: number) => `${Math.round(time)} ms`;

export function print(figures: readonly Figure[]) {
  const line = (...cells: [string, string, string, string, string?]) =>
    console.log(cells.map((cell, i) => cell?.padEnd([46, 24, 18, 24, 0][i] ?? 0)).join(''));
  console.log();
  line('', 'found', 'bare app', 'target');
  for (const {what, found, beside = '', target = '', isGood} of figures)
    line(what, found, beside, target, target && (isGood ? 'good' : 'MISSED'));
}
