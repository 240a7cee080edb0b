// npm run bench: what a person waits for, on a release build in a browser slowed four times. Times differ between
// machines; the ratios to a bare app in the same run are what counts. `--built` takes the build of the last run.
import {World} from '../../e2e/phone';
import {build, dist} from './build';
import {launchFigures} from './launch';
import {print, withBrowser} from './measure';
import {menuFigures} from './menu';
import {openingFigures} from './open';

async function bench() {
  if (!process.argv.includes('--built')) await build();
  process.env.DIST = dist;
  const world = await World.start();
  try {
    print(
      await withBrowser(async context => [
        ...(await launchFigures(context, world.origin)),
        ...(await openingFigures(context, world.origin)),
        ...(await menuFigures(context, world.origin)),
      ]),
    );
  } finally {
    await world.stop();
  }
}

void bench();
