import type {BrowserContext, Page} from '@playwright/test';

/** Work that doesn't depend on the machine, and so carries over to phones. */
export type Counts = {commits: number; renders: number; modules: number};

type Fiber = {
  tag: number;
  flags: number;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
};
type Factory = (...args: unknown[]) => void;

/** Runs in the page, before the app. It slows the page, so never measure times with it. */
function installCounters() {
  const PERFORMED_WORK = 1; // React's flag on a fiber that rendered
  const COMPONENT_TAGS = [0, 1, 11, 15]; // function, class, forwardRef, memo
  const counts = {commits: 0, renders: 0, modules: 0};

  const countRenders = (fiber: Fiber | null) => {
    for (; fiber; fiber = fiber.sibling) {
      if (COMPONENT_TAGS.includes(fiber.tag) && fiber.flags & PERFORMED_WORK) counts.renders++;
      if (fiber.child !== fiber.alternate?.child) countRenders(fiber.child);
    }
  };

  // Metro's runtime assigns `__d`, with which each module then registers its factory.
  let define: Factory | undefined;
  const defineCounted = (factory: Factory, ...rest: unknown[]) =>
    define?.(
      (...args: unknown[]) => {
        counts.modules++;
        factory(...args);
      },
      ...rest,
    );
  Object.defineProperty(window, '__d', {get: () => defineCounted, set: value => (define = value)});

  Object.assign(window, {
    counts,
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot(_: number, root: {current: Fiber}) {
        counts.commits++;
        countRenders(root.current);
      },
      onCommitFiberUnmount() {},
      onPostCommitFiberRoot() {},
    },
  });
}

/** Opens a page whose global `counts` holds the totals since it loaded. */
export async function newCountingPage(context: BrowserContext): Promise<Page> {
  const page = await context.newPage();
  await page.addInitScript(installCounters);
  return page;
}

export const formatCounts = ({commits, renders, modules}: Counts) => `${commits} / ${renders} / ${modules}`;

export const COUNTS_LABEL = '  commits / renders / modules';
