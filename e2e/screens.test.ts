import {AxeBuilder} from '@axe-core/playwright';
import type {Page} from '@playwright/test';
import {Strings} from '../src/languages/strings';
import {listExamples, prepareExample} from '../tools/lib/examples';
import {showExample} from '../tools/lib/showExample';
import {expect, test} from './support/fixtures';

// The fixtures also fail these tests on an uncaught error, an error boundary or an invalid request.

async function findViolations(page: Page) {
  const {violations} = await new AxeBuilder({page})
    .options({resultTypes: ['violations']})
    .setLegacyMode()
    .analyze();
  return violations
    .filter(({impact}) => impact === 'serious' || impact === 'critical')
    .flatMap(({id, nodes}) =>
      nodes.map(node => `${id}: ${node.any[0]?.message ?? ''} ${node.html.slice(0, 200)}`),
    );
}

for (const exampleCase of listExamples()) {
  for (const scheme of ['light', 'dark']) {
    test(`${exampleCase.name} opens and is accessible in ${scheme} mode`, async ({page, sandbox}) => {
      const params = await prepareExample(exampleCase, {fetch}, sandbox.origin);
      await showExample(page, exampleCase, {with: params, dark: scheme === 'dark'});

      await expect(page.getByText(Strings.COULD_NOT_LOAD_PAGE).filter({visible: true})).toHaveCount(0);
      await expect.poll(() => findViolations(page), {timeout: 3000}).toEqual([]);
    });
  }
}
