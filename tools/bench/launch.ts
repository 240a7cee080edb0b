import type {BrowserContext} from 'playwright-core';
import {ms, slowDown, type Figure} from './measure';

const ROUNDS = Number(process.env.R ?? 12);
/** The browser keeps compiled code from the third visit on. */
const VISITS_BEFORE = 3;
/** Nobody leaves the moment that the app is there, and the browser may keep its code only later. */
const STAY = 2000;
const TARGET = 1.2;

/** Milliseconds: what a person waits, and how much of it the page was computing. */
type Span = {wait: number; work: number};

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
  await page.waitForTimeout(STAY);
  await page.close();
  return span;
}

/** Whatever else the machine does only ever adds: the quickest of several runs says most. */
const quickest = (spans: readonly Span[], part: keyof Span) => Math.min(...spans.map(span => span[part]));

/** From the tap on the icon to a home screen that can be used, beside an app that only shows rows of text. */
export async function launchFigures(context: BrowserContext, origin: string): Promise<Figure[]> {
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
  const figure = (what: string, part: keyof Span) => {
    const [found, beside] = [quickest(home, part), quickest(bare, part)];
    return {
      what,
      found: `${ms(found)}, ${(found / beside).toFixed(2)} ×`,
      beside: ms(beside),
      ratio: found / beside,
    };
  };
  const {ratio, ...wait} = figure('Later start: home with its content', 'wait');
  return [
    {...wait, target: `at most ${TARGET} ×`, isGood: ratio <= TARGET},
    figure('  of it computing', 'work'),
  ];
}
