import {buildPath} from './path';

test.each([
  ['ids and page', ['/vendor', [12], {limit: 12, page: 2}], '/vendor/12?limit=12&page=2'],
  ['a SKU with reserved characters', ['/productByVariant', ['A/1 #?']], '/productByVariant/A%2F1%20%23%3F'],
  [
    'an empty path part adds a trailing slash',
    ['/cart/list', [''], {type: 'dine_in'}],
    '/cart/list/?type=dine_in',
  ],
  [
    'an endpoint that ends in a slash',
    ['/order/orderDetails_for_notification/', [55]],
    '/order/orderDetails_for_notification/55',
  ],
  [
    'slashes in a query value are kept',
    ['/payment', ['gate'], {returnUrl: 'payment/gate/x&y=1'}],
    '/payment/gate?returnUrl=payment/gate/x%26y%3D1',
  ],
  [
    'undefined values are omitted, empty strings are kept',
    ['/mystore', [], {page: undefined, id: ''}],
    '/mystore?id=',
  ],
] as const)('%s', (_, args, path) => {
  expect(buildPath(...(args as unknown as Parameters<typeof buildPath>))).toBe(path);
});
