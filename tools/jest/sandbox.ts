import {createSandbox, type Sandbox} from '../../sandbox/createSandbox';

/** A tenant back end of this test's own, with a clock that only the test moves. */
export type TestSandbox = Sandbox & {clock: {now: number}; calls: string[]};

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
