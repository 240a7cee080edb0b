import {buildPath} from './path';

test.each([
  ['ids and page', ['/vendor', [12], {limit: 12, page: 2}], '/vendor/12?limit=12&page=2'],
  [
    'an article number that could break out',
    ['/productByVariant', ['A/1 #?']],
    '/productByVariant/A%2F1%20%23%3F',
  ],
  ['the mode after a slash of its own', ['/cart/list', [''], {type: 'dine_in'}], '/cart/list/?type=dine_in'],
  [
    'an endpoint that ends in a slash',
    ['/order/orderDetails_for_notification/', [55]],
    '/order/orderDetails_for_notification/55',
  ],
  [
    'return addresses stay readable',
    ['/payment', ['gate'], {returnUrl: 'payment/gate/x&y=1'}],
    '/payment/gate?returnUrl=payment/gate/x%26y%3D1',
  ],
  [
    'absent values are left out, empty ones stay',
    ['/mystore', [], {page: undefined, id: ''}],
    '/mystore?id=',
  ],
] as const)('%s', (_, given, path) => {
  expect(buildPath(...(given as unknown as Parameters<typeof buildPath>))).toBe(path);
});
