import {readOutcome, type Outcome, type PaidRule} from './outcome';

const paid = (transactionId: string, orderNumber?: string) =>
  ({isPaid: true, transactionId, orderNumber}) as const;

test.each<[string, PaidRule, Outcome | undefined]>([
  ['/payment/checkoutSuccess/pay_1', 'path', paid('pay_1')],
  ['/payment/checkoutSuccess/shop/pay_1?next=/a/b#top', 'either', paid('pay_1')],
  ['/payment/checkoutSuccess', 'path', paid('')],
  ['/payment/checkoutSuccess/', 'path', paid('')],
  ['/payment/checkoutSuccess/pay_1', 'status', undefined],
  ['/pay?back=/payment/checkoutSuccess/pay_1', 'either', undefined],
  ['/payment/checkoutFailed/pay_1', 'path', undefined],
  ['/done?status=200&order=47&transaction_id=a+b%2F', 'status', paid('a b/', '47')],
  ['/done?status=200', 'either', paid('')],
  ['/done?status=200', 'path', undefined],
  ['/done?status=0&order=47', 'path', undefined],
  ['/done?status=0&order=47', 'status', {isPaid: false, query: 'status=0&order=47'}],
  ['/done?status=', 'status', undefined],
  ['/done?status=pending', 'status', undefined],
])('%s, paid by %s', (path, rule, outcome) =>
  expect(readOutcome(`https://shop.example${path}`, rule)).toEqual(outcome),
);
