import {createSandbox, type Sandbox} from '../../sandbox/createSandbox';
import {seedOrders} from '../../sandbox/db/seedOrders';

/** `clock` advances only when the test changes it. `calls` lists the requests so far, such as `GET /orders`. */
export type TestSandbox = Sandbox & {clock: {now: number}; calls: string[]};

/** Creates a fresh sandbox back end and routes the global `fetch` to it. */
export function startSandbox(): TestSandbox {
  const clock = {now: Date.parse('2026-06-01T12:00:00Z')};
  const sandbox = createSandbox({now: () => clock.now});
  const calls: string[] = [];
  globalThis.fetch = ((input: string, init?: RequestInit) => {
    const request = new Request(input, init);
    calls.push(`${request.method} ${new URL(request.url).pathname.replace('/api/v1', '')}`);
    return sandbox.fetch(request);
  }) as typeof fetch;
  return Object.assign(sandbox, {clock, calls});
}

/** The sandbox makes up past orders when they are first asked for. This does it now, and returns their number. */
export function seedOrderHistory({db}: Sandbox): number {
  seedOrders(db, db.tenants[0]!);
  return db.sales.orders.length;
}
