import type {BrowserContext, Page} from 'playwright-core';
import {ms, openPage, type Figure} from './measure';
import {bigMenu, firstProduct} from './menu';

const ROUNDS = 6;
const TARGET = 100;

/** From the tap to the frame that shows the next screen's header and what is to come below it. */
async function open(page: Page, text: string, title = text): Promise<number> {
  await page.evaluate(heading => {
    let tapped = 0;
    addEventListener('click', event => (tapped = event.timeStamp), {capture: true, once: true});
    new MutationObserver((_, watcher) => {
      const titles = Array.from(document.querySelectorAll('[role=heading]'));
      if (!titles.some(({textContent}) => textContent === heading)) return;
      watcher.disconnect();
      const seen = () => Object.assign(window, {opened: performance.now() - tapped});
      requestAnimationFrame(() => setTimeout(seen));
    }).observe(document, {subtree: true, childList: true, characterData: true});
  }, title);
  const box = await page.getByText(text, {exact: true}).first().boundingBox();
  // A finger stays for a moment, and asks nothing of the page.
  await page.mouse.click(box!.x + 5, box!.y + 5, {delay: 80});
  const took = await page.waitForFunction('window.opened', undefined, {polling: 100});
  const time = Number(await took.jsonValue());
  await page.evaluate('opened = 0');
  return time;
}

/** The first opening since the app's start runs the screen's code for the first time too; later ones do not. */
async function openTwice(page: Page, text: string, title?: string) {
  const first = await open(page, text, title);
  await page.waitForTimeout(1500);
  await page.mouse.click(26, 30); // the way back has one place everywhere
  await page.waitForTimeout(1500);
  const later = await open(page, text, title);
  await page.close();
  return {first, later};
}

type Times = Awaited<ReturnType<typeof openTwice>>;

export async function openingFigures(context: BrowserContext, origin: string): Promise<Figure[]> {
  const [bare, lists, products]: [Times[], Times[], Times[]] = [[], [], []];
  for (let round = 0; round < ROUNDS; round++) {
    bare.push(await openTwice(await openPage(context, `${origin}/bare.html`, 'Row 3'), 'Row 3', 'Page'));
    lists.push(await openTwice(await openPage(context, `${origin}/?tenant=1`, 'Restaurants'), 'Restaurants'));
    products.push(await openTwice(await openPage(context, origin + bigMenu, firstProduct), firstProduct));
  }
  const figure = (what: string, times: readonly Times[], part: keyof Times): Figure => {
    const quickest = (of: readonly Times[]) => Math.min(...of.map(time => time[part]));
    const found = quickest(times);
    const target = `at most ${ms(TARGET)}`;
    return {what, found: ms(found), beside: ms(quickest(bare)), target, isGood: found <= TARGET};
  };
  return [
    figure('Opening a list: its header and skeleton', lists, 'later'),
    figure('  the first time', lists, 'first'),
    figure('Opening a product: its header and skeleton', products, 'later'),
    figure('  the first time', products, 'first'),
  ];
}
