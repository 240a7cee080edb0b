import {expect, type Page} from '@playwright/test';
import {Strings} from '../../src/languages/strings';
import type {ExampleCase} from './examples';
import {launchUrl, type LaunchParams} from './launchUrl';

const TIMEOUT_MS = 30_000;

/**
 * Launches the app on an example and waits until it has loaded. Rejects if another screen is on top, or a
 * skeleton stays.
 */
export async function showExample(
  page: Page,
  {example, route, tenant}: ExampleCase,
  options: Pick<LaunchParams, 'with' | 'language' | 'dark'>,
) {
  const screen = 'open' in example ? {open: example.open} : {preview: example.preview};
  const requests = trackRequests(page);
  const waitUntilLoaded = () =>
    expect(async () => {
      const before = requests.started;
      await nextIdle(page);
      expect(requests.finished, 'finished requests').toBe(before);
      expect(requests.started, 'started requests').toBe(before);
      expect(await page.getByTestId('skeleton').filter({visible: true}).count(), 'skeletons').toBe(0);
    }).toPass({timeout: TIMEOUT_MS, intervals: [50]});

  await page.goto(launchUrl({tenant, as: example.as ?? 'guest', ...screen, ...options}));
  await expect(page.locator('body')).toHaveAttribute('data-route', route, {timeout: TIMEOUT_MS});
  await waitUntilLoaded();
  await expect(page.locator('body')).toHaveAttribute('data-route', route);

  Strings.setLanguage(options.language ?? 'en');
  for (const key of example.press ?? []) {
    const name = typeof key === 'string' ? String(Strings[key as keyof typeof Strings] ?? key).trim() : key;
    const roles = (['button', 'tab', 'radio', 'checkbox'] as const).map(role =>
      page.getByRole(role, {name, exact: true}),
    );
    await roles
      .reduce((all, one) => all.or(one))
      .last()
      .click();
    await waitUntilLoaded();
  }
}

/** Counts requests for data and code. Images don't count: they load lazily and change no state. */
function trackRequests(page: Page) {
  const counts = {started: 0, finished: 0};
  const pending = new Set<unknown>();
  page.on('request', request => {
    if (!['fetch', 'xhr', 'script'].includes(request.resourceType())) return;
    pending.add(request);
    counts.started++;
  });
  const finish = (request: unknown) => void (pending.delete(request) && counts.finished++);
  page.on('requestfinished', finish).on('requestfailed', finish);
  return counts;
}

/** Resolves once the page has rendered what is pending and run the effects of that. */
export const nextIdle = (page: Page) =>
  page.evaluate(
    `new Promise(resolve => requestAnimationFrame(() => requestAnimationFrame(() => setTimeout(resolve))))`,
  );
