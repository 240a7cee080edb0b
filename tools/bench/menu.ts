import type {BrowserContext, Page} from '@playwright/test';
import {launchUrl} from '../lib/launchUrl';
import {openPage, type Metric} from './measure';

/** This vendor returns 2,000 products in one response. The user is signed in, so the wishlist works. */
export const bigMenuPath = launchUrl({
  as: 'customer',
  open: 'productList',
  with: {data: {id: 38, name: 'Stadtlager', vendor: true}},
});
export const firstProduct = 'Organic apples';

const FRAME_MS = 1000 / 60;
const FLINGS = 5;

/** Flings the list and returns the number of dropped frames. */
export async function fling(page: Page): Promise<number> {
  await page.evaluate(() => {
    const frames: number[] = [];
    const count = (time: number) => {
      if (!Object.is(Reflect.get(window, 'frames'), frames)) return;
      frames.push(time);
      requestAnimationFrame(count);
    };
    Object.assign(window, {frames});
    requestAnimationFrame(count);
  });
  const session = await page.context().newCDPSession(page);
  const gesture = {x: 180, y: 400, yDistance: -6000, speed: 3000, gestureSourceType: 'mouse'} as const;
  await session.send('Input.synthesizeScrollGesture', gesture);
  const frames = (await page.evaluate('frames')) as number[];
  const gaps = frames.slice(1).map((time, i) => Math.round((time - frames[i]!) / FRAME_MS) - 1);
  return gaps.reduce((sum, gap) => sum + Math.max(0, gap), 0);
}

type Fiber = {
  flags: number;
  stateNode: unknown;
  memoizedProps: {target?: string; index?: number} | null;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
};

/**
 * Records the list rows in which any component renders, and the elements of the outermost components that render
 * elsewhere. Runs in the page, using the React DevTools hook.
 */
export function trackRenderedRows() {
  const PERFORMED_WORK = 1; // React's flag on a fiber that rendered
  const renderedRows = new Set<number | undefined>();
  const renderedElsewhere = new Set<Element>();
  const elementOf = (fiber: Fiber | null): Element | null =>
    fiber && (fiber.stateNode instanceof Element ? fiber.stateNode : elementOf(fiber.child));
  const hasRendered = (fiber: Fiber | null): boolean => {
    for (; fiber; fiber = fiber.sibling) {
      const childrenChanged = fiber.child !== fiber.alternate?.child;
      if (fiber.flags & PERFORMED_WORK || (childrenChanged && hasRendered(fiber.child))) return true;
    }
    return false;
  };
  const visit = (fiber: Fiber | null, isInRendered = false) => {
    for (; fiber; fiber = fiber.sibling) {
      if (fiber.child === fiber.alternate?.child) continue;
      const element = !isInRendered && fiber.flags & PERFORMED_WORK ? elementOf(fiber) : null;
      if (element) renderedElsewhere.add(element);
      if (fiber.memoizedProps?.target !== 'Cell') visit(fiber.child, isInRendered || element !== null);
      else if (hasRendered(fiber.child)) renderedRows.add(fiber.memoizedProps.index);
    }
  };
  Object.assign(window, {
    renderedRows,
    renderedElsewhere,
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: (_: number, root: {current: Fiber}) => visit(root.current),
      onCommitFiberUnmount() {},
      onPostCommitFiberRoot() {},
    },
  });
}

/** Counts the rows that re-render when one of them changes. */
async function measureRerenders(context: BrowserContext, origin: string): Promise<Metric> {
  const page = await context.newPage();
  await page.addInitScript(trackRenderedRows);
  await page.goto(origin + bigMenuPath);
  const wishlistButton = page.getByRole('button', {name: 'Wishlist'}).first();
  await wishlistButton.waitFor();
  await page.waitForTimeout(1500);
  await page.evaluate('renderedRows.clear()');
  await wishlistButton.click();
  await page.waitForTimeout(1500);
  const rows = Number(await page.evaluate('renderedRows.size'));
  await page.close();
  return {label: 'Wishlist toggle: rows re-rendered', value: `${rows}`, target: '1', meetsTarget: rows === 1};
}

/** Measures scrolling through a menu of 2,000 products, compared with 2,000 rows of text. */
export async function measureMenu(context: BrowserContext, origin: string): Promise<Metric[]> {
  const bare = await openPage(context, `${origin}/bare.html`, 'Row 3');
  const menu = await openPage(context, origin + bigMenuPath, firstProduct);
  const [bareDrops, menuDrops]: [number[], number[]] = [[], []];
  for (let round = 0; round < FLINGS; round++) {
    await bare.bringToFront();
    bareDrops.push(await fling(bare));
    await menu.bringToFront();
    menuDrops.push(await fling(menu));
  }
  await bare.close();
  await menu.close();
  const [value, baseline] = [Math.min(...menuDrops), Math.min(...bareDrops)];
  return [
    {
      label: 'Fling through 2,000 products: dropped frames',
      value: `${value}`,
      baseline: `${baseline}`,
      target: 'no more than the bare app',
      meetsTarget: value <= baseline,
    },
    await measureRerenders(context, origin),
  ];
}
