import {addonFields, groupsInNeed, noAddons, toggleAddon, type AddonChoice} from './addons';
import type {AddonSet, VariantSet} from './product';
import {lookupRequest, noVariant, toggleVariant} from './variants';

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
const options = [...sizes.options, ...colours.options];

test.each([
  ['one of each set, whatever the order of taps', [22, 11], {variants: [1, 2], options: [11, 22]}],
  ['the last of a set counts', [11, 21, 12], {variants: [1, 2], options: [12, 21]}],
  ['a second tap takes the mark away', [11, 21, 21], {variants: [1], options: [11]}],
  ['nothing marked', [11, 11], {variants: [], options: []}],
])('variants: %s', (_, taps, body) => {
  const choice = taps.reduce(
    (now, id) =>
      toggleVariant(
        now,
        options.find(option => option.id === id)!,
      ),
    noVariant,
  );
  expect(lookupRequest([sizes, colours], choice)).toEqual(body);
});

const addons = (addon_id: number, min_select: number | string, max_select: number | string): AddonSet => ({
  addon_id,
  title: `Group ${addon_id}`,
  min_select,
  max_select,
  setoptions: [1, 2, 3].map(n => ({id: addon_id * 10 + n, addon_id, title: `${n}`, price: 1, multiplier: 1})),
});

function tick(sets: AddonSet[], taps: number[]): AddonChoice {
  return taps.reduce((choice, id) => {
    const set = sets.find(({setoptions}) => setoptions.some(option => option.id === id))!;
    return toggleAddon(
      set,
      choice,
      set.setoptions.find(option => option.id === id)!,
    );
  }, noAddons);
}

test.each([
  ['a single choice moves', addons(1, 0, 1), [11, 12], [12]],
  ['a single choice can be taken back', addons(1, 0, 1), [11, 11], []],
  ['no maximum means one', addons(1, 0, 0), [11, 12], [12]],
  ['a third of two is not taken', addons(1, 0, '2'), [11, 12, 13], [11, 12]],
  ['one given up makes room for another', addons(1, 0, 2), [13, 12, 13, 11], [11, 12]],
])('add-ons: %s', (_, set, taps, chosen) => {
  expect(addonFields([set], tick([set], taps)).addon_options).toEqual(chosen);
});

test('the cart is told group and option side by side, in the order of the list', () => {
  const sets = [addons(1, 1, 2), addons(2, 0, 1)];
  expect(addonFields(sets, tick(sets, [21, 12, 11]))).toEqual({
    addon_ids: [1, 1, 2],
    addon_options: [11, 12, 21],
  });
  expect(addonFields(sets, noAddons)).toEqual({addon_ids: [], addon_options: []});
  expect(addonFields([], noAddons)).toEqual({});
});

test('a group with a least number of choices is in need until it has them', () => {
  const sets = [addons(1, 0, 1), addons(2, '2', 3)];
  expect(groupsInNeed(sets, noAddons)).toEqual([sets[1]]);
  expect(groupsInNeed(sets, tick(sets, [21]))).toEqual([sets[1]]);
  expect(groupsInNeed(sets, tick(sets, [21, 23]))).toEqual([]);
});
