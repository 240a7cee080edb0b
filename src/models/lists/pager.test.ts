import {createPager, type Pages} from './pager';

jest.useFakeTimers();

/** Creates a pager whose requests the test resolves or rejects by hand. */
function setup() {
  let now = 0;
  let pages = {} as Pages<string>;
  const errors: unknown[] = [];
  const requests: {page: number; respond: (...rows: string[]) => Promise<void>; fail: () => Promise<void>}[] =
    [];
  const pager = createPager<string>(next => (pages = next), {
    now: () => now,
    onError: error => errors.push(error),
    keyOf: row => row.toLowerCase(),
  });
  const flushPromises = () => jest.advanceTimersByTimeAsync(0);
  const load = (page: number) =>
    new Promise<string[]>((resolve, reject) =>
      requests.push({
        page,
        respond: (...rows) => (resolve(rows), flushPromises()),
        fail: () => (reject(new Error('Request failed')), flushPromises()),
      }),
    );
  return {
    pager,
    load,
    errors,
    requests,
    rows: () => pages.rows.join(''),
    pages: () => pages,
    advanceClock: () => void (now += 1001),
  };
}

test('loads pages in order, one at a time and throttled', async () => {
  const {pager, load, requests, rows, advanceClock} = setup();
  void pager.reset(load);
  void pager.loadMore(load); // ignored until the first page has loaded
  await requests[0]!.respond('a', 'b');
  void pager.loadMore(load);
  expect(requests).toHaveLength(1);
  advanceClock();
  void pager.loadMore(load);
  void pager.loadMore(load);
  expect(requests.map(({page}) => page)).toEqual([1, 2]);
  await requests[1]!.respond('c');
  expect(rows()).toBe('abc');
  advanceClock();
  void pager.loadMore(load);
  await requests[2]!.respond();
  advanceClock();
  void pager.loadMore(load);
  expect(requests).toHaveLength(3); // the empty page ended the list
});

test('after a failed first page, only a retry loads it again', async () => {
  const {pager, load, requests, pages} = setup();
  void pager.reset(load);
  await requests[0]!.fail();
  void pager.loadMore(load);
  expect([requests.length, pages().failed]).toEqual([1, true]);
  void pager.retry(load);
  expect(requests).toHaveLength(2);
});

test('retries a failed page', async () => {
  const {pager, load, requests, rows, pages, errors, advanceClock} = setup();
  void pager.reset(load);
  await requests[0]!.respond('a');
  advanceClock();
  void pager.loadMore(load);
  await requests[1]!.fail();
  expect([rows(), pages().failed, errors.length]).toEqual(['a', true, 1]);
  advanceClock();
  void pager.loadMore(load);
  await requests[2]!.respond('b');
  expect([requests[2]!.page, rows(), pages().failed]).toEqual([2, 'ab', false]);
});

test.each([
  ['reset clears the rows', 'reset', ''],
  ['refresh keeps the rows until the response arrives', 'refresh', 'a'],
] as const)('%s, and stale responses are dropped', async (_, method, pendingRows) => {
  const {pager, load, requests, rows, advanceClock} = setup();
  void pager.reset(load);
  await requests[0]!.respond('a');
  advanceClock();
  void pager.loadMore(load);
  void pager[method](load);
  await requests[1]!.respond('old');
  expect(rows()).toBe(pendingRows);
  await requests[2]!.respond('new');
  expect(rows()).toBe('new');
});

test('revalidate replaces all loaded pages at once, and keeps the rows if it fails', async () => {
  const {pager, load, requests, rows, advanceClock} = setup();
  void pager.reset(load);
  await requests[0]!.respond('a');
  advanceClock();
  void pager.loadMore(load);
  await requests[1]!.respond('b');
  void pager.revalidate(load);
  await requests[2]!.respond('A');
  expect(rows()).toBe('ab');
  await requests[3]!.respond('B');
  expect(rows()).toBe('AB');
  void pager.revalidate(load);
  await requests[4]!.fail();
  expect(rows()).toBe('AB');
});

test.each(['the response', 'a retry'])(
  'a next page that a revalidation supersedes comes with %s',
  async source => {
    const {pager, load, requests, rows, pages, advanceClock} = setup();
    void pager.reset(load);
    await requests[0]!.respond('a');
    advanceClock();
    void pager.loadMore(load);
    void pager.revalidate(load);
    await requests[1]!.respond('b');
    await requests[2]!.respond('A');
    if (source === 'a retry') {
      await requests[3]!.fail();
      expect([rows(), pages().failed]).toEqual(['a', true]);
      void pager.retry(load);
    }
    await requests.at(-1)!.respond('B');
    expect([rows(), pages().loadingMore]).toEqual([source === 'a retry' ? 'aB' : 'AB', false]);
  },
);

test('the next page waits for a revalidation', async () => {
  const {pager, load, requests, rows, advanceClock} = setup();
  void pager.reset(load);
  await requests[0]!.respond('a', 'b');
  advanceClock();
  void pager.revalidate(load);
  void pager.loadMore(load);
  await requests[1]!.respond('b', 'c');
  await jest.advanceTimersByTimeAsync(1000);
  await requests[2]!.respond('d');
  expect(requests[2]!.page).toBe(2);
  expect(rows()).toBe('bcd');
});

test.each(['refresh', 'revalidate'] as const)('a local edit during a %s is not overwritten', async method => {
  const {pager, load, requests, rows} = setup();
  void pager.reset(load);
  await requests[0]!.respond('a');
  void pager[method](load);
  pager.updateRows(() => ['A']);
  await requests[1]!.respond('a'); // requested before the edit
  expect(rows()).toBe('A');
  await requests[2]!.respond('A', 'b');
  expect(rows()).toBe('Ab');
});

/** Creates a pager over a fake server with two rows per page. A row is a letter (its key) and a digit (its version). */
function setupPolled(initialRows: string) {
  let list = initialRows;
  let pages = {} as Pages<string>;
  const requests: number[] = [];
  let now = 0;
  const pager = createPager<string>(next => (pages = next), {
    now: () => (now += 2000),
    keyOf: row => row[0]!,
  });
  const load = async (page: number) => {
    requests.push(page);
    return list.split(' ').slice(page * 2 - 2, page * 2);
  };
  return {
    pager,
    load,
    rows: () => pages.rows.join(' '),
    setList: (next: string) => void (list = next),
    /** Returns the requested page numbers, followed by the rows after each poll. */
    async poll(times: number, next = list) {
      list = next;
      requests.length = 0;
      const snapshots: string[] = [];
      for (let i = 0; i < times; i++) {
        await pager.poll(load);
        snapshots.push(pages.rows.join(' '));
      }
      return [requests.join(''), ...snapshots];
    },
  };
}

test('polling cycles through the pages and removes rows that a full cycle did not return', async () => {
  const {pager, load, poll} = setupPolled('a1 b1 c1 d1 e1');
  expect(await poll(2)).toEqual(['11', 'a1 b1', 'a1 b1']);
  await pager.loadMore(load);
  expect(await poll(2, 'a2 b2 c2 d2 e2')).toEqual(['12', 'a2 b2 c1 d1', 'a2 b2 c2 d2']);
  expect(await poll(2, 'n1 a2 c2 d2 e2')).toEqual(['12', 'n1 a2 b2 c2 d2', 'n1 a2 c2 d2']);
});

test.each([
  ['a new row pushes the last one onto another page', 'a1 b1', 'n1 a1 b1', 'n1 a1 b1'],
  ['several pages of rows are added between polls', 'a1', 'n1 o1 p1 q1 a1', 'n1 o1 p1 q1 a1'],
  ['most rows are removed', 'a1 b1 c1 d1 e1', 'e2', 'e2'],
  ['a row changes on the last page', 'a1 b1 c1', 'a1 b1 c2', 'a1 b1 c2'],
])('polling keeps a fully loaded list complete and up to date: %s', async (_, before, after, expected) => {
  const {pager, load, poll, rows} = setupPolled(before);
  await poll(1);
  for (let page = 2; page < 5; page++) await pager.loadMore(load);
  expect(rows()).toBe(before);
  await poll(5, after);
  expect(rows()).toBe(expected);
});

test('one poll removes a row that a fully loaded page no longer has', async () => {
  const {pager, load, poll} = setupPolled('a1 b1');
  await poll(1);
  await pager.loadMore(load);
  expect(await poll(1, 'a1')).toEqual(['12', 'a1']);
});

test('revalidate finds rows added after the end, and repeats none that moves to another page meanwhile', async () => {
  const {pager, load, setList, rows} = setupPolled('a1 b1');
  await pager.reset(load);
  await pager.loadMore(load); // the empty page ends the list
  setList('a1 b1 c1');
  await pager.revalidate(load);
  await pager.loadMore(load);
  expect(rows()).toBe('a1 b1 c1');
  await pager.revalidate(async page => {
    const response = await load(page);
    setList('n1 a1 b1 c1');
    return response;
  });
  expect(rows()).toBe('a1 b1 c1');
});

test('no row is skipped if one is removed while the next page loads', async () => {
  const {pager, load, setList, rows} = setupPolled('a1 b1 c1 d1 e1 f1');
  await pager.reset(load);
  await pager.loadMore(async page => {
    const response = await load(page);
    setList('b1 c1 d1 e1 f1');
    pager.updateRows(all => all.filter(row => row !== 'a1'));
    return response;
  });
  await pager.loadMore(load);
  expect(rows()).toBe('b1 c1 d1 e1 f1');
});

test('a stale poll response does not restore a removed row', async () => {
  const {pager, load, poll, rows} = setupPolled('a1 b1 c1');
  await poll(1);
  await pager.loadMore(load);
  await poll(1);
  const stalePoll = pager.poll(load);
  pager.updateRows(all => all.filter(row => row !== 'b1'));
  await stalePoll;
  expect(rows()).toBe('a1 c1');
  expect(await poll(2, 'a1 c2')).toEqual(['12', 'a1 c2', 'a1 c2']);
});

test('a revalidation that supersedes a refresh ends it, and paging continues', async () => {
  const {pager, load, requests, rows, pages, advanceClock} = setup();
  void pager.reset(load);
  await requests[0]!.respond('a');
  void pager.refresh(load);
  void pager.revalidate(load);
  await requests[1]!.respond('b');
  await requests[2]!.respond('c');
  expect([rows(), pages().refreshing]).toEqual(['c', false]);
  advanceClock();
  void pager.loadMore(load);
  expect(requests[3]?.page).toBe(2);
});

test.each([
  ['refresh', 1, 'b'],
  ['loadMore', 2, 'ab'],
] as const)('retry repeats a failed %s at once', async (method, page, expected) => {
  const {pager, load, requests, rows, pages, advanceClock} = setup();
  void pager.reset(load);
  await requests[0]!.respond('a');
  advanceClock();
  void pager[method](load);
  await requests[1]!.fail();
  void pager.retry(load);
  expect(requests[2]?.page).toBe(page);
  await requests[2]!.respond('b');
  expect([rows(), pages().failed]).toEqual([expected, false]);
});
