import assert from 'node:assert/strict';
import {after, before, describe, test} from 'node:test';
import type {Page} from 'playwright-core';
import {World} from './phone';

let world: World;
before(async () => void (world = await World.start()));
after(() => world.stop());

const tab = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).last();
const inFront = (page: Page, name: string) =>
  page.locator(`[role=button][aria-selected=true][aria-label="${name}"]`);

describe('each tenant starts into its own tabs, and Back leads to the first', () => {
  const tenants = [
    {tenant: 1, tabs: ['Home', 'Cart', 'Brands', 'Accounts']},
    {tenant: 2, tabs: ['Home', 'Cart', 'Brands', 'Accounts'], hasIntro: true},
    {tenant: 3, tabs: ['Home', 'Cart', 'Brands', 'Celebrity', 'Accounts']},
    {tenant: 4, tabs: ['Home', 'My Rides', 'Accounts']},
    {tenant: 5, tabs: ['Home', 'Cart', 'Accounts']},
    {tenant: 6, tabs: ['Home', 'Cart', 'Accounts']},
    {tenant: 7, tabs: ['الرئيسية', 'السلة', 'حسابي']},
  ];
  for (const {tenant, tabs, hasIntro} of tenants) {
    test(`tenant ${tenant}: ${tabs.join(', ')}`, async () => {
      const page = await world.phone(`/?tenant=${tenant}&as=customer`);
      if (hasIntro) await tab(page, 'START').click();
      for (const name of tabs) {
        await tab(page, name).click();
        await inFront(page, name).waitFor();
      }
      assert.equal(await page.locator('[role=button][aria-selected]').count(), tabs.length);
      await page.goBack();
      await inFront(page, tabs[0]!).waitFor();
      await page.reload();
      await inFront(page, tabs[0]!).waitFor();
      await page.context().close();
    });
  }
});

test('a push message is shown wherever the person is', async () => {
  const page = await world.phone('/?tenant=1');
  await tab(page, 'Accounts').click();
  await page.waitForResponse(/push\/messages/);
  await world.control('push', {title: 'Almost there', body: 'Your driver is around the corner.'});
  await page.getByText('Your driver is around the corner.').waitFor();
  await page.context().close();
});
