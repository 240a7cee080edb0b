import type {BrowserContext, Page} from '@playwright/test';
import {COUNTS_LABEL, formatCounts, newCountingPage, type Counts} from './counts';
import {compareTimes, openPage, type Metric} from './measure';
import {bigMenuPath, firstProduct} from './menu';

const ROUNDS = 6;
const TARGET_RATIO = 1.25;
/** Work in this time after the tap competes with the screen's transition. */
const TRANSITION_MS = 200;

/** Returns the time from a tap to the first frame that shows the next screen's header and skeleton. */
async function open(page: Page, text: string, title = text): Promise<number> {
  await page.evaluate(heading => {
    let tappedAt = 0;
    addEventListener('click', event => (tappedAt = event.timeStamp), {capture: true, once: true});
    new MutationObserver((_, observer) => {
      const titles = Array.from(document.querySelectorAll('[role=heading]'));
      if (!titles.some(({textContent}) => textContent === heading)) return;
      observer.disconnect();
      const recordTime = () => Object.assign(window, {openTime: performance.now() - tappedAt});
      requestAnimationFrame(() => setTimeout(recordTime));
    }).observe(document, {subtree: true, childList: true, characterData: true});
  }, title);
  const box = await page.getByText(text, {exact: true}).first().boundingBox();
  // A raw click as long as a real tap. A locator's click would run its own checks in the page.
  await page.mouse.click(box!.x + 5, box!.y + 5, {delay: 80});
  const handle = await page.waitForFunction('window.openTime', undefined, {polling: 100});
  const time = Number(await handle.jsonValue());
  await page.evaluate('openTime = 0');
  return time;
}

/** Opens the screen twice, because the first time also evaluates the screen's modules. */
async function openTwice(page: Page, text: string, title?: string) {
  const first = await open(page, text, title);
  await page.waitForTimeout(1500);
  await page.mouse.click(26, 30); // the back button, in the same position on every screen
  await page.waitForTimeout(1500);
  const later = await open(page, text, title);
  await page.close();
  return {first, later};
}

type Target = {name: string; path: string; text: string; title?: string};

const bareApp: Target = {name: 'a page', path: '/bare.html', text: 'Row 3', title: 'Page'};

const targets: readonly Target[] = [
  {name: 'a list', path: '/?tenant=1', text: 'Restaurants'},
  {name: 'a product', path: bigMenuPath, text: firstProduct},
];

/** Counts the work between the tap and the end of the transition. The response is held back meanwhile. */
async function countOpening(context: BrowserContext, origin: string, {path, text, title}: Target) {
  const page = await newCountingPage(context);
  await page.goto(origin + path);
  await page.getByText(text, {exact: true}).first().waitFor();
  await page.waitForTimeout(1500);
  await page.route('**/api/**', () => undefined);
  await page.evaluate('Object.assign(counts, {commits: 0, renders: 0, modules: 0})');
  await open(page, text, title);
  await page.waitForTimeout(TRANSITION_MS);
  const counts = (await page.evaluate('counts')) as Counts;
  await page.close();
  return formatCounts(counts);
}

export async function measureNavigation(context: BrowserContext, origin: string): Promise<Metric[]> {
  const runs: {target: Target; first: number; later: number}[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    for (const target of [bareApp, ...targets]) {
      const page = await openPage(context, origin + target.path, target.text);
      runs.push({target, ...(await openTwice(page, target.text, target.title))});
    }
  }
  const times = (target: Target, field: 'first' | 'later') =>
    runs.filter(run => run.target === target).map(run => run[field]);

  const baseline = await countOpening(context, origin, bareApp);
  const metrics: Metric[] = [];
  for (const target of targets) {
    const compare = (label: string, field: 'first' | 'later') =>
      compareTimes(label, times(target, field), times(bareApp, field), TARGET_RATIO);
    metrics.push(
      compare(`Opening ${target.name}: header and skeleton`, 'later'),
      compare('  the first time', 'first'),
      {
        label: COUNTS_LABEL,
        value: await countOpening(context, origin, target),
        baseline,
      },
    );
  }
  return metrics;
}
