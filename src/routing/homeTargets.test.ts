import {
  bannerTarget,
  categoryTarget,
  courierTarget,
  taxiBannerTarget,
  vendorTarget,
  type TapContext,
} from './homeTargets';

const record = {id: 7, name: 'Here', slug: 'here'};
const tapFrom = (from: TapContext['from'], signedIn = true) => ({from, signedIn});
const categoryParams = {id: 7, name: 'Here', fetchOffers: true};
const vendorParams = {id: 7, name: 'Here', vendor: true, isVendorList: true, fetchOffers: true};

// A category's product list must not set `vendor`, or it would load the vendor that has the same id.
test.each<[redirectTo: string | undefined, home: unknown[], tabBar: unknown[]]>([
  ['Vendor', ['vendor', 'same record'], ['vendor', 'same record']],
  ['Product', ['productList', categoryParams], ['productList', categoryParams]],
  ['Category', ['productList', categoryParams], ['productList', categoryParams]],
  ['On Demand Service', ['productList', categoryParams], []],
  ['Laundry', ['productList', categoryParams], []],
  ['Brand', ['categoryBrands', 'same record'], ['brands', undefined]],
  ['Celebrity', ['celebrity', undefined], ['celebrity', undefined]],
  ['Dispatcher', [], []],
  ['brand', ['productList', vendorParams], []],
  [undefined, ['productList', vendorParams], []],
])('routes a category with redirect_to %s', (redirectTo, home, tabBar) => {
  const category = {...record, redirect_to: redirectTo};
  const getRoute = (source: TapContext['from']) => {
    const target = categoryTarget(category, tapFrom(source));
    const data = target?.params?.data;
    return target ? [target.route, data === category ? 'same record' : data] : [];
  };
  expect(getRoute('home')).toEqual(home);
  expect(getRoute('tabBar')).toEqual(tabBar);
});

test('a courier category requires sign-in and shows its restricted-goods notice first', () => {
  const courierCategory = {...record, redirect_to: 'Pickup/Delivery'};
  expect(categoryTarget(courierCategory, tapFrom('home', false))?.route).toBe('outerScreen');
  expect(categoryTarget(courierCategory, tapFrom('tabBar', false))?.route).toBe('outerScreen');
  expect(categoryTarget(courierCategory, tapFrom('home'))).toEqual({
    route: 'addAddress',
    params: {data: {...courierCategory, pickup_taxi: true}},
  });
  expect(categoryTarget({...courierCategory, warning_page_id: '2'}, tapFrom('tabBar'))?.route).toBe(
    'delivery',
  );
  expect(categoryTarget(courierCategory, tapFrom('tabBar'))?.route).toBe('homeScreenCourier');
});

test.each([
  ['On Demand Service', 'addVehicleDetails', {redirect_to: 'On Demand Service'}],
  ['Pickup/Delivery', 'addAddress', {id: 7, pickUpTimeType: 'now'}],
  ['Laundry', 'productList', {id: 7, vendor: true}],
])('the taxi home sends a %s category to %s', (redirect_to, route, data) => {
  expect(categoryTarget({...record, redirect_to}, tapFrom('taxiHome'))).toMatchObject({
    route,
    params: {data},
  });
});

test('only template 1, as a number or as text, opens the parcel form', () => {
  const routes = [1, '1', 2, null].map(template_type_id => courierTarget({template_type_id}).route);
  expect(routes).toEqual(['sendProduct', 'sendProduct', 'multiselectcategory', 'multiselectcategory']);
});

test('a vendor opens its product list, or its category list if is_show_category is set', () => {
  expect(vendorTarget(record, {slug: 'food'}).params?.data).toEqual({...vendorParams, category_slug: 'food'});
  const vendorWithCategories = {...record, is_show_category: 1};
  expect(categoryTarget(vendorWithCategories, tapFrom('home'))).toEqual({
    route: 'VendorDetail',
    params: {data: {item: vendorWithCategories, rootProducts: true}},
  });
});

const categoryOfType = (title: string) => ({slug: 'food', type: {title}});
const bannerParams = {id: 5, name: 'There'};
test.each([
  ['a vendor', {redirect_to: 'Vendor'}, ['productList', {...bannerParams, vendor: true, fetchOffers: true}]],
  [
    'a category of vendors',
    {redirect_to: 'Category', category: categoryOfType('Vendor')},
    ['vendor', {...bannerParams, slug: 'food'}],
  ],
  [
    'a category of products',
    {redirect_to: 'Category', category: categoryOfType('Product')},
    ['productList', {...bannerParams, fetchOffers: true}],
  ],
  ['no target type', {redirect_to: null}, []],
  ['a vendor without an id', {redirect_to: 'Vendor', redirect_id: null}, []],
])('routes a banner that links to %s', (_, banner, expected) => {
  const target = bannerTarget({id: 1, redirect_id: '5', redirect_name: 'There', ...banner});
  expect(target ? [target.route, target.params?.data] : []).toEqual(expected);
});

test.each([
  ['a vendor', {redirect_to: 'Vendor'}, ['productList', {...bannerParams, vendor: true}]],
  [
    'a vendor with categories, but without its record',
    {redirect_to: 'Vendor', is_show_category: 1},
    ['VendorDetail', {item: {...bannerParams, redirect_to: 'Vendor'}, rootProducts: true}],
  ],
  [
    'any category',
    {redirect_to: 'Category', category: categoryOfType('Vendor')},
    ['productList', bannerParams],
  ],
  ['a brand', {redirect_to: 'Brand'}, []],
  ['a vendor without an id', {redirect_to: 'Vendor', redirect_id: null}, []],
])('routes a taxi banner that links to %s', (_, banner, expected) => {
  const target = taxiBannerTarget({id: 1, redirect_id: '5', redirect_name: 'There', ...banner});
  expect(target ? [target.route, target.params?.data] : []).toEqual(expected);
});
