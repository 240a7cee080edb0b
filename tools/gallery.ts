// npm run gallery: a picture of every screen in every design, to look at.
//   npm run gallery -- --dark --language=ar --width=320 --only=orderDetail
import {existsSync, mkdirSync, readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {pathToFileURL} from 'node:url';
import {World} from '../e2e/phone';
import type {Example} from '../src/routing/params';

const SETTLED = 1500;
const AT_ONCE = 4;
const out = 'gallery';

const options = new Map(
  process.argv.slice(2).map(given => {
    const [name = '', value = '1'] = given.replace(/^--/, '').split('=');
    return [name, value] as const;
  }),
);

type Picture = {name: string; address: string};

/** The kit first: what all screens are made of. */
async function pictures(): Promise<Picture[]> {
  const sections = readFileSync('src/app/kit/sections.ts', 'utf8').matchAll(/from '\.\/(\w+)'/g);
  const kit = [...sections].map(([, name]) => ({name: `kit-${name}`, address: `/kit?section=${name}`}));
  const screens: Picture[] = [];
  for (const area of readdirSync('src/screens')) {
    const file = join('src/screens', area, 'examples.ts');
    if (!existsSync(file)) continue; // nothing to see there yet
    const {examples} = (await import(pathToFileURL(file).href)) as {examples: readonly Example[]};
    examples.forEach((example, i) => {
      for (const tenant of example.tenants) {
        const query = new URLSearchParams({
          tenant: String(tenant),
          as: example.as ?? 'guest',
          open: example.open,
        });
        if (example.with) query.set('with', JSON.stringify(example.with));
        screens.push({name: `${area}-${i + 1}-${example.open}-tenant${tenant}`, address: `/?${query}`});
      }
    });
  }
  const only = options.get('only') ?? '';
  return [...kit, ...screens].filter(({name}) => name.includes(only));
}

async function take(world: World, {name, address}: Picture) {
  const wishes = ['dark', 'language'].flatMap(wish =>
    options.has(wish) ? `&${wish}=${options.get(wish)}` : [],
  );
  // From the start: the app measures its window only then.
  const page = await world.phone(address + wishes.join(''), Number(options.get('width') ?? 375));
  await page.waitForLoadState('networkidle', {timeout: 4000}).catch(() => undefined); // screens that poll are never idle
  await page.waitForTimeout(SETTLED);
  await page.screenshot({path: join(out, `${name}.png`)});
  await page.context().close();
}

async function main() {
  mkdirSync(out, {recursive: true});
  const queue = await pictures();
  const world = await World.start();
  console.log(`${queue.length} pictures go to ${out}/`);
  await Promise.all(
    Array.from({length: AT_ONCE}, async () => {
      for (let next = queue.shift(); next; next = queue.shift()) {
        await take(world, next).catch(error => console.error(`${next?.name}: ${error}`));
      }
    }),
  );
  const {complaints} = await world.control<{complaints: unknown[]}>('state');
  if (complaints.length) console.log('Calls that the app should not have made:', complaints);
  await world.stop();
}

void main();
