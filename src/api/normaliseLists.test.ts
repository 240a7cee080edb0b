import {normaliseLists} from './normaliseLists';

test.each([
  ['a filtered list', {rows: {1: {id: 1}, 4: {id: 4}}}, {rows: [{id: 1}, {id: 4}]}],
  ['a deleted row', {rows: [null, {id: 2}]}, {rows: [{id: 2}]}],
  ['both, in the rows of a list', [{media: {0: null, 2: {id: 2}}}], [{media: [{id: 2}]}]],
  ['only deleted rows', {rows: [null]}, {rows: []}],
])('corrects %s', (_, response, expected) => {
  expect(normaliseLists(response)).toEqual(expected);
});

test.each([
  ['amounts by id', {prices: {7: 4.5, 9: null}}],
  ['a list in which positions count', {icons: [null, 'cooking.png', null]}],
  ['an empty record', {summary: {}}],
  ['a record with a numeric field', {1: {id: 1}, total: 1}],
])('keeps %s', (_, response) => {
  expect(normaliseLists(structuredClone(response))).toEqual(response);
});
