import {searchTarget} from '@/routing/searchTarget';
import {rootStack} from './rootStack';
import {getScreenForLayout, type RouteEntry} from './routeEntry';
import {
  accountsStack,
  brandsStack,
  cartStack,
  celebrityStack,
  homeStack,
  vendorOrdersStack,
  vendorProductsStack,
} from './stacks';

// Each getter returns the screen's name instead of the component.
jest.mock('./screensIndex', () => ({
  ScreensIndex: new Proxy({}, {get: (_, name) => () => name}),
}));

const productStacks = [
  homeStack,
  cartStack,
  brandsStack,
  celebrityStack,
  accountsStack,
  vendorOrdersStack,
  vendorProductsStack,
];
const otherTabs = [brandsStack, celebrityStack, accountsStack];

// The expected screens for designs 1 to 4.
test.each<[route: string, stacks: (readonly RouteEntry[])[], screens: (string | undefined)[]]>([
  ['outerScreen', [rootStack], ['OuterScreen', 'OuterScreen2', 'OuterScreen', 'OuterScreen']],
  ['signUp', [rootStack], ['Signup', 'Signup2', 'Signup', 'Signup']],
  ['login', [rootStack], ['Login', 'Login2', 'Login', 'Login']],
  ['forgotPassword', [rootStack], ['forgotPassword', 'ForgotPassword2', 'forgotPassword', 'forgotPassword']],
  ['home', [homeStack], ['Home', 'Home', 'Home', undefined]],
  ['taxiHomeScreen', [homeStack], [undefined, undefined, undefined, 'TaxiHomeScreen']],
  ['accounts', [accountsStack], ['Account', 'Account2', 'Account3', 'Account3']],
  ['myProfile', [accountsStack], ['MyProfile', 'MyProfile2', 'MyProfile3', 'MyProfile']],
  ['Cart', [cartStack], ['Cart', 'Cart2', 'Cart3', 'Cart']],
  ['offers', [cartStack, rootStack], ['Offers', 'Offers', 'Offers3', 'Offers']],
  ['productDetail', productStacks, ['ProductDetail', 'ProductDetail2', 'ProductDetail', 'ProductDetail']],
  ['productList', [homeStack, cartStack], ['ProductList', 'ProductList2', 'ProductList3', 'ProductList']],
  ['productList', otherTabs, ['ProductList', 'ProductList2', 'ProductList', 'ProductList']],
  ['vendor', [homeStack, cartStack], ['Vendors', 'Vendors2', 'Vendors3', 'Vendors']],
  ['vendor', otherTabs, ['Vendors', 'Vendors2', 'Vendors', 'Vendors']],
  [
    'VendorDetail',
    [homeStack, cartStack, ...otherTabs],
    ['VendorDetail', 'VendorDetail2', 'VendorDetail3', 'VendorDetail'],
  ],
  [
    'SearchProductVendorItem',
    [homeStack, ...otherTabs],
    [
      'SearchProductVendorItem',
      'SearchProductVendorItem',
      'SearchProductVendorItem2',
      'SearchProductVendorItem',
    ],
  ],
  [
    'BrandProducts',
    [homeStack, cartStack, brandsStack],
    ['BrandProducts', 'BrandProducts', 'BrandProducts2', 'BrandProducts'],
  ],
  ['BrandProducts', [celebrityStack, accountsStack], Array(4).fill('BrandProducts')],
  ['wishlist', [cartStack, accountsStack], ['Wishlist', 'Wishlist', 'Wishlist2', 'Wishlist']],
  ['brands', [brandsStack], ['Brands', 'Brands', 'Brands2', 'Brands']],
  ['celebrity', [celebrityStack], ['Celebrity', 'Celebrity', 'Celebrity2', 'Celebrity']],
  [
    'celebrityDetail',
    [celebrityStack],
    ['CelebrityProduct', 'CelebrityProduct', 'CelebrityProduct2', 'CelebrityProduct'],
  ],
])('selects the %s screen for each design', (route, stacks, screens) => {
  for (const stack of stacks) {
    const entry = stack.find(({name}) => name === route)!;
    const screenName = (layout: unknown) => getScreenForLayout(entry, layout)?.();
    expect([1, 2, 3, 4].map(screenName)).toEqual(screens);
    // Any other layout value selects design 1.
    expect([undefined, 5, '2', '3'].map(screenName)).toEqual(Array(4).fill(screens[0]));
  }
});

test.each(Object.entries({homeStack, cartStack, brandsStack, celebrityStack, accountsStack}))(
  'the %s has the route of every search result, because a push reaches no other tab',
  (_, stack) => {
    const result = {id: 1, dataname: 'Here'};
    const targets = [
      ...['Vendor', 'Product', 'Pickup/Delivery'].map(redirect_to =>
        searchTarget({...result, response_type: 'category', type: {redirect_to}}),
      ),
      ...['brand', 'vendor', 'product'].map(response_type => searchTarget({...result, response_type})),
    ];
    const routes = stack.map(({name}) => name);
    expect(targets.filter(target => !routes.includes(target!.route))).toEqual([]);
  },
);
