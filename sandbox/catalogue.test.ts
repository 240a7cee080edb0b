import {caller} from './caller';
import {createSandbox, type Sandbox} from './createSandbox';

let sandbox: Sandbox;
beforeEach(() => {
  sandbox = createSandbox({now: () => Date.parse('2026-06-01T11:00:00Z')});
});

const PAGE = '?limit=12&page=1';
const headers = {latitude: '47.3769', longitude: '8.5417'};

/** What the app asks for when a tile of the home page is tapped. */
const behindTile: Record<string, (id: number) => string> = {
  Vendor: id => `/category/${id}?limit=5&page=1&type=delivery`,
  Brand: id => `/category/${id}?limit=5&page=1&type=delivery`,
  'Pickup/Delivery': id => `/category/${id}?limit=5&page=1`,
  Subcategory: id => `/category/${id}${PAGE}`,
  Celebrity: () => '/celebrity/all',
};

test.each([1, 2, 3, 4, 5, 6, 7])(
  'tenant %i: something stands behind every tile, shop and product',
  async number => {
    const app = caller(sandbox, number);
    Object.assign(app.headers, headers);
    const home = (await app.post('/homepage', {type: 'delivery', address: '', ...headers})).data;
    expect(home.vendors.length).toBeGreaterThan(0);

    for (const tile of home.categories.filter((category: any) => category.redirect_to !== 'Dispatcher')) {
      const path =
        behindTile[tile.redirect_to]?.(tile.id) ?? `/category/${tile.id}${PAGE}&product_list=false`;
      const {data} = await app.get(path);
      const rows = Array.isArray(data) ? data : (data.listData.data ?? data.listData);
      expect([tile.name, rows.length + (data.category?.childs?.length ?? 0)]).not.toContain(0);
    }
    for (const vendor of home.vendors) {
      const {data} = await app.get(`/vendor/${vendor.id}${PAGE}`);
      const [{data: headings}, detail] = [
        await app.post('/vendor/category/list', {vendor_id: vendor.id}),
        await app.get(`/product/${data.products.data[0].id}`),
      ];
      expect(detail.data.products.vendor.id).toBe(vendor.id);
      expect(
        (await app.get(`/vendor/${vendor.slug}/${headings[0].slug}${PAGE}`)).data.products.data,
      ).not.toHaveLength(0);
    }
    expect(sandbox.complaints).toEqual([]);
  },
);

test('a variant answers exactly the options that were chosen', async () => {
  const app = caller(sandbox, 1);
  const bouquet = sandbox.world.catalogue.products.find(
    product => product.title === 'Bouquet of the season',
  )!;
  const choose = (...titles: string[]) => {
    const options = bouquet.variant_set
      .flatMap(set => set.options)
      .filter(option => titles.includes(option.title));
    return app.post(`/productByVariant/${bouquet.sku}`, {
      variants: options.map(o => o.variant_id),
      options: options.map(o => o.id),
    });
  };
  expect((await choose('Medium', 'White')).data).toMatchObject({price: '45.00', product_id: bouquet.id});
  expect(await choose('Large', 'White')).toMatchObject({status: false, data: {variant_empty: true}});
  expect((await choose('Large')).data.price).toBe('65.00');
});

test('a list is filtered, sorted and paged, and ends with an empty page', async () => {
  const app = caller(sandbox, 1);
  const [big] = sandbox.world.catalogue.vendors.filter(vendor => vendor.name === 'Stadtlager');
  const body = {variants: [], options: [], brands: [1], order_type: 'low_to_high', range: '2;3'};
  const prices: number[] = [];
  for (let page = 1; ; page++) {
    const rows = (await app.post(`/vendor/filters/${big!.id}?limit=12&page=${page}`, body)).data.data;
    if (!rows.length) break;
    prices.push(...rows.map((row: any) => Number(row.variant[0].price)));
  }
  expect(prices.length).toBeGreaterThan(1);
  expect(prices).toEqual(prices.toSorted((a, b) => a - b));
  expect(prices[0]).toBeGreaterThanOrEqual(2);
  expect(prices.at(-1)).toBeLessThanOrEqual(3);
});

test.each([
  {why: 'an unknown field', path: '/search/all', body: {keyword: 'pizza', colour: 'red'}, says: 'colour'},
  {why: 'a wrong type', path: '/search/all', body: {keyword: 5}, says: 'keyword'},
  {why: 'an unknown path', path: '/search/everything', body: {}, says: '/search/everything'},
  {
    why: 'a missing header',
    path: '/search/all',
    body: {keyword: 'pizza'},
    without: 'currency',
    says: 'currency',
  },
  {
    why: 'a value that never was one',
    path: '/search/all',
    body: {keyword: 'pizza'},
    language: 'undefined',
    says: 'language',
  },
])('$why is refused and reported', async ({path, body, without, language, says}) => {
  const app = caller(sandbox, 1);
  if (without) delete app.headers[without];
  if (language) app.headers.language = language;
  expect(await app.post(path, body)).toMatchObject({status: false});
  expect(sandbox.complaints).toEqual([expect.objectContaining({path, why: expect.stringContaining(says)})]);
});

test('trouble: answers change places, and an ended session still gets a home page', async () => {
  const app = caller(sandbox, 1);
  sandbox.trouble.reversed = true;
  const arrived: string[] = [];
  await Promise.all(
    ['pizza', 'soup'].map(keyword => app.post('/search/all', {keyword}).then(() => arrived.push(keyword))),
  );
  expect(arrived).toEqual(['soup', 'pizza']);

  sandbox.trouble.reversed = false;
  sandbox.trouble.rules.push({path: '', kind: 'expired', times: 1});
  expect((await app.post('/homepage', {})).status).toBe('Success');
  expect((await app.get('/cms/page/list')).status).toBeUndefined();
});
