import {
  brandGroups,
  clearFilter,
  filterBody,
  isNarrowed,
  isSorted,
  noFilter,
  SORT_GROUP,
  sortGroup,
  toggleFilter,
  variantGroups,
} from './filter';

const groups = [
  ...brandGroups([{id: 1, translation: [{title: 'Fuchs', brand_id: 71}]}, {id: 2}]),
  sortGroup('most_purcahsed'),
  // Two sets may well have options of the same name.
  ...variantGroups([
    {variant_type_id: 5, title: 'Top', options: [51, 52].map(id => ({id, title: 'Red', variant_id: 5}))},
    {variant_type_id: 6, title: 'Sole', options: [{id: 61, title: 'Red', variant_id: 6}]},
  ]),
];

const choose = (...taps: [group: number, option: number][]) =>
  taps.reduce((selection, [group, id]) => toggleFilter(selection, group, {id, label: ''}), noFilter);

const nothing = {variants: [], options: [], brands: [], order_type: '', range: '0;50000'};

test.each([
  ['nothing', choose(), nothing],
  [
    'a type stands once for each of its options',
    choose([6, 61], [5, 52], [5, 51]),
    {...nothing, variants: [5, 5, 6], options: [51, 52, 61]},
  ],
  ['a brand by the id of its text', choose([-1, 71]), {...nothing, brands: [71]}],
  [
    'one order at a time',
    choose([SORT_GROUP, 1], [SORT_GROUP, 4]),
    {...nothing, order_type: 'most_purcahsed'},
  ],
  ['an order given up', choose([SORT_GROUP, 1], [SORT_GROUP, 1]), nothing],
  ['prices', {...noFilter, maximumPrice: 900}, {...nothing, range: '0;900'}],
])('asks for: %s', (_, selection, body) => {
  expect(filterBody(groups, selection)).toEqual(body);
});

test.each([
  ['nothing chosen', choose(), false, false],
  ['all given up again', choose([5, 51], [5, 51], [SORT_GROUP, 2], [SORT_GROUP, 2]), false, false],
  ['an order alone', choose([SORT_GROUP, 2]), false, true],
  ['an option', choose([5, 51]), true, false],
  ['a least price', {...noFilter, minimumPrice: 1}, true, false],
])('%s: narrowed %s, sorted %s', (_, selection, narrowed, sorted) => {
  expect([isNarrowed(selection), isSorted(selection)]).toEqual([narrowed, sorted]);
});

test('clearing leaves what was chosen elsewhere', () => {
  const chosen = {...choose([5, 51], [SORT_GROUP, 2]), minimumPrice: 5};
  const cleared = clearFilter(
    chosen,
    groups.filter(({id}) => id !== SORT_GROUP),
  );
  expect([isNarrowed(cleared), isSorted(cleared)]).toEqual([false, true]);
});
