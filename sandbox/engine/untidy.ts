/**
 * Ways in which a real back end's responses differ from the sandbox's own. In each mode, numbers are text, pictures null,
 * translations empty, and empty lists null.
 * - `values`: lists are objects with numeric keys, as PHP sends them after filtering
 * - `innerLists`: the lists within the rows of a list are null or absent, and every list has a row that is null
 * - `allLists`: every list is null or absent
 */
export const UNTIDY_MODES = ['values', 'innerLists', 'allLists'] as const;

export type UntidyMode = (typeof UNTIDY_MODES)[number];

/** Without these the app has no `currency` and `language` headers to send, and every request would be invalid. */
const KEPT_LISTS = ['currencies', 'languages'];
/** The few pictures that are sent as a complete URL. */
const PICTURE_URLS = ['image_url', 'agent_image'];

/** As if the first row had been filtered out. */
const toKeyedList = (rows: readonly unknown[]) => Object.fromEntries(rows.map((row, i) => [i + 1, row]));

/** Returns an untidy copy of a response's `data`, which must be plain JSON. The same input gives the same result. */
export function makeUntidy(data: unknown, mode: UntidyMode): unknown {
  let droppedLists = 0;

  function visit(value: unknown, key: string, isInRow: boolean): unknown {
    if (typeof value === 'number') return String(value);
    if (PICTURE_URLS.includes(key)) return null;
    if (typeof value !== 'object' || value === null) return value;
    if (key === 'translation') return Array.isArray(value) ? [] : null;
    if (Array.isArray(value)) {
      const isDropped = mode === 'allLists' || (mode === 'innerLists' && isInRow);
      if (isDropped && !KEPT_LISTS.includes(key)) return droppedLists++ % 2 ? undefined : null;
      if (!value.length) return null;
      const rows = value.map(row => visit(row, '', true));
      if (mode === 'values') return toKeyedList(rows);
      return typeof value[0] === 'object' ? [null, ...rows] : rows;
    }
    if ('image_fit' in value || 'proxy_url' in value) return null;
    return Object.fromEntries(
      Object.entries(value).map(([name, field]) => [name, visit(field, name, isInRow)]),
    );
  }

  return visit(data, 'data', false);
}
