import {paidPayment} from './outcome';

test.each([
  ['the id is what follows', 'https://shop.example/payment/checkoutSuccess/pay_1', 'pay_1'],
  ['a query is no part of it', 'https://shop.example/payment/checkoutSuccess/pay_1?lang=en#top', 'pay_1'],
  ['some providers give none', 'https://shop.example/payment/checkoutSuccess', ''],
  ['nor after a slash', 'https://shop.example/payment/checkoutSuccess/', ''],
  [
    'the way back inside a query is no success',
    'https://bank.example/pay?back=/payment/checkoutSuccess/pay_1',
    undefined,
  ],
  ['nor another page', 'https://shop.example/payment/checkoutFailed/pay_1', undefined],
])('%s', (_, url, id) => expect(paidPayment(url)?.transactionId).toBe(id));
