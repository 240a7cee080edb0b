/** PHP encodes a list from which rows were filtered as an object whose keys are the remaining positions. */
function isKeyedList(record: Record<string, unknown>): boolean {
  let isKeyed = false;
  for (const key in record) {
    // An object that maps ids to numbers or texts stays as it is.
    if (!(Number(key) >= 0) || typeof record[key] !== 'object') return false;
    isKeyed = true;
  }
  return isKeyed;
}

function normaliseRows(rows: unknown[]): unknown[] {
  for (let i = 0; i < rows.length; i++) {
    // The positions in a list of numbers or texts have a meaning, so it keeps its nulls.
    if (typeof rows[i] !== 'object') return rows;
    rows[i] = normaliseLists(rows[i]);
  }
  return rows.includes(null) ? rows.filter(row => row !== null) : rows;
}

/**
 * Corrects the lists in a parsed response, so that no screen has to: an object with numeric keys becomes an array, and
 * rows that are null are dropped. Works in place, because a menu can have thousands of products.
 */
export function normaliseLists(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return normaliseRows(value);
  const record = value as Record<string, unknown>;
  if (isKeyedList(record)) return normaliseRows(Object.values(record));
  for (const key in record) record[key] = normaliseLists(record[key]);
  return record;
}
