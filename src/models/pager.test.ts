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
