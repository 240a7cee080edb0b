import {matchesPath} from './matchesPath';
import type {UntidyMode} from './untidy';

/** Simulated network and server failures, set by tests and on the control page. */
export type NetworkConditions = {
  /** Latency added to every request, in milliseconds. */
  delay: number;
  /** Drops every request. */
  offline: boolean;
  /** Responses to concurrent requests arrive in reverse order. */
  reversed: boolean;
  /** Alters the `data` of every API response. */
  untidy: UntidyMode | false;
  rules: FailureRule[];
};

export const FAILURE_KINDS = [
  'serverError', // responds with 500
  'sessionExpired', // responds with 401
  'dropRequest', // the request is never handled
  'dropResponse', // the request is handled, but its response never arrives
  'noData', // the request is handled, but `data` in its response is null
  'refusal', // responds with `status: false`
  'emptySuccess', // responds with "Success" alone, without handling the request
  'slow', // only adds the rule's `delay`
] as const;

export type FailureRule = {
  /** A prefix of the path below the API's base (see `matchesPath`). Empty matches every request. */
  path: string;
  kind: (typeof FAILURE_KINDS)[number];
  /** How many more requests the rule applies to. */
  times: number;
  delay?: number;
};

export const normalNetwork = (): NetworkConditions => ({
  delay: 0,
  offline: false,
  reversed: false,
  untidy: false,
  rules: [],
});

/** Returns the first matching rule and counts it down. A session cannot expire on a path that accepts any token. */
export function takeRule(
  {rules}: NetworkConditions,
  path: string,
  acceptsAnyToken: boolean,
): FailureRule | undefined {
  const rule = rules.find(
    r => matchesPath(path, r.path) && !(acceptsAnyToken && r.kind === 'sessionExpired'),
  );
  if (rule && --rule.times <= 0) rules.splice(rules.indexOf(rule), 1);
  return rule;
}

const COLLECT_MS = 700;
const RELEASE_INTERVAL_MS = 30;

/** Returns a function whose callers are collected for a moment and then resumed last in, first out. */
export function createReverser() {
  const waiting: (() => void)[] = [];
  const releaseLast = () => {
    waiting.pop()?.();
    if (waiting.length) setTimeout(releaseLast, RELEASE_INTERVAL_MS);
  };
  return () =>
    new Promise<void>(resolve => {
      if (waiting.push(resolve) === 1) setTimeout(releaseLast, COLLECT_MS);
    });
}
