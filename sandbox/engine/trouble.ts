/** What people and tests can make go wrong. Each rule is checked against the path below the API's base. */
export type Trouble = {
  /** Milliseconds that every answer waits. */
  delay: number;
  /** No call gets an answer. */
  offline: boolean;
  /** Answers to calls that are under way together arrive in the opposite order. */
  reversed: boolean;
  rules: TroubleRule[];
};

export type TroubleRule = {
  /** The path begins with this text; empty for every call. */
  path: string;
  /** `refuse`: an answer of 500; `lost`: the call is carried out but its answer never arrives; `drop`: the call never arrives; `slow`: waits `delay`. */
  kind: 'refuse' | 'lost' | 'drop' | 'slow' | 'expired';
  /** How many calls it holds for; it goes when it reaches 0. */
  times: number;
  delay?: number;
};

export const noTrouble = (): Trouble => ({delay: 0, offline: false, reversed: false, rules: []});

/** The first rule that holds for this path, counted down. Some paths take any token, so that none expires there. */
export function takeRule(trouble: Trouble, path: string, anyToken = false): TroubleRule | undefined {
  const rule = trouble.rules.find(r => path.startsWith(r.path) && !(anyToken && r.kind === 'expired'));
  if (rule && --rule.times <= 0) trouble.rules.splice(trouble.rules.indexOf(rule), 1);
  return rule;
}

/** How long calls are gathered before their answers go out, last one first. */
const GATHER = 700;
const BETWEEN = 30;

/** A queue that lets its callers go in the opposite order of their coming. */
export function createTurnstile() {
  const waiting: (() => void)[] = [];
  const letGo = () => {
    waiting.pop()?.();
    if (waiting.length) setTimeout(letGo, BETWEEN);
  };
  return () =>
    new Promise<void>(resolve => {
      if (waiting.push(resolve) === 1) setTimeout(letGo, GATHER);
    });
}
