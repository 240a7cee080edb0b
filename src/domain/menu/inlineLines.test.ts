import type {Product} from '@/domain/catalogue/product';
import {
  inlineLine,
  isPending,
  reduceLines,
  rowQuantity,
  steppedQuantity,
  type LineEvent,
} from './inlineLines';

const [SOAP, PIZZA] = [10, 20];
const line = (productId: number, id: number, quantity: number | string) =>
  inlineLine(productId, {id, cart_id: 9, quantity});
const cart = [line(SOAP, 1, 2), line(PIZZA, 2, 1), line(PIZZA, 3, '3')];

const want = (wanted: number, id = 1): LineEvent => ({type: 'changed', id, wanted});
const sent = (id = 1): LineEvent => ({type: 'sent', id});
const confirmed = (id = 1): LineEvent => ({type: 'confirmed', id});
const failed = (id = 1): LineEvent => ({type: 'failed', id});
const loaded = (replaces: number[], ...lines: typeof cart): LineEvent => ({
  type: 'loaded',
  lines,
  replaces: new Set(replaces),
});

test.each<[string, LineEvent[], soap: number, pizza: number, pendingLines: number[]]>([
  ['a burst shows its last quantity', [want(3), want(4), want(5)], 5, 4, [1]],
  ['taps that cancel out leave nothing to send', [want(3), want(2)], 2, 4, []],
  ['a failure undoes mixed taps', [want(3), want(4), want(3), sent(), failed()], 2, 4, []],
  [
    'a failure returns to the last confirmed quantity',
    [want(5), sent(), confirmed(), want(6), sent(), failed()],
    5,
    4,
    [],
  ],
  ['a tap during a request is still to be sent', [want(3), sent(), want(4), confirmed()], 4, 4, [1]],
  ['so is a tap back to the old quantity', [want(3), sent(), want(2), confirmed()], 2, 4, [1]],
  ['a tap during a request that fails is still to be sent', [want(3), sent(), want(7), failed()], 7, 4, [1]],
  // The server may have the quantity of the failed request.
  ['so is a tap back to the confirmed quantity', [want(3), sent(), want(2), failed()], 2, 4, [1]],
  ['and if it fails too, the row returns', [want(3), sent(), want(7), failed(), sent(), failed()], 2, 4, []],
  ['a removal shows at once', [want(0)], 0, 4, [1]],
  ['an unsent removal can become an update', [want(0), want(1), sent(), confirmed()], 1, 4, []],
  ['a sent removal cannot', [want(0), sent(), want(1), confirmed()], 0, 4, []],
  ['a failed removal restores the line', [want(0), sent(), failed()], 2, 4, []],
  ['removing one line keeps the other', [want(0, 2), sent(2), confirmed(2)], 2, 3, []],
  [
    'a failure leaves other products alone',
    [want(3), want(2, 2), sent(), sent(2), failed(), confirmed(2)],
    2,
    5,
    [],
  ],
  ['a page replaces the lines of its products only', [loaded([PIZZA], line(PIZZA, 4, 1))], 2, 1, []],
  ['a single line is merged', [loaded([], line(PIZZA, 3, 5))], 2, 6, []],
  ['a page does not undo a tap', [want(3), loaded([SOAP, PIZZA], line(SOAP, 1, 2))], 3, 0, [1]],
  ['a response after emptying restores nothing', [want(3), sent(), {type: 'cleared'}, failed()], 0, 0, []],
])('%s', (_, events, soap, pizza, pendingLines) => {
  const lines = events.reduce(reduceLines, cart);
  expect([rowQuantity(lines, SOAP), rowQuantity(lines, PIZZA)]).toEqual([soap, pizza]);
  expect(lines.filter(isPending).map(({id}) => id)).toEqual(pendingLines);
});

test.each<[Partial<Product>, from: number, up: number, down: number]>([
  [{}, 1, 2, 0],
  [{minimum_order_count: 3}, 3, 4, 0],
  [{minimum_order_count: '3'}, 4, 5, 3],
  [{batch_count: '2'}, 4, 6, 2],
  [{batch_count: 6, minimum_order_count: 6}, 6, 12, 0],
  [{batch_count: 6, minimum_order_count: null}, 1, 7, 0],
])('with %j, %i steps to %i or %i', (rules, from, up, down) => {
  const product = {id: 1, sku: '', ...rules};
  expect([steppedQuantity(from, 1, product), steppedQuantity(from, -1, product)]).toEqual([up, down]);
});
