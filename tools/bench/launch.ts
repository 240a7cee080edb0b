import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {chromium, type BrowserContext} from 'playwright-core';
import {quickest, slowDown, type Figure, type Span} from './measure';

const ROUNDS = 12;
/** The browser keeps compiled code from the third visit on. */
const VISITS_BEFORE = 3;

/** Sees the text appear from inside the page: asking from outside would cost the page time. */
const watchFor = (text: string) => `new MutationObserver((_, watcher) => {
  if (!document.body?.textContent.includes(${JSON.stringify(text)})) return;
  watcher.disconnect();
  requestAnimationFrame(() => setTimeout(() => (window.seen = performance.now())));
}).observe(document, {subtree: true, childList: true, characterData: true})`;

async function launch(context: BrowserContext, address: string, text: string): Promise<Span> {
  const page = await context.newPage();
  await page.addInitScript({content: watchFor(text)});
  const worked = await slowDown(page);
  await page.goto(address, {waitUntil: 'commit'});
  const seen = await page.waitForFunction('window.seen', undefined, {timeout: 60_000, polling: 100});
  const span = {wait: Number(await seen.jsonValue()), work: await worked()};
  await page.close();
  return span;
}

/** From the tap on the icon to a home screen that can be used, beside an app that only shows rows of text. */
export async function launchFigures(origin: string): Promise<Figure[]> {
  // Only a browser that keeps things on disk starts as people's browsers do.
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  const context = await chromium.launchPersistentContext(folder, {
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    viewport: {width: 375, height: 812},
  });
  const bare: Span[] = [];
  const home: Span[] = [];
  for (let round = -VISITS_BEFORE; round < ROUNDS; round++) {
    const spans = [
      await launch(context, `${origin}/bare.html`, 'Row 3'),
      await launch(context, `${origin}/?tenant=1`, 'Restaurants'),
    ] as const;
    if (round < 0) continue;
    bare.push(spans[0]);
    home.push(spans[1]);
  }
  await context.close();
  rmSync(folder, {recursive: true});
  const beside = quickest(bare);
  return [
    {what: 'Bare app: rows of text', span: beside},
    {what: 'Later start: home with its content', span: quickest(home), beside, target: 1.2},
  ];
}
