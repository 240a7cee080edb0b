/*
 * Turns the example lists under `src/screens` into cases, one per example and tenant, and prepares
 * the sandbox for a case before its screen opens. Listing only loads modules; the sandbox is first
 * touched when `prepareExample` runs.
 */
import {existsSync, readdirSync} from 'node:fs';
import {join} from 'node:path';
import {createApiClient} from '../../sandbox/apiClient';
import type {Sandbox} from '../../sandbox/createSandbox';
import type {Example} from '../../src/routing/params';

/** One example on one tenant. */
export type ExampleCase = {name: string; route: string; tenant: number; example: Example};

export const accountEmails = {
  customer: 'mia@example.com',
  owner: 'omar@example.com',
  new: 'nova@example.com',
};

const screensDir = join(__dirname, '../../src/screens');

export function listExamples(): ExampleCase[] {
  return readdirSync(screensDir).flatMap(area => {
    const file = join(screensDir, area, 'examples.ts');
    // eslint-disable-next-line @typescript-eslint/no-require-imports -- Playwright declares its tests synchronously
    const examples: readonly Example[] = existsSync(file) ? require(file).examples : [];
    // Numbers start at 1 within an area: the second example of `cart`, opening `checkout` for
    // tenant 3, is named `cart-2-checkout-tenant3`.
    return examples.flatMap((example, index) =>
      example.tenants.map(tenant => ({
        name: `${area}-${index + 1}-${'open' in example ? example.open : example.preview}-tenant${tenant}`,
        route: example.shows ?? ('open' in example ? example.open : 'preview'),
        tenant,
        example,
      })),
    );
  });
}

/** Sets up the example's data in the sandbox, and returns the params to open it with. */
export async function prepareExample(
  {example, tenant}: ExampleCase,
  sandbox: Pick<Sandbox, 'fetch'>,
  origin?: string,
): Promise<object | undefined> {
  if (!example.prepare) return example.with;
  const api = createApiClient(sandbox, tenant, origin);
  // Sign in first, because `prepare` gets this same client and may act as that account.
  if (example.as) await api.signIn(accountEmails[example.as]);
  // When `prepare` returns nothing, the params written in the example still apply.
  return (await example.prepare(api, tenant)) ?? example.with;
}
