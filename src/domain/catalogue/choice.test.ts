/*
 * Replays taps on variant and add-on options and checks the request fields that result. Each test
 * folds a list of option ids into a choice, starting from the empty one, and then converts that
 * choice for the server. The expected ids follow the order of the sets and their options, not the
 * order of the taps.
 */
import {addonFields, incompleteAddonSets, noAddons, toggleAddon, type AddonChoice} from './addons';
import type {AddonSet, VariantSet} from './product';
import {lookupRequest, noVariant, toggleVariant} from './variants';

/**
 * The first digit of an option id is its set's id, so 11 and 12 are sizes, and 21 and 22 are
 * colours.
 */
const sizes: VariantSet = {
  variant_type_id: 1,
  title: 'Size',
  options: [11, 12].map(id => ({id, title: String(id), variant_id: 1})),
};
const colours: VariantSet = {
  variant_type_id: 2,
  title: 'Colour',
  options: [21, 22].map(id => ({id, title: String(id), variant_id: 2})),
};
const options = [...sizes.options!, ...colours.options!];

test.each([
  ['one of each set, whatever the order of taps', [22, 11], {variants: [1, 2], options: [11, 22]}],
  ['the last selection in a set wins', [11, 21, 12], {variants: [1, 2], options: [12, 21]}],
  ['a second tap deselects', [11, 21, 21], {variants: [1], options: [11]}],
  ['no selection', [11, 11], {variants: [], options: []}],
])('variants: %s', (_, taps, body) => {
  const choice = taps.reduce(
    (current, id) =>
      toggleVariant(
        current,
        options.find(option => option.id === id)!,
      ),
    noVariant,
  );
  expect(lookupRequest([sizes, colours], choice)).toEqual(body);
});

/**
 * Option ids are ten times the set id plus 1 to 3, so set 2 has 21, 22 and 23. The limits may be
 * text, as the server's numeric fields allow.
 */
const addons = (addon_id: number, min_select: number | string, max_select: number | string): AddonSet => ({
  addon_id,
  title: `Group ${addon_id}`,
  min_select,
  max_select,
  setoptions: [1, 2, 3].map(n => ({id: addon_id * 10 + n, addon_id, title: `${n}`, price: 1, multiplier: 1})),
});

function select(sets: AddonSet[], taps: number[]): AddonChoice {
  // An option id alone identifies its set here, because the ids of different sets don't overlap.
  // An unknown id would make the lookup fail.
  return taps.reduce((choice, id) => {
    const set = sets.find(({setoptions}) => setoptions!.some(option => option.id === id))!;
    return toggleAddon(
      set,
      choice,
      set.setoptions!.find(option => option.id === id)!,
    );
  }, noAddons);
}

// A maximum of 0 isn't above 1, so the set acts as single-choice. In the last row the selection
// goes 13, then 13 and 12, then 12, then 12 and 11, and is sent as 11, 12.
test.each([
  ['a single choice is replaced', addons(1, 0, 1), [11, 12], [12]],
  ['a single choice can be deselected', addons(1, 0, 1), [11, 11], []],
  ['no maximum means one', addons(1, 0, 0), [11, 12], [12]],
  ['an option beyond the maximum is ignored', addons(1, 0, '2'), [11, 12, 13], [11, 12]],
  ['deselecting one makes room for another', addons(1, 0, 2), [13, 12, 13, 11], [11, 12]],
])('add-ons: %s', (_, set, taps, expected) => {
  expect(addonFields([set], select([set], taps)).addon_options).toEqual(expected);
});

test('add-on fields are parallel arrays of set and option ids, in display order', () => {
  const sets = [addons(1, 1, 2), addons(2, 0, 1)];
  expect(addonFields(sets, select(sets, [21, 12, 11]))).toEqual({
    addon_ids: [1, 1, 2],
    addon_options: [11, 12, 21],
  });
  // Empty arrays mean that the product has add-ons but none is selected; no fields at all mean
  // that it has none.
  expect(addonFields(sets, noAddons)).toEqual({addon_ids: [], addon_options: []});
  expect(addonFields([], noAddons)).toEqual({});
});

test('an add-on set is incomplete until its minimum is selected', () => {
  // The first set needs nothing, so it is never incomplete. The second needs two, given as text:
  // one selected option leaves it incomplete, two complete it.
  const sets = [addons(1, 0, 1), addons(2, '2', 3)];
  expect(incompleteAddonSets(sets, noAddons)).toEqual([sets[1]]);
  expect(incompleteAddonSets(sets, select(sets, [21]))).toEqual([sets[1]]);
  expect(incompleteAddonSets(sets, select(sets, [21, 23]))).toEqual([]);
});
