// npm run gallery: takes a screenshot of every screen in every design.
//   npm run gallery -- --dark --language=ar --width=320 --only=orderDetail --dist=dist --out=gallery
import {chromium, type Browser} from '@playwright/test';
import {existsSync, mkdirSync, readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {pathToFileURL} from 'node:url';
import type {SandboxState} from '../sandbox/control/app';
import type {Example} from '../src/routing/params';
import {launchOptions, phoneOptions} from './lib/browser';
import {launchUrl} from './lib/launchUrl';
import {startSandboxServer} from './lib/sandboxServer';

/** Time for animations to finish after the last response. */
const SETTLE_MS = 1500;
const CONCURRENCY = 4;

const flags = new Map(
  process.argv.slice(2).map(arg => {
    const [name = '', value = '1'] = arg.replace(/^--/, '').split('=');
    return [name, value] as const;
  }),
);
const outDir = flags.get('out') ?? 'gallery';

type Screenshot = {name: string; url: string};

/** Lists the sections of the component kit, then the examples of every screen. */
async function listScreenshots(): Promise<Screenshot[]> {
  const sections = readFileSync('src/app/kit/sections.ts', 'utf8').matchAll(/from '\.\/(\w+)'/g);
  const kit = [...sections].map(([, name]) => ({name: `kit-${name}`, url: `/kit?section=${name}`}));
  const screens: Screenshot[] = [];
  for (const area of readdirSync('src/screens')) {
    const file = join('src/screens', area, 'examples.ts');
    if (!existsSync(file)) continue;
    const {examples} = (await import(pathToFileURL(file).href)) as {examples: readonly Example[]};
    examples.forEach((example, i) => {
      for (const tenant of example.tenants) {
        screens.push({
          name: `${area}-${i + 1}-${example.open}-tenant${tenant}`,
          url: launchUrl({tenant, as: example.as ?? 'guest', open: example.open, with: example.with}),
        });
      }
    });
  }
  const only = flags.get('only') ?? '';
  return [...kit, ...screens].filter(({name}) => name.includes(only));
}

async function capture(browser: Browser, baseURL: string, {name, url}: Screenshot) {
  const query = ['dark', 'language'].flatMap(flag => (flags.has(flag) ? `&${flag}=${flags.get(flag)}` : []));
  // Set the width before loading: the app measures its window only at launch.
  const viewport = {
    ...phoneOptions.viewport,
    width: Number(flags.get('width') ?? phoneOptions.viewport.width),
  };
  const page = await browser.newPage({...phoneOptions, viewport, baseURL});
  try {
    await page.goto(url + query.join(''));
    await page.waitForLoadState('networkidle', {timeout: 4000}).catch(() => undefined); // screens that poll are never idle
    await page.waitForTimeout(SETTLE_MS);
    await page.screenshot({path: join(outDir, `${name}.png`)});
  } finally {
    await page.close();
  }
}

async function main() {
  mkdirSync(outDir, {recursive: true});
  const queue = await listScreenshots();
  const sandbox = await startSandboxServer({dist: flags.get('dist')});
  const browser = await chromium.launch(launchOptions);
  console.log(`Saving ${queue.length} screenshots to ${outDir}/`);
  await Promise.all(
    Array.from({length: CONCURRENCY}, async () => {
      for (let next = queue.shift(); next; next = queue.shift()) {
        await capture(browser, sandbox.origin, next).catch(error => console.error(`${next?.name}: ${error}`));
      }
    }),
  );
  const {invalidRequests} = await sandbox.control<SandboxState>('state');
  if (invalidRequests.length) console.log('The app sent invalid requests:', invalidRequests);
  await browser.close();
  sandbox.stop();
}

void main();
