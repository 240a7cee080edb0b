import type {BrowserContext} from '@playwright/test';
import {formatMs, throttleCpu, type Metric} from './measure';

const ROUNDS = Number(process.env.R ?? 12);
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
  requestAnimationFrame(() => setTimeout(() => (window.shownAt = performance.now())));
}).observe(document, {subtree: true, childList: true, characterData: true})`;

async function launch(context: BrowserContext, url: string, text: string): Promise<Timing> {
  const page = await context.newPage();
  await page.addInitScript({content: watchFor(text)});
  const readCpuTime = await throttleCpu(page);
  await page.goto(url, {waitUntil: 'commit'});
  const shownAt = await page.waitForFunction('window.shownAt', undefined, {timeout: 60_000, polling: 100});
  const timing = {elapsed: Number(await shownAt.jsonValue()), cpu: await readCpuTime()};
  await page.waitForTimeout(STAY_MS);
  await page.close();
  return timing;
}

/** Other load on the machine can only add time, so the fastest run is the most accurate. */
const fastest = (timings: readonly Timing[], field: keyof Timing) =>
  Math.min(...timings.map(timing => timing[field]));

/** Measures the time from launch to a usable home screen, compared with the bare app. */
export async function measureLaunch(context: BrowserContext, origin: string): Promise<Metric[]> {
  const bare: Timing[] = [];
  const home: Timing[] = [];
  for (let round = -WARM_UP_VISITS; round < ROUNDS; round++) {
    const timings = [
      await launch(context, `${origin}/bare.html`, 'Row 3'),
      await launch(context, `${origin}/?tenant=1`, 'Restaurants'),
    ] as const;
    if (round < 0) continue;
    bare.push(timings[0]);
    home.push(timings[1]);
  }
  const metric = (label: string, field: keyof Timing) => {
    const [value, baseline] = [fastest(home, field), fastest(bare, field)];
    return {
      label,
      value: `${formatMs(value)}, ${(value / baseline).toFixed(2)} ×`,
      baseline: formatMs(baseline),
      ratio: value / baseline,
    };
  };
  const {ratio, ...elapsed} = metric('Repeat launch: home screen with content', 'elapsed');
  return [
    {...elapsed, target: `at most ${TARGET_RATIO} ×`, meetsTarget: ratio <= TARGET_RATIO},
    metric('  of which CPU time', 'cpu'),
  ];
}
