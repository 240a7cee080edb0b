import {createApiClient} from './apiClient';
import {createSandbox, type Sandbox} from './createSandbox';

let sandbox: Sandbox;
beforeEach(() => {
  sandbox = createSandbox({now: () => Date.parse('2026-06-01T11:00:00Z')});
});

const PAGE = '?limit=12&page=1';
const position = {latitude: '47.3769', longitude: '8.5417'};

/** The request the app sends when a home category is tapped, by `redirect_to`. */
const categoryPaths: Record<string, (id: number) => string> = {
  Vendor: id => `/category/${id}?limit=5&page=1&type=delivery`,
  Brand: id => `/category/${id}?limit=5&page=1&type=delivery`,
  'Pickup/Delivery': id => `/category/${id}?limit=5&page=1`,
  Subcategory: id => `/category/${id}${PAGE}`,
  Celebrity: () => '/celebrity/all',
};

test.each([1, 2, 3, 4, 5, 6, 7, 8])(
  'tenant %i: every home category, vendor and product leads to content',
  async number => {
    const app = createApiClient(sandbox, number);
    const home = (await app.post('/homepage', {type: 'delivery', address: '', ...position})).data;
    expect(home.vendors.length).toBeGreaterThan(0);

    for (const category of home.categories.filter((each: any) => each.redirect_to !== 'Dispatcher')) {
      const path =
        categoryPaths[category.redirect_to]?.(category.id) ??
        `/category/${category.id}${PAGE}&product_list=false`;
      const {data} = await app.get(path);
      const rows = Array.isArray(data) ? data : (data.listData.data ?? data.listData);
      expect([category.name, rows.length + (data.category?.childs?.length ?? 0)]).not.toContain(0);
    }
    for (const vendor of home.vendors) {
      const {data} = await app.get(`/vendor/${vendor.id}${PAGE}`);
      const [{data: sections}, detail] = [
        await app.post('/vendor/category/list', {vendor_id: vendor.id}),
        await app.get(`/product/${data.products.data[0].id}`),
      ];
      expect(detail.data.products.vendor.id).toBe(vendor.id);
      expect(
        (await app.get(`/vendor/${vendor.slug}/${sections[0].slug}${PAGE}`)).data.products.data,
      ).not.toHaveLength(0);
    }
    expect(sandbox.invalidRequests).toEqual([]);
  },
);

test('returns the variant that matches the selected options', async () => {
  const app = createApiClient(sandbox, 1);
  const bouquet = sandbox.db.catalogue.products.find(product => product.title === 'Bouquet of the season')!;
  const select = (...titles: string[]) => {
    const options = bouquet.variant_set
      .flatMap(set => set.options)
      .filter(option => titles.includes(option.title));
    return app.post(`/productByVariant/${bouquet.sku}`, {
      variants: options.map(o => o.variant_id),
      options: options.map(o => o.id),
    });
  };
  expect((await select('Medium', 'White')).data).toMatchObject({price: '45.00', product_id: bouquet.id});
  expect(await select('Large', 'White')).toMatchObject({status: false, data: {variant_empty: true}});
  expect((await select('Large')).data.price).toBe('65.00');
});

test('filters, sorts and pages a product list, ending with an empty page', async () => {
  const app = createApiClient(sandbox, 1);
  const [warehouse] = sandbox.db.catalogue.vendors.filter(vendor => vendor.name === 'Stadtlager');
  const body = {variants: [], options: [], brands: [1], order_type: 'low_to_high', range: '2;3'};
  const prices: number[] = [];
  for (let page = 1; ; page++) {
    const rows = (await app.post(`/vendor/filters/${warehouse!.id}?limit=12&page=${page}`, body)).data.data;
    if (!rows.length) break;
    prices.push(...rows.map((row: any) => Number(row.variant[0].price)));
  }
  expect(prices.length).toBeGreaterThan(1);
  expect(prices).toEqual(prices.toSorted((a, b) => a - b));
  expect(prices[0]).toBeGreaterThanOrEqual(2);
  expect(prices.at(-1)).toBeLessThanOrEqual(3);
});

test.each([
  {
    name: 'an unknown field',
    path: '/search/all',
    body: {keyword: 'pizza', colour: 'red'},
    mentions: 'colour',
  },
  {name: 'a wrong type', path: '/search/all', body: {keyword: 5}, mentions: 'keyword'},
  {name: 'an unknown path', path: '/search/everything', body: {}, mentions: '/search/everything'},
  {
    name: 'a missing header',
    path: '/search/all',
    body: {keyword: 'pizza'},
    omitHeader: 'currency',
    mentions: 'currency',
  },
  {
    name: 'a header with the value "undefined"',
    path: '/search/all',
    body: {keyword: 'pizza'},
    language: 'undefined',
    mentions: 'language',
  },
])('$name is rejected and reported', async ({path, body, omitHeader, language, mentions}) => {
  const app = createApiClient(sandbox, 1);
  if (omitHeader) delete app.headers[omitHeader];
  if (language) app.headers.language = language;
  expect(await app.post(path, body)).toMatchObject({status: false});
  expect(sandbox.invalidRequests).toEqual([
    expect.objectContaining({path, reason: expect.stringContaining(mentions)}),
  ]);
});

test('can reverse the order of responses, and serves the home page despite an expired session', async () => {
  const app = createApiClient(sandbox, 1);
  sandbox.network.reversed = true;
  const arrived: string[] = [];
  await Promise.all(
    ['pizza', 'soup'].map(keyword => app.post('/search/all', {keyword}).then(() => arrived.push(keyword))),
  );
  expect(arrived).toEqual(['soup', 'pizza']);

  sandbox.network.reversed = false;
  sandbox.network.rules.push({path: '', kind: 'sessionExpired', times: 1});
  expect((await app.post('/homepage', {})).status).toBe('Success');
  expect((await app.get('/cms/page/list')).status).toBeUndefined();
});
