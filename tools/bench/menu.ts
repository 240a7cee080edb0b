import type {BrowserContext, Page} from 'playwright-core';
import {openPage, type Figure} from './measure';

/** The vendor that sends 2,000 products at once, for a customer with a wishlist. */
const params = JSON.stringify({data: {id: 38, name: 'Stadtlager', vendor: true}});
export const bigMenu = `/?tenant=1&as=customer&open=productList&with=${encodeURIComponent(params)}`;
export const firstProduct = 'Organic apples';

const FRAME = 1000 / 60;
const FLINGS = 5;

/** Frames that a moving list should have shown and did not. */
async function fling(page: Page): Promise<number> {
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
  const gaps = frames.slice(1).map((time, i) => Math.round((time - frames[i]!) / FRAME) - 1);
  return gaps.reduce((sum, gap) => sum + Math.max(0, gap), 0);
}

type Fiber = {
  flags: number;
  memoizedProps: {target?: string; index?: number} | null;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
};

/** Notes the rows of a list in which React draws anything, through the door that it keeps for developer tools. */
function noteRows() {
  const drawn = new Set<number | undefined>();
  const hasDrawn = (fiber: Fiber | null): boolean => {
    for (; fiber; fiber = fiber.sibling) {
      const isEntered = fiber.child !== fiber.alternate?.child;
      if (fiber.flags & 1 || (isEntered && hasDrawn(fiber.child))) return true;
    }
    return false;
  };
  const look = (fiber: Fiber | null) => {
    for (; fiber; fiber = fiber.sibling) {
      if (fiber.child === fiber.alternate?.child) continue;
      if (fiber.memoizedProps?.target !== 'Cell') look(fiber.child);
      else if (hasDrawn(fiber.child)) drawn.add(fiber.memoizedProps.index);
    }
  };
  Object.assign(window, {
    drawn,
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: (_: number, root: {current: Fiber}) => look(root.current),
      onCommitFiberUnmount() {},
      onPostCommitFiberRoot() {},
    },
  });
}

/** How many rows are drawn again when one of them changes. */
export async function change(context: BrowserContext, origin: string): Promise<Figure> {
  const page = await context.newPage();
  await page.addInitScript(noteRows);
  await page.goto(origin + bigMenu);
  const heart = page.getByRole('button', {name: 'Wishlist'}).first();
  await heart.waitFor();
  await page.waitForTimeout(1500);
  await page.evaluate('drawn.clear()');
  await heart.click();
  await page.waitForTimeout(1500);
  const rows = Number(await page.evaluate('drawn.size'));
  await page.close();
  return {what: 'A heart on it: products drawn again', found: `${rows}`, target: '1', isGood: rows === 1};
}

/** Moving through a menu of 2,000 products, beside as many rows of text. */
export async function menuFigures(context: BrowserContext, origin: string): Promise<Figure[]> {
  const bare = await openPage(context, `${origin}/bare.html`, 'Row 3');
  const menu = await openPage(context, origin + bigMenu, firstProduct);
  const [text, products]: [number[], number[]] = [[], []];
  for (let round = 0; round < FLINGS; round++) {
    await bare.bringToFront();
    text.push(await fling(bare));
    await menu.bringToFront();
    products.push(await fling(menu));
  }
  await bare.close();
  await menu.close();
  const [found, beside] = [Math.min(...products), Math.min(...text)];
  return [
    {
      what: 'A fling through 2,000 products: frames dropped',
      found: `${found}`,
      beside: `${beside}`,
      target: 'no more than the bare app',
      isGood: found <= beside,
    },
    await change(context, origin),
  ];
}
