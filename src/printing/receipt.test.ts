import {printer} from '@test/platform/printer';
import {readReceipt} from '@test/readReceipt';
import type {BillingOrderDetail} from '@/domain/order/billing';
import {Strings} from '@/languages/strings';
import {encodeReceipt} from './encodeReceipt';
import {receiptOps} from './receiptOps';

const products = [
  {
    product_name: 'Pizza with artichokes and olives',
    quantity: 2,
    price: '4.50',
    pvariant: {title: 'Large'},
    addon: [{option: {title: 'Cheese'}}, {option: {title: 'Olives'}}],
  },
  {product_name: 'Roll', quantity: '3', price: 1.1, pvariant: {title: null}, addon: null},
];

const order: BillingOrderDetail = {
  order_number: 1042,
  created_at: '2026-06-01 14:05:00',
  scheduled_date_time: '2026-06-02T09:30:00',
  user: {name: 'Lena Vogt'},
  address: {address: 'Lindenweg 4, Zürich'},
  vendors: [{products}],
  item_count: 5,
  total_delivery_fee: '2.50',
  total_discount: 0.1 + 0.2,
  loyalty_amount_saved: 0,
  taxable_amount: '0.90',
  payable_amount: '15.40',
};

const print = (change: BillingOrderDetail = {}) =>
  readReceipt(encodeReceipt(receiptOps({...order, ...change}, Strings)));

afterEach(() => Strings.setLanguage('en'));

test('prints a full order, with the logo first and the cut last', async () => {
  const logo = await printer.loadPixels('', 200);
  const {lines, commands} = readReceipt(encodeReceipt(receiptOps(order, Strings), logo));
  expect(lines.filter(Boolean)).toEqual([
    ' 1042',
    'Order details',
    'Customer: Lena Vogt',
    'Order placed on: 2026-06-01 at 02:05 PM ',
    'To be prepared for: 2026-06-02 at 09:30 AM ',
    'DELIVERY:',
    'Lindenweg 4, Zürich',
    '----------------------------------------------',
    'Item                                 Amount',
    '2 X Pizza with artichokes and             9',
    'olives(Large)                              ',
    '(Cheese,Olives)                            ',
    '3 X Roll                                3.3',
    '----------------------------------------------',
    'Total                5                    12.3',
    'Delivery Fee                             2.50',
    'Discount                                 -0.3',
    'Loyalty                                    -0',
    'Taxes & Fees                             0.90',
    'Paid amount                             15.40',
    '----------------------------------------------',
    'Welcome next time',
  ]);
  expect(commands.indexOf('GS v0')).toBeGreaterThan(0);
  expect(commands.indexOf('GS v0')).toBeLessThan(commands.indexOf('GS !'));
  expect(commands.at(-1)).toBe('GS V');
});

test('an order from two stores lists the products of the one that the receipt is for', () => {
  const vendors = [
    {vendor_id: 1, products},
    {vendor_id: '2', products: [{product_name: 'Tea'}]},
  ];
  const {text} = readReceipt(encodeReceipt(receiptOps({...order, vendors}, Strings, 2)));
  expect(text).toMatch(/Tea/);
  expect(text).not.toMatch(/Roll/);
});

test.each<[string, BillingOrderDetail, RegExp]>([
  ['no address', {address: null}, /DELIVERY:/],
  ['no schedule', {scheduled_date_time: null}, /To be prepared/],
  ['no customer', {user: null}, /Customer/],
  ['no discount', {total_discount: undefined}, /Discount/],
  ['two vendors', {vendors: [{products}, {products: [{product_name: 'Tea'}]}]}, /Tea|Loyalty|Taxes|Paid/],
  ['a product without a price', {vendors: [{products: [null, {product_name: 'Tea'}]}]}, /Roll| X /],
  ['no products', {vendors: null}, /Roll/],
])('an order with %s leaves those lines out', (_, change, omitted) => {
  const {text} = print(change);
  expect(text).not.toMatch(omitted);
  expect(text).not.toMatch(/null|undefined|NaN|Invalid/);
  expect(text).toContain('Welcome next time');
});

test('control characters in the data do not become printer commands', () => {
  const openDrawerAndCut = '\x1Bp\x00\x19\x1DV\x01';
  const {commands, lines} = print({
    user: {name: `Eve${openDrawerAndCut}`},
    address: {address: 'Lindenweg 4\r\nZürich\x10\x04 ←😀'},
    vendors: [{products: [{...products[1], product_name: `Roll${openDrawerAndCut}`}]}],
  });
  expect(new Set(commands)).toEqual(new Set(print().commands));
  expect(commands.filter(command => command === 'GS V')).toHaveLength(1);
  expect(lines).toEqual(expect.arrayContaining(['Customer: EvepV', 'Lindenweg 4 Zürich ??']));
});

test('no character is encoded as a control character', () => {
  // After a Cyrillic letter, the encoder prefers the code page that has symbols at those codes.
  const characters = Array.from({length: 0x2e80}, (_, code) => `Ж${String.fromCharCode(code)}`);
  const {commands, text} = readReceipt(encodeReceipt([{type: 'text', lines: characters}]));
  expect(new Set(commands)).toEqual(new Set(['ESC @', 'FS &', 'FS .', 'ESC M', 'ESC t']));
  expect(text.replaceAll('\n\r', '')).not.toMatch(/[\x00-\x1F\x7F]/);
});

test.each(['en', 'ar', 'es', 'de', 'fr', 'tr', 'sv', 'zh', 'ru', 'pt'])(
  'prints every caption in %s',
  language => {
    Strings.setLanguage(language);
    const captions = [
      ...([
        'ORDER_DETAILS',
        'CUSTOMER',
        'ORDER_PLACE_ON',
        'TOBE_PREPARED',
        'DELIVERY',
        'ITEM',
        'AMOUNT',
      ] as const),
      ...([
        'TOTAL',
        'DELIVERY_FEE',
        'DISCOUNT',
        'LOYALTY',
        'TAXES_FEES',
        'PAID_AMOUNT',
        'WELCOME_NEXT_TIME',
      ] as const),
    ].map(key => Strings[key]);
    const {text} = print();
    expect(captions.filter(caption => !text.includes(caption))).toEqual([]);
  },
);

test('a Chinese character takes two columns, also when a row wraps', () => {
  const {lines} = print({
    vendors: [{products: [{product_name: '宫保鸡丁'.repeat(4), quantity: 1, price: 8}]}],
  });
  const first = lines.findIndex(line => line.startsWith('1 X'));
  expect(lines.slice(first, first + 2)).toEqual([
    `1 X ${'宫保鸡丁'.repeat(3)}宫${' '.repeat(12)}8`,
    `保鸡丁${' '.repeat(37)}`,
  ]);
});
