import {keepUnchanged} from '@/utils/keepUnchanged';
import {createRequestTracker} from '@/utils/requestTracker';

export type Pages<Row> = {
  rows: readonly Row[];
  /** True until the first page has loaded or failed. */
  loading: boolean;
  refreshing: boolean;
  loadingMore: boolean;
  /** True if the last page request failed. `retry` repeats it. */
  failed: boolean;
};

export type LoadPage<Row> = (page: number) => Promise<readonly Row[]>;

/** Progress of one polling cycle: the pages and rows fetched so far, and the row count at its start. */
type PollCycle<Row> = {pages: number; rows: readonly Row[]; initialCount: number};

const LOAD_MORE_INTERVAL_MS = 1000;
/** Stable reference, so an empty list doesn't re-render. */
const noRows: never[] = [];

export const initialPages: Pages<never> = {
  rows: noRows,
  loading: true,
  refreshing: false,
  loadingMore: false,
  failed: false,
};

/**
 * Manages a paginated list: page 1 replaces the rows, later pages append, a failed page is retried, and responses from
 * before the last reset are dropped. Independent of React, so it can be tested without rendering.
 */
export function createPager<Row>(
  onChange: (pages: Pages<Row>) => void,
  {
    now = Date.now,
    onError,
    keyOf,
  }: {
    now?: () => number;
    onError?: (error: unknown) => void;
    /** Returns a row's unique key. Needed for polled lists. */
    keyOf?: (row: Row) => string;
  } = {},
) {
  let pages: Pages<Row> = initialPages;
  let loadedPages = 0;
  /** The length of a full page. */
  let pageSize = 1;
  /** True if rows were removed, so that the server's later rows have moved to earlier pages. */
  let hasShifted = false;
  let reachedEnd = false;
  let lastFailure: 'firstPage' | 'nextPage' = 'firstPage';
  let lastLoadAt = -Infinity;
  let loadMoreTimer: ReturnType<typeof setTimeout> | undefined;
  const tracker = createRequestTracker();
  /** Turns false when the revalidation ends or another request supersedes it. */
  let isRevalidating = () => false;
  const emptyCycle: PollCycle<Row> = {pages: 0, rows: [], initialCount: 0};
  let cycle = emptyCycle;
  /** Counts local edits. A response requested before an edit is discarded, because it could undo the edit. */
  let edits = 0;

  /** Appends without duplicates: a row that moves between pages can appear on both. */
  function appendUnique(rows: readonly Row[], next: readonly Row[]): readonly Row[] {
    const keys = keyOf && new Set(rows.map(keyOf));
    return [...rows, ...next.filter(row => !keys?.has(keyOf!(row)))];
  }

  function set(change: Partial<Pages<Row>>) {
    const next = {...pages, ...change};
    const hasChanged = (Object.keys(next) as (keyof typeof next)[]).some(
      field => next[field] !== pages[field],
    );
    if (hasChanged) onChange((pages = next)); // avoids a second render when a list opens
  }

  async function restart(load: LoadPage<Row>, pendingState: Partial<Pages<Row>>) {
    const isLatest = tracker.start();
    clearTimeout(loadMoreTimer);
    set({...pendingState, loadingMore: false, failed: false});
    cycle = emptyCycle;
    const editsBefore = edits;
    try {
      const rows = await load(1);
      if (!isLatest()) return;
      if (edits !== editsBefore) return void (await restart(load, {}));
      loadedPages = 1;
      pageSize = Math.max(1, rows.length);
      hasShifted = false;
      reachedEnd = rows.length === 0;
      lastLoadAt = now();
      set({rows, loading: false, refreshing: false});
    } catch (error) {
      if (!isLatest()) return;
      lastFailure = 'firstPage';
      set({loading: false, refreshing: false, failed: true});
      onError?.(error);
    }
  }

  return {
    /** Clears the rows and loads page 1, for a changed query. */
    reset(load: LoadPage<Row>) {
      loadedPages = 0;
      reachedEnd = false;
      return restart(load, {rows: noRows, loading: true, refreshing: false});
    },

    /** Reloads page 1 and keeps the current rows until it arrives. */
    refresh: (load: LoadPage<Row>) => restart(load, {refreshing: true, loading: loadedPages === 0}),

    /** Repeats the request that failed. */
    retry(load: LoadPage<Row>): Promise<void> {
      if (pages.rows.length === 0) return this.reset(load);
      if (lastFailure === 'firstPage') return this.refresh(load);
      lastLoadAt = -Infinity; // a tap is not throttled
      return this.loadMore(load);
    },

    /** Refetches all loaded pages in the background, preserving the scroll position. */
    async revalidate(load: LoadPage<Row>): Promise<void> {
      if (loadedPages === 0) return restart(load, {loading: true});
      // This request supersedes the refresh in flight, so it has to finish that refresh.
      if (pages.refreshing) return restart(load, {});
      const isLatest = tracker.start();
      isRevalidating = isLatest;
      const editsBefore = edits;
      // This supersedes a next page that is loading. The list won't ask for that page again, so it is loaded here.
      const lastPage = loadedPages + (pages.loadingMore ? 1 : 0);
      try {
        let fresh: readonly Row[] = noRows;
        let freshPages = 0;
        let hasEnded = false;
        while (!hasEnded && freshPages < lastPage) {
          const rows = await load(freshPages + 1);
          if (!isLatest()) return;
          fresh = appendUnique(fresh, rows);
          hasEnded = rows.length === 0;
          if (!hasEnded) freshPages++;
        }
        if (edits !== editsBefore) return void (await this.revalidate(load));
        loadedPages = Math.max(1, freshPages);
        hasShifted = false;
        reachedEnd = hasEnded; // rows may have been added after the former end
        set({rows: keepUnchanged(pages.rows, fresh), loadingMore: false, failed: false});
      } catch (error) {
        if (!isLatest()) return;
        if (pages.loadingMore) {
          lastFailure = 'nextPage';
          set({loadingMore: false, failed: true});
        }
        onError?.(error); // the current rows stay
      } finally {
        if (isLatest()) isRevalidating = () => false;
      }
    },

    /**
     * Loads the next page, unless one is in flight. A call soon after the previous page is delayed rather than dropped,
     * because lists fire `onEndReached` only once and a short page can leave the end in view.
     */
    async loadMore(load: LoadPage<Row>): Promise<void> {
      clearTimeout(loadMoreTimer);
      // An emptied list fires `onEndReached` too, but a failed first page waits for `retry`.
      if (loadedPages === 0 || pages.refreshing || pages.loadingMore || reachedEnd) return;
      // Superseding a revalidation would leave the stale rows in the list.
      const delay = isRevalidating() ? LOAD_MORE_INTERVAL_MS : lastLoadAt + LOAD_MORE_INTERVAL_MS - now();
      if (delay > 0) return void (loadMoreTimer = setTimeout(() => void this.loadMore(load), delay));
      const isLatest = tracker.start();
      lastLoadAt = now();
      set({loadingMore: true, failed: false});
      const editsBefore = edits;
      const next = loadedPages + 1;
      // Rows that have moved to an earlier page are not on the next one.
      const first = hasShifted ? Math.min(next, Math.floor(pages.rows.length / pageSize) + 1) : next;
      try {
        const loaded = await Promise.all(
          Array.from({length: next - first + 1}, (_, offset) => load(first + offset)),
        );
        if (!isLatest()) return;
        if (edits === editsBefore) hasShifted = false;
        reachedEnd = loaded.at(-1)!.length === 0;
        if (!reachedEnd) loadedPages = next;
        pageSize = Math.max(pageSize, ...loaded.map(rows => rows.length)); // the first page may have lacked a row
        set({rows: appendUnique(pages.rows, loaded.flat()), loadingMore: false});
      } catch (error) {
        if (!isLatest()) return;
        lastFailure = 'nextPage';
        set({loadingMore: false, failed: true});
        onError?.(error);
      }
    },

    /**
     * Refetches one page per call, cycling through the loaded pages, and removes rows that a full cycle didn't return.
     * Also works as the first load. Rejects if the request fails.
     */
    async poll(load: LoadPage<Row>) {
      if (pages.refreshing || pages.loadingMore) return;
      const isLatest = tracker.start();
      const [page, editsBefore] = [cycle.pages + 1, edits];
      if (page === 1) cycle = {pages: 0, rows: [], initialCount: pages.rows.length};
      const rows = await load(page).catch((error: unknown) => {
        if (isLatest() && loadedPages === 0) set({loading: false, failed: true});
        throw error;
      });
      if (!isLatest() || edits !== editsBefore) return;

      const fresh = appendUnique(cycle.rows, rows);
      const merged = appendUnique(fresh, pages.rows);
      // New rows push old ones past the last page. If the list was fully loaded, continue to its new end.
      const hasGrown = merged.length > fresh.length || fresh.length > cycle.initialCount;
      const isCycleComplete = rows.length === 0 || (page >= loadedPages && !(reachedEnd && hasGrown));
      if (rows.length === 0) reachedEnd = true;
      const failed = loadedPages > 0 && pages.failed; // a failed `loadMore` still needs its retry
      loadedPages = rows.length ? Math.max(loadedPages, page) : Math.max(1, page - 1);
      cycle = isCycleComplete ? emptyCycle : {...cycle, pages: page, rows: fresh};
      const polled = keepUnchanged(pages.rows, isCycleComplete ? fresh : merged); // mostly, nothing has changed
      set({rows: polled, loading: false, failed});
      // A missing row may have moved past the last page. Looking there at once removes a cancelled order without delay.
      if (!isCycleComplete && page >= loadedPages) await this.poll(load);
    },

    /** Edits the loaded rows locally, e.g. to toggle a wishlist flag or remove a row. */
    updateRows(edit: (rows: readonly Row[]) => readonly Row[]) {
      edits++;
      cycle = emptyCycle; // later rows may have moved to a page that this cycle already fetched
      const rows = keepUnchanged(pages.rows, edit(pages.rows));
      hasShifted ||= rows.length < pages.rows.length;
      set({rows});
    },
  };
}
