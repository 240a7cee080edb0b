import type {BrowserContext} from 'playwright-core';
import type {World} from '../../e2e/phone';
import {quickest, slowDown, type Figure} from './measure';

const ROUNDS = 9;

/** Sees texts appear from inside the page: asking from outside would cost the page time. */
const watchFor = (texts: readonly string[]) => `window.seen = [];
new MutationObserver(() => {
  const shown = document.body?.textContent ?? '';
  ${JSON.stringify(texts)}.forEach((text, i) => {
    if (i in seen || !shown.includes(text)) return;
    seen[i] = undefined;
    requestAnimationFrame(() => setTimeout(() => (seen[i] = performance.now())));
  });
}).observe(document, {subtree: true, childList: true, characterData: true})`;

/** Milliseconds until each of the texts can be read. */
async function launch(context: BrowserContext, address: string, texts: readonly string[]): Promise<number[]> {
  const page = await context.newPage();
  await page.addInitScript({content: watchFor(texts)});
  await slowDown(page);
  await page.goto(address, {waitUntil: 'commit'});
  const all = `seen.filter(Boolean).length === ${texts.length} && seen`;
  const seen = await page.waitForFunction(all, undefined, {timeout: 60_000, polling: 200});
  const times = (await seen.jsonValue()) as number[];
  await page.close();
  return times;
}

/** From the tap on the icon to the first thing that can be used, beside an app that only shows rows of text. */
export async function launchFigures(world: World): Promise<Figure[]> {
  const context = (await world.phone('/?tenant=1')).context();
  const rows: number[] = [];
  const tabs: number[] = [];
  const home: number[] = [];
  // The browser keeps compiled code from the third visit on.
  for (let round = -3; round < ROUNDS; round++) {
    const [bareTime] = await launch(context, `${world.origin}/bare.html`, ['Row 3']);
    const [tabsTime, homeTime] = await launch(context, `${world.origin}/?tenant=1`, ['Accounts', 'Restaurants']);
    if (round < 0) continue;
    rows.push(bareTime!);
    tabs.push(tabsTime!);
    home.push(homeTime!);
  }
  const beside = quickest(rows);
  return [
    {what: 'bare app, rows of text', time: beside},
    {what: 'later start, tabs can be tapped', time: quickest(tabs), beside},
    {what: 'later start, home with its content', time: quickest(home), beside, target: 1.2},
  ];
}
