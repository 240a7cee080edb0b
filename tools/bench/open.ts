import type {BrowserContext, Page} from '@playwright/test';
import {formatMs, openPage, type Metric} from './measure';
import {bigMenuPath, firstProduct} from './menu';

const ROUNDS = 6;
const TARGET_MS = 100;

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

type Times = Awaited<ReturnType<typeof openTwice>>;

export async function measureNavigation(context: BrowserContext, origin: string): Promise<Metric[]> {
  const [bare, lists, products]: [Times[], Times[], Times[]] = [[], [], []];
  for (let round = 0; round < ROUNDS; round++) {
    bare.push(await openTwice(await openPage(context, `${origin}/bare.html`, 'Row 3'), 'Row 3', 'Page'));
    lists.push(await openTwice(await openPage(context, `${origin}/?tenant=1`, 'Restaurants'), 'Restaurants'));
    products.push(await openTwice(await openPage(context, origin + bigMenuPath, firstProduct), firstProduct));
  }
  const metric = (label: string, times: readonly Times[], field: keyof Times): Metric => {
    const fastest = (runs: readonly Times[]) => Math.min(...runs.map(time => time[field]));
    const value = fastest(times);
    const target = `at most ${formatMs(TARGET_MS)}`;
    return {
      label,
      value: formatMs(value),
      baseline: formatMs(fastest(bare)),
      target,
      meetsTarget: value <= TARGET_MS,
    };
  };
  return [
    metric('Opening a list: header and skeleton', lists, 'later'),
    metric('  the first time', lists, 'first'),
    metric('Opening a product: header and skeleton', products, 'later'),
    metric('  the first time', products, 'first'),
  ];
}
