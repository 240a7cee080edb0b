import {test as base, expect} from '@playwright/test';
import {startSandboxServer, type SandboxServer} from '../../tools/lib/sandboxServer';
import {Phone} from './Phone';
import {SandboxClient} from './SandboxClient';

type TestFixtures = {
  /** When the test starts, for both the sandbox and the browser. Vendors open and close by the clock. */
  startTime: number;
  /** A sandbox with fresh data. Its clock stands still, so orders progress only when the test says so. */
  sandbox: SandboxClient;
  phone: Phone;
  /** Moves the clocks of the sandbox and the browser forward. Timers that become due fire once. */
  advanceTime: (ms: number) => Promise<void>;
};

/**
 * Keeps a press on the element where it began, as a touch screen does. With a plain mouse, the click would be lost if
 * the tap guard's shield appeared between mouse down and mouse up. Playwright itself waits while the shield is up.
 */
function capturePointerOnPress() {
  addEventListener(
    'pointerdown',
    event => (event.target as Element).setPointerCapture(event.pointerId),
    true,
  );
}

/** Every test also fails on a request that the sandbox rejects as invalid, and on an uncaught error in the page. */
export const test = base.extend<TestFixtures, {sandboxServer: SandboxServer}>({
  // One process per worker: a reset is much faster than a start.
  sandboxServer: [
    // eslint-disable-next-line no-empty-pattern -- Playwright reads the dependencies from this pattern
    async ({}, use) => {
      const server = await startSandboxServer();
      await use(server);
      server.stop();
    },
    {scope: 'worker'},
  ],

  startTime: [Date.parse('2026-06-01T12:00:00Z'), {option: true}],

  sandbox: async ({sandboxServer, startTime}, use) => {
    await sandboxServer.control('reset', {frozenAt: startTime});
    const sandbox = new SandboxClient(sandboxServer);
    await use(sandbox);
    expect((await sandbox.state()).invalidRequests, 'invalid requests').toEqual([]);
  },

  // The browser context depends on this, so it is closed before the sandbox is checked and reset.
  baseURL: ({sandbox}, use) => use(sandbox.origin),

  context: async ({context, startTime}, use) => {
    const errors: (Error | string)[] = [];
    context.on('weberror', event => errors.push(event.error()));
    // The fake clock catches errors in timers and logs them, as React does for error boundaries. The browser's own
    // messages about failed requests have no arguments.
    context.on('console', message => {
      if (message.type() === 'error' && message.args().length) errors.push(message.text());
    });
    // The browser's clock keeps running from here, because animations depend on it.
    await context.clock.install({time: startTime});
    await context.addInitScript(capturePointerOnPress);
    await use(context);
    expect(errors, 'uncaught errors in the page').toEqual([]);
  },

  phone: ({page}, use) => use(new Phone(page)),

  advanceTime: ({sandboxServer, context}, use) =>
    use(async ms => {
      await sandboxServer.control('clock', {minutes: ms / 60_000});
      await context.clock.fastForward(ms);
    }),
});

export {expect};
