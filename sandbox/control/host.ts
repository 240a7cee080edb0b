import {createSandbox} from '../createSandbox';
import type {Hold} from '../engine/hold';

function createState(frozenAt?: number) {
  const clock = {offset: 0};
  return {
    clock,
    sandbox: createSandbox({now: () => (frozenAt ?? Date.now()) + clock.offset}),
    /** Holds created over HTTP. The index is the id. */
    holds: [] as (Hold & {isReceived: boolean})[],
  };
}

/** Owns the sandbox that the server is currently serving. */
export function createHost() {
  const host = {
    ...createState(),
    /**
     * Replaces the sandbox, so requests that are still delayed or held cannot affect the new one.
     * With `frozenAt`, its clock starts there and only moves when `clock.offset` changes.
     */
    reset(frozenAt?: number) {
      Object.assign(host, createState(frozenAt));
    },
  };
  return host;
}

export type Host = ReturnType<typeof createHost>;
