import type {Product} from '@/domain/catalogue/product';
import {isSoldOut, needsChoices, rowPrice} from './menuItem';
import {buildProductTags, menuRows, type Section} from './menuRows';
import {storedStart, timeforMarkedQuestion, withDay} from './serviceSlots';

const tag = (tag_id: number | string, name: string) => ({tag_id, tag: {translations: [{name}]}});
const product = (id: number, title?: string, tags?: Product['tags']): Product => ({
  id,
  sku: '',
  translation: title ? [{title}] : [],
  tags,
});
const menu: Section[] = [
  {
    id: 1,
    title: 'Pizza',
    products: [product(1, 'Diavola', [tag(7, 'Spicy')]), product(2, 'Marinara', [tag('5', 'Vegan')])],
  },
  {
    id: 2,
    title: 'Sides',
    products: [product(3, 'Marinated olives', [tag(5, 'Vegan')]), product(4, undefined, null)],
  },
];

test.each([
  ['', [], 'Pizza 1 2 Sides 3 4'],
  ['MARÍNA', [], 'Pizza 2 Sides 3'],
  ['olives ', [], 'Pizza Sides 3'],
  ['', [5], 'Pizza 2 Sides 3'],
  ['', [5, 7], 'Pizza 1 2 Sides 3'],
  ['a', [7], 'Pizza 1 Sides'],
])('the search "%s" with the tags %j shows %s', (query, tagIds, expected) => {
  const rows = menuRows(menu, {query, tagIds});
  expect(rows.map(row => (row.type === 'heading' ? row.title : row.product.id)).join(' ')).toBe(expected);
});

test('headings hold their position and count among the rows shown', () => {
  expect(menuRows(menu, {query: 'marina', tagIds: []}).filter(row => row.type === 'heading')).toMatchObject([
    {index: 0, count: 1},
    {index: 2, count: 1},
  ]);
});

test('lists each tag once, where it first appears', () => {
  expect(buildProductTags(menu)).toEqual([
    {id: 7, name: 'Spicy'},
    {id: 5, name: 'Vegan'},
  ]);
});

const variant = {id: 1, sku: '', price: '10', multiplier: 0, quantity: '0'};

test.each<[Partial<Product>, string | undefined, boolean]>([
  [{}, undefined, true],
  [{variant: null}, undefined, true],
  [{variant: [{...variant, quantity: '-2'}]}, undefined, true],
  [{variant: [{...variant, quantity: 1}]}, undefined, false],
  [{has_inventory: '0'}, undefined, false],
  [{category: {category_detail: {type_id: 8}}}, undefined, false],
  [{}, 'laundry', false],
])('%j in a %s business is sold out: %s', (fields, business, expected) => {
  expect(isSoldOut({...product(1), variant: [variant], ...fields}, business)).toBe(expected);
});

test("a variant without a multiplier takes the product's", () => {
  expect(rowPrice({...product(1), variant: [variant], variant_multiplier: '1.5'})).toBe(15);
});

test('absent add-on and variant lists need no choices', () => {
  expect(needsChoices({...product(1), add_on: null})).toBe(false);
});

test('service slots run every half hour from 00:30 to midnight', () => {
  expect([0, 3, 18, 46, 47].map(index => timeforMarkedQuestion[index])).toEqual([
    {id: 0, time: '00:30-1:00', selectedTime: '00:30'},
    {id: 4, time: '2:00-2:30', selectedTime: '02:00'},
    {id: 19, time: '9:30-10:00', selectedTime: '09:30'},
    {id: 47, time: '23:30-00:00', selectedTime: '23:30'},
    undefined,
  ]);
});

test('a start that has passed is dropped', () => {
  const now = new Date(2026, 4, 1, 12, 10);
  expect(storedStart('2026-05-01 14:30:00', now)).toEqual({day: '2026-05-01', time: '14:30'});
  expect(storedStart('2026-04-30 14:30:00', now)).toEqual({});
  expect(withDay({day: '2026-05-02', time: '12:00'}, '2026-05-01', now)).toEqual({day: '2026-05-01'});
  expect(withDay({day: '2026-05-02', time: '12:30'}, '2026-05-01', now).time).toBe('12:30');
});
