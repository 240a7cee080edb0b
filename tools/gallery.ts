// npm run gallery: takes a screenshot of every screen in every design. `--only` takes a regular expression.
//   npm run gallery -- --dark --language=ar --width=320 --text=200 --only=orderDetail --dist=dist --out=gallery
import {chromium, type Browser, type Page} from '@playwright/test';
import {mkdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import type {SandboxState} from '../sandbox/control/app';
import {launchOptions, phoneOptions} from './lib/browser';
import {listExamples, prepareExample} from './lib/examples';
import {startSandboxServer, type SandboxServer} from './lib/sandboxServer';
import {showExample} from './lib/showExample';

/** Time for images and animations to finish after the last response. */
const SETTLE_MS = 1200;

const flags = new Map(
  process.argv.slice(2).map(arg => {
    const [name = '', value = '1'] = arg.replace(/^--/, '').split('=');
    return [name, value] as const;
  }),
);
const outDir = flags.get('out') ?? 'gallery';
const appearance = {dark: flags.has('dark'), language: flags.get('language')};
const width = Number(flags.get('width') ?? phoneOptions.viewport.width);
/** The system text size in percent. */
const textSize = Number(flags.get('text') ?? 100);

type Screenshot = {name: string; show: (page: Page, sandbox: SandboxServer) => Promise<unknown>};

/** Lists the sections of the component kit, then the examples of every screen. */
function listScreenshots(): Screenshot[] {
  const sections = readFileSync('src/app/kit/sections.ts', 'utf8').matchAll(/from '\.\/(\w+)'/g);
  const query = `${appearance.dark ? '&dark=1' : ''}&language=${appearance.language ?? 'en'}`;
  const kit = [...sections].map<Screenshot>(([, section]) => ({
    name: `kit-${section}`,
    show: async page => {
      await page.goto(`/kit?section=${section}${query}`);
      // The page scrolls inside a view, so a full-page screenshot would show only its top.
      const content = await page.getByTestId('kitSection').boundingBox();
      await page.setViewportSize({width, height: Math.ceil(content!.y + content!.height)});
    },
  }));
  const screens = listExamples().map<Screenshot>(exampleCase => ({
    name: exampleCase.name,
    show: async (page, {origin}) =>
      showExample(page, exampleCase, {
        ...appearance,
        with: await prepareExample(exampleCase, {fetch}, origin),
      }),
  }));
  const only = new RegExp(flags.get('only') ?? '');
  return [...kit, ...screens].filter(({name}) => only.test(name));
}

async function capture(browser: Browser, sandbox: SandboxServer, {name, show}: Screenshot) {
  await sandbox.control('reset', {});
  // Set the width before loading: the app measures its window only at launch.
  const viewport = {...phoneOptions.viewport, width};
  const page = await browser.newPage({...phoneOptions, viewport, baseURL: sandbox.origin});
  const settings = await page.context().newCDPSession(page);
  await settings.send('Page.setFontSizes', {fontSizes: {standard: (16 * textSize) / 100}});
  // The screenshot is taken in any case, because it shows what went wrong.
  await show(page, sandbox).catch(error => console.error(`${name}: ${error}`));
  await page.waitForTimeout(SETTLE_MS);
  await page.screenshot({path: join(outDir, `${name}.png`)});
  await page.close();
  const {invalidRequests} = await sandbox.control<SandboxState>('state');
  if (invalidRequests.length) console.error(`${name} sent invalid requests:`, invalidRequests);
}

async function main() {
  mkdirSync(outDir, {recursive: true});
  const queue = listScreenshots();
  const browser = await chromium.launch(launchOptions);
  console.log(`Saving ${queue.length} screenshots to ${outDir}/`);
  // Examples change the sandbox's data, so each worker has its own.
  const work = async () => {
    const sandbox = await startSandboxServer({dist: flags.get('dist')});
    for (let next = queue.shift(); next; next = queue.shift()) await capture(browser, sandbox, next);
    sandbox.stop();
  };
  await Promise.all(Array.from({length: Math.min(4, Math.ceil(queue.length / 6))}, work));
  await browser.close();
}

void main();
