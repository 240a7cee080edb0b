/*
 * Checks both outcomes of the comparison: changed data comes through exactly as given, while equal
 * data keeps its old references.
 */
import {keepUnchanged} from './keepUnchanged';

const previous = {rows: [{id: 1, tags: ['a']}, {id: 2}], note: undefined};

// Strict equality also tells a missing key from an undefined one. Replacing `note` with `text`
// leaves two keys, both undefined, so only the `key in previous` check notices.
test.each([
  ['a changed value', {rows: [{id: 1, tags: ['b']}, {id: 2}], note: undefined}],
  ['a removed row', {rows: [{id: 1, tags: ['a']}], note: undefined}],
  ['another field that is undefined', {rows: previous.rows, text: undefined}],
  ['an object in place of a list', {rows: {0: {id: 1, tags: ['a']}, 1: {id: 2}}, note: undefined}],
  ['null', {rows: null, note: undefined}],
])('takes over %s', (_, next) => expect(keepUnchanged(previous, next)).toStrictEqual(next));

test('keeps what is equal', () => {
  expect(keepUnchanged(previous, structuredClone(previous))).toBe(previous);
  const changed = keepUnchanged(previous, {...structuredClone(previous), note: 'new'});
  expect(changed.rows).toBe(previous.rows);
});

test('takes over a date, which has no fields to compare', () => {
  // Neither date has own keys, so a key-by-key comparison would wrongly keep the old one.
  const next = {date: new Date(2)};
  expect(keepUnchanged({date: new Date(1)}, next)).toEqual(next);
});
