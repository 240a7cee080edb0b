import type {VariantOption, VariantSet} from './product';

/** Selected option id by variant set id. Sets without a selection are omitted. */
export type VariantChoice = Readonly<Record<number, number>>;

export const noVariant: VariantChoice = {};

/** Selects the option in place of its set's current one, or deselects it if it is already selected. */
export function toggleVariant(choice: VariantChoice, {id, variant_id: set}: VariantOption): VariantChoice {
  const {[set]: selectedId, ...others} = choice;
  return selectedId === id ? others : {...others, [set]: id};
}

/** Request fields of a variant lookup: parallel arrays of set ids and selected option ids. */
export type VariantLookupRequest = {variants: number[]; options: number[]};

export function lookupRequest(sets: readonly VariantSet[], choice: VariantChoice): VariantLookupRequest {
  const selected = sets.flatMap(({variant_type_id: set}) =>
    choice[set] === undefined ? [] : [[set, choice[set]] as const],
  );
  return {variants: selected.map(([set]) => set), options: selected.map(([, option]) => option)};
}
