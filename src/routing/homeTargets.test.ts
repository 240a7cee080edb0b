import {bannerTarget, targetOf, vendorTarget, type Context} from './homeTargets';

const record = {id: 7, name: 'Here', slug: 'here'};
const from = (context: Context['from'], signedIn = true) => ({from: context, signedIn});
const products = {id: 7, name: 'Here', fetchOffers: true};
const menu = {id: 7, name: 'Here', vendor: true, isVendorList: true, fetchOffers: true};

// What a category opens: its products are never asked of a vendor that happens to have the same number.
test.each<[kind: string | undefined, home: unknown[], tabBar: unknown[]]>([
  ['Vendor', ['vendor', 'itself'], ['vendor', 'itself']],
  ['Product', ['productList', products], ['productList', products]],
  ['Category', ['productList', products], ['productList', products]],
  ['On Demand Service', ['productList', products], []],
  ['Laundry', ['productList', products], []],
  ['Brand', ['categoryBrands', 'itself'], ['brands', {}]],
  ['Celebrity', ['celebrity', {}], ['celebrity', {}]],
  ['Dispatcher', [], []],
  ['brand', ['productList', menu], []],
  [undefined, ['productList', menu], []],
])('a category of the kind %s', (kind, home, tabBar) => {
  const category = {...record, redirect_to: kind};
  const leads = (where: Context['from']) => {
    const target = targetOf(category, from(where));
    const data = target?.params?.data;
    return target ? [target.route, data === category ? 'itself' : data] : [];
  };
  expect(leads('home')).toEqual(home);
  expect(leads('tabBar')).toEqual(tabBar);
});

test('whoever sends a parcel must be signed in, and may first read what cannot be sent', () => {
  const parcel = {...record, redirect_to: 'Pickup/Delivery'};
  expect(targetOf(parcel, from('home', false))?.route).toBe('outerScreen');
  expect(targetOf(parcel, from('tabBar', false))?.route).toBe('outerScreen');
  expect(targetOf(parcel, from('home'))).toEqual({
    route: 'addAddress',
    params: {data: {...parcel, pickup_taxi: true}},
  });
  expect(targetOf({...parcel, warning_page_id: '2'}, from('tabBar'))?.route).toBe('delivery');
  expect(targetOf(parcel, from('tabBar'))?.route).toBe('homeScreenCourier');
});

test('a vendor opens with its menu, or with the headings of a large one', () => {
  expect(vendorTarget(record, {slug: 'food'}).params?.data).toEqual({...menu, category_slug: 'food'});
  const large = {...record, is_show_category: 1};
  expect(targetOf(large, from('home'))).toEqual({
    route: 'VendorDetail',
    params: {data: {item: large, rootProducts: true}},
  });
});

const of = (title: string) => ({slug: 'food', type: {title}});
const list = {id: 5, name: 'There'};
test.each([
  ['a vendor', {redirect_to: 'Vendor'}, ['productList', {...list, vendor: true, fetchOffers: true}]],
  [
    'a category of vendors',
    {redirect_to: 'Category', category: of('Vendor')},
    ['vendor', {...list, slug: 'food'}],
  ],
  [
    'a category of products',
    {redirect_to: 'Category', category: of('Product')},
    ['productList', {...list, fetchOffers: true}],
  ],
  ['nothing in particular', {redirect_to: null}, []],
  ['nobody', {redirect_to: 'Vendor', redirect_id: null}, []],
])('a banner for %s', (_, banner, leads) => {
  const target = bannerTarget({id: 1, redirect_id: '5', redirect_name: 'There', ...banner});
  expect(target ? [target.route, target.params?.data] : []).toEqual(leads);
});
