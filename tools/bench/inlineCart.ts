import type {BrowserContext, Page} from '@playwright/test';
import {launchUrl} from '../lib/launchUrl';
import {formatMs, openPage, type Metric} from './measure';
import {firstProduct, fling, trackRenderedRows} from './menu';

/** The third design shows all 2,000 products of this vendor in one list, with + and − on every row. */
const menuPath = launchUrl({
  tenant: 3,
  as: 'guest',
  open: 'productList',
  with: {data: {id: 38, vendor: true}},
});

const FLINGS = 6;
const TAPS = 5;
const HEAP_RATIO = 2.5;
const HEAP_GROWTH = 1.1;

/** Returns the size of the JavaScript heap in MB, without garbage. */
async function heapSize(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize / 2 ** 20;
}

async function measureScrolling(context: BrowserContext, origin: string): Promise<Metric[]> {
  async function scroll(url: string, text: string) {
    const page = await openPage(context, url, text);
    const [drops, heaps]: [number[], number[]] = [[], []];
    for (let round = 0; round < FLINGS; round++) {
      drops.push(await fling(page));
      heaps.push(await heapSize(page));
    }
    await page.close();
    // The first flings still compile code and fill the pool of recycled rows.
    return {drops: Math.min(...drops), heap: heaps.at(-1)!, growth: heaps.at(-1)! / heaps[FLINGS / 2 - 1]!};
  }
  const bare = await scroll(`${origin}/bare.html`, 'Row 3');
  const menu = await scroll(origin + menuPath, firstProduct);
  return [
    {
      label: 'Menu with inline cart: dropped frames',
      value: `${menu.drops}`,
      baseline: `${bare.drops}`,
      target: 'at most the bare app’s',
      meetsTarget: menu.drops <= bare.drops,
    },
    {
      label: '  heap after scrolling',
      value: `${menu.heap.toFixed(1)} MB, ${(menu.heap / bare.heap).toFixed(2)} ×`,
      baseline: `${bare.heap.toFixed(1)} MB`,
      target: `at most ${HEAP_RATIO} ×`,
      meetsTarget: menu.heap <= HEAP_RATIO * bare.heap,
    },
    {
      label: '  heap growth while scrolling',
      value: `${menu.growth.toFixed(2)} ×`,
      baseline: `${bare.growth.toFixed(2)} ×`,
      target: `at most ${HEAP_GROWTH} ×`,
      meetsTarget: menu.growth <= HEAP_GROWTH,
    },
  ];
}

/** Resolves with the frames and the time from the next click until `row` has other text. Runs in the page. */
const watchNextTap = (row: Element) =>
  new Promise<{frames: number; ms: number}>(resolve => {
    const before = row.textContent;
    const onFrame = (tappedAt: number, frames: number) =>
      requestAnimationFrame(() => {
        if (row.textContent === before) onFrame(tappedAt, frames + 1);
        else resolve({frames, ms: performance.now() - tappedAt});
      });
    addEventListener('click', event => onFrame(event.timeStamp, 1), {capture: true, once: true});
  });

async function measureTaps(context: BrowserContext, origin: string): Promise<Metric[]> {
  const page = await openPage(context, origin + menuPath, firstProduct, trackRenderedRows);
  const row = page.getByRole('group', {name: firstProduct, exact: true});
  const cartBar = (count: number) => page.getByRole('button', {name: new RegExp(`^${count} Items? \\|`)});
  await row.getByRole('button', {name: 'ADD'}).click();
  await cartBar(1).waitFor();
  await page.waitForTimeout(4000); // the cart bar's animation, and the home screen loading underneath
  await page.evaluate('renderedRows.clear(), renderedElsewhere.clear()');

  const taps = [];
  const handle = (await row.elementHandle())!;
  for (let count = 2; count < 2 + TAPS; count++) {
    const tap = handle.evaluate(watchNextTap);
    await row.getByRole('button', {name: '+'}).click();
    taps.push(await tap);
    await cartBar(count).waitFor();
  }
  const rows = Number(await page.evaluate('renderedRows.size'));
  const others = await cartBar(1 + TAPS).evaluate(bar => {
    const isCartBar = (node: Element) => node.contains(bar) && !node.querySelector('[role=group]');
    const nodes = [...(Reflect.get(window, 'renderedElsewhere') as Set<Element>)];
    return nodes.filter(node => !isCartBar(node) && !bar.contains(node)).length;
  });
  await page.close();
  const frames = Math.max(...taps.map(tap => tap.frames));
  return [
    {
      label: '  frames from + to the new number',
      value: `${frames}, ${formatMs(Math.min(...taps.map(tap => tap.ms)))}`,
      target: '1',
      meetsTarget: frames === 1,
    },
    {label: '  rows re-rendered by +', value: `${rows}`, target: '1', meetsTarget: rows === 1},
    {label: '  other views, except the cart bar', value: `${others}`, target: '0', meetsTarget: others === 0},
  ];
}

export const measureInlineCart = async (context: BrowserContext, origin: string): Promise<Metric[]> => [
  ...(await measureScrolling(context, origin)),
  ...(await measureTaps(context, origin)),
];
