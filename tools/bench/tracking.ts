import type {BrowserContext} from '@playwright/test';
import {launchUrl} from '../lib/launchUrl';
import type {SandboxServer} from '../lib/sandboxServer';
import {withBrowser, type Metric} from './measure';

const POLL_INTERVAL_MS = 3000;
const [FIRST_COUNT, LAST_COUNT] = [20, 200];
/** The driver moves on every fourth poll and waits at the others. */
const POLLS_PER_MOVE = 4;

/** The sandbox's customer has a ride for tomorrow, whose driver is assigned. */
const url = launchUrl({tenant: 4, as: 'customer', open: 'PickupTaxiOrderDetails', with: {orderId: 41046}});

/** Machine code is stored on V8's heap and grows by about 7 % as functions get hot. Hermes only interprets. */
const INTERPRETER_ONLY = ['--js-flags=--no-opt --no-maglev --no-sparkplug'];

/** Follows a ride for 200 polls, and checks that neither memory nor paid directions requests grow with them. */
export const measureTracking = (sandbox: SandboxServer) =>
  withBrowser(context => followRide(context, sandbox), INTERPRETER_ONLY);

async function followRide(context: BrowserContext, {origin}: SandboxServer): Promise<Metric[]> {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  let [polls, directions, allowedPolls] = [0, 0, FIRST_COUNT];
  let resume: (() => void) | undefined;
  let onPause = () => {};
  const pause = () => new Promise<void>(resolve => (onPause = resolve));

  // Shortens only the wait between polls, so that the run takes seconds instead of ten minutes.
  await page.addInitScript(interval => {
    const original = window.setTimeout;
    Object.assign(window, {
      setTimeout: (run: () => void, ms?: number) => original(run, ms === interval ? 50 : ms),
    });
  }, POLL_INTERVAL_MS);
  page.on('request', request => void (directions += Number(request.url().includes('/directions/'))));
  await page.route('**/order-tracking-details', async route => {
    if (polls === allowedPolls) {
      onPause();
      await new Promise<void>(resolve => (resume = resolve));
    }
    const json = await (await route.fetch()).json();
    const moves = Math.floor(polls++ / POLLS_PER_MOVE);
    json.data.agent_location = {lat: String(47.37 + moves * 0.0001), long: '8.548'};
    await route.fulfill({json});
  });

  async function heapAtNextPause(paused: Promise<void>) {
    await paused;
    await page.waitForTimeout(1500); // lets the map come to rest
    await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize;
  }

  const firstPause = pause();
  await page.goto(origin + url);
  const before = await heapAtNextPause(firstPause);
  const lastPause = pause();
  allowedPolls = LAST_COUNT;
  resume?.();
  const after = await heapAtNextPause(lastPause);
  await page.close();

  const growth = (after / before - 1) * 100;
  const positions = LAST_COUNT / POLLS_PER_MOVE;
  return [
    {
      label: `Tracking: heap after ${LAST_COUNT} polls, against ${FIRST_COUNT}`,
      value: `${growth >= 0 ? '+' : ''}${growth.toFixed(1)} % of ${(before / 1e6).toFixed(1)} MB`,
      target: 'within 5 %',
      meetsTarget: growth <= 5,
    },
    {
      label: 'Tracking: directions requests',
      value: `${directions}`,
      target: `one per position (${positions})`,
      meetsTarget: directions === positions,
    },
  ];
}
