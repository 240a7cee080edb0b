import type {BrowserContext, Page} from '@playwright/test';
import {COUNTS_LABEL, formatCounts, newCountingPage, type Counts} from './counts';
import {compareTimes, throttleCpu, withBrowser, type Metric} from './measure';

const ROUNDS = Number(process.env.ROUNDS ?? 10);
/** The browser caches compiled code from the third visit on. */
const WARM_UP_VISITS = 3;
/** Time on the page after each launch, as a real user would spend. The browser may write its code cache late. */
const STAY_MS = 2000;
const TARGET_RATIO = 1.2;

/** In milliseconds: how long the user waits, and how much of that is CPU time. */
type Timing = {elapsed: number; cpu: number};

/** Returns a script that records when `text` appears. It runs in the page, as polling from outside would slow it. */
const watchFor = (text: string) => `new MutationObserver((_, observer) => {
  if (!document.body?.textContent.includes(${JSON.stringify(text)})) return;
  observer.disconnect();
  requestAnimationFrame(() => setTimeout(() => (window.shown = {at: performance.now(), ...window.counts})));
}).observe(document, {subtree: true, childList: true, characterData: true})`;

type Target = {name: string; path: string; text: string};

const bareApp: Target = {name: 'bare app', path: '/bare.html', text: 'Row 3'};

/** `text` comes from the tenant's home data. */
const designs: readonly Target[] = [
  {name: 'first design', path: '/?tenant=1', text: 'Restaurants'},
  {name: 'second design', path: '/?tenant=2', text: 'Restaurants'},
  {name: 'third design', path: '/?tenant=3', text: 'Restaurants'},
  {name: 'taxi design', path: '/?tenant=4', text: 'Ride'},
];

async function waitUntilShown(page: Page, origin: string, {path, text}: Target) {
  await page.addInitScript({content: watchFor(text)});
  await page.goto(origin + path, {waitUntil: 'commit'});
  const shown = await page.waitForFunction('window.shown', undefined, {timeout: 60_000, polling: 100});
  return (await shown.jsonValue()) as Counts & {at: number};
}

async function timeLaunch(context: BrowserContext, origin: string, target: Target): Promise<Timing> {
  const page = await context.newPage();
  const readCpuTime = await throttleCpu(page);
  const {at} = await waitUntilShown(page, origin, target);
  const timing = {elapsed: at, cpu: await readCpuTime()};
  await page.waitForTimeout(STAY_MS);
  await page.close();
  return timing;
}

async function countLaunch(context: BrowserContext, origin: string, target: Target) {
  const page = await newCountingPage(context);
  const counts = await waitUntilShown(page, origin, target);
  await page.close();
  return formatCounts(counts);
}

/** The first launch of a tenant loads its settings and may show its intro. */
async function completeFirstLaunch(context: BrowserContext, origin: string, target: Target) {
  const page = await context.newPage();
  await waitUntilShown(page, origin, {...target, path: `${target.path}&open=tabRoutes`});
  await page.waitForTimeout(STAY_MS);
  await page.close();
}

async function measureDesign(context: BrowserContext, origin: string, design: Target): Promise<Metric[]> {
  await completeFirstLaunch(context, origin, design);
  const [bare, home]: [Timing[], Timing[]] = [[], []];
  // Alternating, so that both see the same load on the machine.
  for (let round = 0; round < WARM_UP_VISITS + ROUNDS; round++) {
    bare.push(await timeLaunch(context, origin, bareApp));
    home.push(await timeLaunch(context, origin, design));
  }
  const times = (timings: Timing[], field: keyof Timing) =>
    timings.slice(WARM_UP_VISITS).map(timing => timing[field]);
  return [
    compareTimes(
      `Repeat launch to home, ${design.name}`,
      times(home, 'elapsed'),
      times(bare, 'elapsed'),
      TARGET_RATIO,
    ),
    compareTimes('  of which CPU time', times(home, 'cpu'), times(bare, 'cpu')),
    {
      label: COUNTS_LABEL,
      value: await countLaunch(context, origin, design),
      baseline: await countLaunch(context, origin, bareApp),
    },
  ];
}

/** Measures the time from launch to a usable home screen in each design, compared with the bare app. */
export async function measureLaunch(origin: string): Promise<Metric[]> {
  const metrics: Metric[] = [];
  for (const design of designs) {
    // A profile for each, as a build serves one tenant: the browser caches the code that the second launch ran.
    metrics.push(...(await withBrowser(context => measureDesign(context, origin, design))));
  }
  return metrics;
}
