import {parseSuccessUrl} from './outcome';

test.each([
  ['reads the id from the path', 'https://shop.example/payment/checkoutSuccess/pay_1', 'pay_1'],
  ['ignores query and fragment', 'https://shop.example/payment/checkoutSuccess/pay_1?lang=en#top', 'pay_1'],
  ['accepts a missing id', 'https://shop.example/payment/checkoutSuccess', ''],
  ['accepts a trailing slash', 'https://shop.example/payment/checkoutSuccess/', ''],
  [
    'ignores a success URL inside the query',
    'https://bank.example/pay?back=/payment/checkoutSuccess/pay_1',
    undefined,
  ],
  ['ignores the failure page', 'https://shop.example/payment/checkoutFailed/pay_1', undefined],
])('%s', (_, url, id) => expect(parseSuccessUrl(url)?.transactionId).toBe(id));
