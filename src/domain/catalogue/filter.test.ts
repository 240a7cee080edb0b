/*
 * Checks how taps on filter and sort options become a request body, and how a selection counts as
 * filtered or sorted. The groups come from the same builders that serve the app's lists, and
 * `toggleFilter` builds each selection from `noFilter`.
 */
import {
  brandGroups,
  clearFilter,
  filterBody,
  isFiltered,
  isSorted,
  noFilter,
  SORT_GROUP,
  sortGroup,
  toggleFilter,
  variantGroups,
} from './filter';

/**
 * Brand 2 has no translation and is left out. The order of groups and options here decides the
 * order of ids in the body.
 */
const groups = [
  ...brandGroups([{id: 1, translation: [{title: 'Fuchs', brand_id: 71}]}, {id: 2}]),
  sortGroup('most_purcahsed'),
  // Different sets can have options with the same name.
  ...variantGroups([
    {variant_type_id: 5, title: 'Top', options: [51, 52].map(id => ({id, title: 'Red', variant_id: 5}))},
    {variant_type_id: 6, title: 'Sole', options: [{id: 61, title: 'Red', variant_id: 6}]},
  ]),
];

/**
 * The label can stay empty because toggling reads only the option's id.
 */
const select = (...taps: [group: number, option: number][]) =>
  taps.reduce((selection, [group, id]) => toggleFilter(selection, group, {id, label: ''}), noFilter);

const emptyBody = {variants: [], options: [], brands: [], order_type: '', range: '0;50000'};

// Tapping 61, 52 and 51 sends options 51, 52, 61 with variants 5, 5, 6: both arrays come from one
// list, so equal positions belong together. A second sort tap replaces 1 with 4.
test.each([
  ['no selection', select(), emptyBody],
  [
    'a variant type is repeated for each of its options',
    select([6, 61], [5, 52], [5, 51]),
    {...emptyBody, variants: [5, 5, 6], options: [51, 52, 61]},
  ],
  ['a brand uses the id from its translation', select([-1, 71]), {...emptyBody, brands: [71]}],
  [
    'only one sort order applies',
    select([SORT_GROUP, 1], [SORT_GROUP, 4]),
    {...emptyBody, order_type: 'most_purcahsed'},
  ],
  ['a deselected sort order', select([SORT_GROUP, 1], [SORT_GROUP, 1]), emptyBody],
  ['prices', {...noFilter, maximumPrice: 900}, {...emptyBody, range: '0;900'}],
])('request body: %s', (_, selection, body) => {
  expect(filterBody(groups, selection)).toEqual(body);
});

// Deselecting leaves an empty array under the group's id, so a group counts only if its array has
// entries.
test.each([
  ['no selection', select(), false, false],
  ['everything deselected again', select([5, 51], [5, 51], [SORT_GROUP, 2], [SORT_GROUP, 2]), false, false],
  ['only a sort order', select([SORT_GROUP, 2]), false, true],
  ['an option', select([5, 51]), true, false],
  ['a minimum price', {...noFilter, minimumPrice: 1}, true, false],
])('isFiltered and isSorted: %s', (_, selection, filtered, sorted) => {
  expect([isFiltered(selection), isSorted(selection)]).toEqual([filtered, sorted]);
});

test('clearing keeps the selections of other groups', () => {
  const selection = {...select([5, 51], [SORT_GROUP, 2]), minimumPrice: 5};
  // Only the listed groups are emptied. With the sort group left out, its selection stays, while
  // the minimum price of 5 goes back to 0.
  const cleared = clearFilter(
    selection,
    groups.filter(({id}) => id !== SORT_GROUP),
  );
  expect([isFiltered(cleared), isSorted(cleared)]).toEqual([false, true]);
});
