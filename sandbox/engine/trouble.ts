/** What people and tests can make go wrong. Each rule is checked against the path below the API's base. */
export type Trouble = {
  /** Milliseconds that every answer waits. */
  delay: number;
  /** No call gets an answer. */
  offline: boolean;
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

export const noTrouble = (): Trouble => ({delay: 0, offline: false, rules: []});

/** The first rule that holds for this path, counted down. */
export function takeRule(trouble: Trouble, path: string): TroubleRule | undefined {
  const rule = trouble.rules.find(r => path.startsWith(r.path));
  if (rule && --rule.times <= 0) trouble.rules.splice(trouble.rules.indexOf(rule), 1);
  return rule;
}
