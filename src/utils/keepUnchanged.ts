/**
 * Returns `next`, but takes every part that has not changed from `previous`, or all of it. React then skips whatever
 * shows only these parts. For JSON data.
 */
export function keepUnchanged<Value>(previous: unknown, next: Value): Value {
  if (previous === next || !isObject(previous) || !isObject(next)) return next;
  if (Array.isArray(previous) !== Array.isArray(next)) return next;
  const result: Record<string, unknown> = Array.isArray(next) ? ([] as never) : {};
  const keys = Object.keys(next);
  let isSame = keys.length === Object.keys(previous).length;
  for (const key of keys) {
    result[key] = keepUnchanged(previous[key], next[key]);
    isSame &&= key in previous && result[key] === previous[key];
  }
  return (isSame ? previous : result) as Value;
}

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;
