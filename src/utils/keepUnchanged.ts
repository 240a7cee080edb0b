/**
 * Returns `next`, but takes every part that has not changed from `previous`, or all of it. React then skips whatever
 * shows only these parts. Objects that are not plain, such as dates, are always taken from `next`.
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

const toString = Object.prototype.toString;

/** Not by prototype, which differs for objects from another realm. */
const isObject = (value: unknown): value is Record<string, unknown> =>
  Array.isArray(value) || toString.call(value) === '[object Object]';
