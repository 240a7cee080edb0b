export const CATEGORY_COLUMNS = 4;
const PAGE_SIZE = 3 * CATEGORY_COLUMNS;

/** Splits the home categories into pages of three rows. The last page holds the rest. */
export const categoryPages = <Category>(categories: readonly Category[]): Category[][] =>
  Array.from({length: Math.ceil(categories.length / PAGE_SIZE)}, (_, page) =>
    categories.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE),
  );
