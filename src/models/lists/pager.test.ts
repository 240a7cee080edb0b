import {createPager, type Pages} from './pager';

/** A list whose pages arrive when the test says so. */
function open() {
  let now = 0;
  let pages = {} as Pages<string>;
  const errors: unknown[] = [];
  const asked: {page: number; arrive: (...rows: string[]) => Promise<void>; fail: () => Promise<void>}[] = [];
  const pager = createPager<string>(next => (pages = next), {
    now: () => now,
    onError: error => errors.push(error),
  });
  const settled = () => new Promise<void>(resolve => setTimeout(resolve));
  const load = (page: number) =>
    new Promise<string[]>((resolve, reject) =>
      asked.push({
        page,
        arrive: (...rows) => (resolve(rows), settled()),
        fail: () => (reject(new Error('lost')), settled()),
      }),
    );
  return {
    pager,
    load,
    errors,
    asked,
    rows: () => pages.rows.join(''),
    pages: () => pages,
    later: () => void (now += 1001),
  };
}

test('pages follow one another, one at a time and not in one breath', async () => {
  const {pager, load, asked, rows, later} = open();
  void pager.reset(load);
  void pager.more(load); // the end of an empty list is no end
  await asked[0]!.arrive('a', 'b');
  void pager.more(load);
  expect(asked).toHaveLength(1);
  later();
  void pager.more(load);
  void pager.more(load);
  expect(asked.map(({page}) => page)).toEqual([1, 2]);
  await asked[1]!.arrive('c');
  expect(rows()).toBe('abc');
  later();
  void pager.more(load);
  await asked[2]!.arrive();
  later();
  void pager.more(load);
  expect(asked).toHaveLength(3); // an empty page was the last
});

test('a page that failed is asked for again', async () => {
  const {pager, load, asked, rows, pages, errors, later} = open();
  void pager.reset(load);
  await asked[0]!.arrive('a');
  later();
  void pager.more(load);
  await asked[1]!.fail();
  expect([rows(), pages().failed, errors.length]).toEqual(['a', true, 1]);
  later();
  void pager.more(load);
  await asked[2]!.arrive('b');
  expect([asked[2]!.page, rows(), pages().failed]).toEqual([2, 'ab', false]);
});

test.each([
  ['a new question drops the rows', 'reset', ''],
  ['a refresh keeps them until the new ones are there', 'refresh', 'a'],
] as const)('%s, and late answers to older questions count for nothing', async (_, again, meanwhile) => {
  const {pager, load, asked, rows, later} = open();
  void pager.reset(load);
  await asked[0]!.arrive('a');
  later();
  void pager.more(load);
  void pager[again](load);
  await asked[1]!.arrive('old');
  expect(rows()).toBe(meanwhile);
  await asked[2]!.arrive('new');
  expect(rows()).toBe('new');
});

test('all loaded pages are brought up to date behind the rows, or left as they are', async () => {
  const {pager, load, asked, rows, later} = open();
  void pager.reset(load);
  await asked[0]!.arrive('a');
  later();
  void pager.more(load);
  await asked[1]!.arrive('b');
  void pager.update(load);
  await asked[2]!.arrive('A');
  expect(rows()).toBe('ab');
  await asked[3]!.arrive('B');
  expect(rows()).toBe('AB');
  void pager.update(load);
  await asked[4]!.fail();
  expect(rows()).toBe('AB');
});

test.each(['refresh', 'update'] as const)(
  'a heart that is tapped during a %s stays as it is',
  async again => {
    const {pager, load, asked, rows} = open();
    void pager.reset(load);
    await asked[0]!.arrive('a');
    void pager[again](load);
    pager.change(() => ['A']);
    await asked[1]!.arrive('a'); // from before the tap
    expect(rows()).toBe('A');
    await asked[2]!.arrive('A', 'b');
    expect(rows()).toBe('Ab');
  },
);

/** A list that a server keeps in pages of two. A row is a letter that tells it from others and a state. */
function openPolled(first: string) {
  let list = first;
  let pages = {} as Pages<string>;
  const asked: number[] = [];
  let now = 0;
  const pager = createPager<string>(next => (pages = next), {
    now: () => (now += 2000),
    keyOf: row => row[0]!,
  });
  const load = async (page: number) => {
    asked.push(page);
    return list.split(' ').slice(page * 2 - 2, page * 2);
  };
  return {
    pager,
    load,
    rows: () => pages.rows.join(' '),
    /** What was asked for and what is shown after each turn of the poll. */
    async poll(times: number, next = list) {
      list = next;
      asked.length = 0;
      const seen: string[] = [];
      for (let i = 0; i < times; i++) {
        await pager.poll(load);
        seen.push(pages.rows.join(' '));
      }
      return [asked.join(''), ...seen];
    },
  };
}

test('a polled list takes its pages in turn, and drops what a whole turn did not bring', async () => {
  const {pager, load, poll} = openPolled('a1 b1 c1 d1 e1');
  expect(await poll(2)).toEqual(['11', 'a1 b1', 'a1 b1']);
  await pager.more(load);
  expect(await poll(2, 'a2 b2 c2 d2 e2')).toEqual(['12', 'a2 b2 c1 d1', 'a2 b2 c2 d2']);
  expect(await poll(2, 'n1 a2 c2 d2 e2')).toEqual(['12', 'n1 a2 b2 c2 d2', 'n1 a2 c2 d2']);
});

test.each([
  ['a new row pushes the last one onto another page', 'a1 b1', 'n1 a1 b1', 'n1 a1 b1'],
  ['many come while nobody looks', 'a1', 'n1 o1 p1 q1 a1', 'n1 o1 p1 q1 a1'],
  ['only a few are left', 'a1 b1 c1 d1 e1', 'e2', 'e2'],
  ['one changes on the last page', 'a1 b1 c1', 'a1 b1 c2', 'a1 b1 c2'],
])('a list that was read to its end stays whole and fresh: %s', async (_, before, after, shown) => {
  const {pager, load, poll, rows} = openPolled(before);
  await poll(1);
  for (let page = 2; page < 5; page++) await pager.more(load);
  expect(rows()).toBe(before);
  await poll(5, after);
  expect(rows()).toBe(shown);
});

test('a row that was removed does not come back with an answer from before', async () => {
  const {pager, load, poll, rows} = openPolled('a1 b1 c1');
  await poll(1);
  await pager.more(load);
  await poll(1);
  const late = pager.poll(load);
  pager.change(all => all.filter(row => row !== 'b1'));
  await late;
  expect(rows()).toBe('a1 c1');
  expect(await poll(2, 'a1 c2')).toEqual(['12', 'a1 c2', 'a1 c2']);
});
