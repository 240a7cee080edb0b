import {createRequestTracker} from '@/utils/requestTracker';

export type Pages<Row> = {
  rows: readonly Row[];
  /** Nothing has arrived yet. */
  first: boolean;
  refreshing: boolean;
  loadingMore: boolean;
  /** The last page asked for did not come; the next end of the list asks for it again. */
  failed: boolean;
};

export type LoadPage<Row> = (page: number) => Promise<readonly Row[]>;

const PAUSE = 1000;
const noRows: never[] = []; // always the same, so that nothing after nothing is no news

/**
 * Pages of a list: page 1 replaces, later ones append, a failed page is asked for again, and answers from before
 * the last reset are dropped. Plain code, so that it can be tested without drawing anything.
 */
export function createPager<Row>(
  changed: (pages: Pages<Row>) => void,
  {
    now = Date.now,
    onError,
    keyOf,
  }: {
    now?: () => number;
    onError?: (error: unknown) => void;
    /** For lists that are polled: what tells a row from all others. */
    keyOf?: (row: Row) => string;
  } = {},
) {
  let pages: Pages<Row> = {rows: noRows, first: true, refreshing: false, loadingMore: false, failed: false};
  let loaded = 0;
  let ended = false;
  let takenAt = -Infinity;
  let waiting: ReturnType<typeof setTimeout> | undefined;
  const latest = createRequestTracker();
  /** What polling has brought so far on its way through the pages, and how many rows there were before. */
  const noTurn: {pages: number; rows: readonly Row[]; before: number} = {pages: 0, rows: [], before: 0};
  let turn = noTurn;
  /** Pages that were asked for before an edit may not know of it: they would take a heart back. */
  let edits = 0;

  /** While rows move from page to page, two pages may hold the same one. */
  function joined(rows: readonly Row[], next: readonly Row[]): readonly Row[] {
    const known = keyOf && new Set(rows.map(keyOf));
    return [...rows, ...next.filter(row => !known?.has(keyOf!(row)))];
  }

  function set(change: Partial<Pages<Row>>) {
    const next = {...pages, ...change};
    const isNews = (Object.keys(next) as (keyof typeof next)[]).some(part => next[part] !== pages[part]);
    if (isNews) changed((pages = next)); // else a list that just opened would be drawn twice
  }

  async function restart(load: LoadPage<Row>, before: Partial<Pages<Row>>) {
    const isLatest = latest.start();
    clearTimeout(waiting);
    set({...before, loadingMore: false, failed: false});
    turn = noTurn;
    const editsBefore = edits;
    try {
      const rows = await load(1);
      if (!isLatest()) return;
      if (edits !== editsBefore) return void (await restart(load, {}));
      loaded = 1;
      ended = rows.length === 0;
      takenAt = now();
      set({rows, first: false, refreshing: false});
    } catch (error) {
      if (!isLatest()) return;
      set({first: false, refreshing: false, failed: true});
      onError?.(error);
    }
  }

  return {
    /** Another question: the old rows do not belong to it. */
    reset(load: LoadPage<Row>) {
      loaded = 0;
      ended = false;
      return restart(load, {rows: noRows, first: true, refreshing: false});
    },

    /** The same question again: the old rows stay until the new ones are there. */
    refresh: (load: LoadPage<Row>) => restart(load, {refreshing: true, first: loaded === 0}),

    /** Brings all pages that are loaded up to date, without losing the place. */
    async update(load: LoadPage<Row>): Promise<void> {
      if (loaded === 0) return restart(load, {first: true});
      const isLatest = latest.start();
      const editsBefore = edits;
      set({loadingMore: false});
      try {
        const fresh: Row[] = [];
        for (let page = 1; page <= loaded; page++) {
          fresh.push(...(await load(page)));
          if (!isLatest()) return;
        }
        if (edits !== editsBefore) return void (await this.update(load));
        set({rows: fresh, failed: false});
      } catch (error) {
        if (isLatest()) onError?.(error); // what is shown stays
      }
    },

    /**
     * The end of the list came into view. Ignored while a page is under way. Shortly after the last one it has to wait:
     * lists tell it only once, and a short page may leave their end in view.
     */
    async more(load: LoadPage<Row>): Promise<void> {
      clearTimeout(waiting);
      if (pages.first || pages.refreshing || pages.loadingMore || ended) return;
      const early = takenAt + PAUSE - now();
      if (early > 0) return void (waiting = setTimeout(() => void this.more(load), early));
      const isLatest = latest.start();
      takenAt = now();
      set({loadingMore: true, failed: false});
      try {
        const rows = await load(loaded + 1);
        if (!isLatest()) return;
        ended = rows.length === 0;
        if (!ended) loaded += 1;
        set({rows: joined(pages.rows, rows), loadingMore: false});
      } catch (error) {
        if (!isLatest()) return;
        set({loadingMore: false, failed: true});
        onError?.(error);
      }
    },

    /**
     * Keeps a list fresh at the price of one page: the loaded ones are asked for in turn, and what a whole turn did not
     * bring is gone. Serves as the first load too. Fails when no answer comes.
     */
    async poll(load: LoadPage<Row>) {
      if (pages.refreshing || pages.loadingMore) return;
      const isLatest = latest.start();
      const [page, editsBefore] = [turn.pages + 1, edits];
      if (page === 1) turn = {pages: 0, rows: [], before: pages.rows.length};
      const rows = await load(page).catch((error: unknown) => {
        if (isLatest() && loaded === 0) set({first: false, failed: true});
        throw error;
      });
      if (!isLatest() || edits !== editsBefore) return;

      const fresh = joined(turn.rows, rows);
      const shown = joined(fresh, pages.rows);
      // New rows push old ones off the last page. A list that was there to its end is followed to its new end.
      const hasGrown = shown.length > fresh.length || fresh.length > turn.before;
      const isWhole = rows.length === 0 || (page >= loaded && !(ended && hasGrown));
      if (rows.length === 0) ended = true;
      const failed = loaded > 0 && pages.failed; // a page that could not be added still waits to be asked for
      loaded = rows.length ? Math.max(loaded, page) : Math.max(1, page - 1);
      turn = isWhole ? noTurn : {...turn, pages: page, rows: fresh};
      set({rows: isWhole ? fresh : shown, first: false, failed});
    },

    /** Changes rows on screen: a heart, a removed line. */
    change(edit: (rows: readonly Row[]) => readonly Row[]) {
      edits++;
      turn = noTurn; // what was behind it may have moved to a page that was already read
      set({rows: edit(pages.rows)});
    },
  };
}
