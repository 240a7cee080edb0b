/*
 * Registers two tests for each case from `listExamples`. The first opens the example and scans it
 * with axe in light and in dark, and the second opens it again under the untidy response modes.
 * Both prepare the example's parameters against the test's own sandbox and pass them to
 * `showExample`.
 */
import {AxeBuilder} from '@axe-core/playwright';
import type {Page} from '@playwright/test';
import {UNTIDY_MODES} from '../sandbox/engine/untidy';
import {Strings} from '../src/languages/strings';
import {listExamples, prepareExample} from '../tools/lib/examples';
import {nextIdle, showExample} from '../tools/lib/showExample';
import {expect, test} from './support/fixtures';

// The fixtures also fail these tests on an uncaught error, an error boundary or an invalid request.

async function findViolations(page: Page) {
  const {violations} = await new AxeBuilder({page})
    .options({resultTypes: ['violations']})
    .setLegacyMode()
    .analyze();
  // Lesser impacts are dropped. Each failing node becomes one string, so a failed comparison with
  // `[]` prints the rule, its message and the start of the HTML.
  return violations
    .filter(({impact}) => impact === 'serious' || impact === 'critical')
    .flatMap(({id, nodes}) =>
      nodes.map(node => `${id}: ${node.any[0]?.message ?? ''} ${node.html.slice(0, 200)}`),
    );
}

for (const exampleCase of listExamples()) {
  test(`${exampleCase.name} opens and is accessible`, async ({page, sandbox}) => {
    const params = await prepareExample(exampleCase, {fetch}, sandbox.origin);
    await showExample(page, exampleCase, {with: params, dark: 'system'});
    await expect(page.getByText(Strings.COULD_NOT_LOAD_PAGE).filter({visible: true})).toHaveCount(0);

    for (const colorScheme of ['light', 'dark'] as const) {
      // `dark: 'system'` lets the open page follow this switch, so the example isn't opened again.
      await page.emulateMedia({colorScheme});
      await nextIdle(page);
      // Polled, because text that is still fading in has less contrast.
      await expect.poll(() => findViolations(page), {message: colorScheme, timeout: 10_000}).toEqual([]);
    }
  });

  test(`${exampleCase.name} opens with untidy responses`, async ({page, sandbox}) => {
    const params = await prepareExample(exampleCase, {fetch}, sandbox.origin);
    // Without its list, the button that the example presses may not exist.
    const withoutPresses = {...exampleCase, example: {...exampleCase.example, press: []}};
    for (const untidy of UNTIDY_MODES) {
      if (untidy === 'allLists' && exampleCase.example.needsCategory) continue;
      await test.step(untidy, async () => {
        // Has to come before `showExample`, so that the requests made while opening already get
        // untidy responses.
        await sandbox.setNetwork({untidy});
        await showExample(page, untidy === 'values' ? exampleCase : withoutPresses, {with: params});
      });
    }
  });
}
