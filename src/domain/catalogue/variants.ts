import type {VariantOption, VariantSet} from './product';

/** The option marked in each variant set, by the set's id. A set without a mark is left out. */
export type VariantChoice = Readonly<Record<number, number>>;

export const noVariant: VariantChoice = {};

/** A tap marks an option in place of the set's other one; a tap on the marked one takes the mark away. */
export function toggleVariant(choice: VariantChoice, {id, variant_id: set}: VariantOption): VariantChoice {
  const {[set]: marked, ...others} = choice;
  return marked === id ? others : {...others, [set]: id};
}

/** Asks which variant has all of these options. Parallel lists: a set's id and the option marked in it. */
export type VariantLookupRequest = {variants: number[]; options: number[]};

export function lookupRequest(sets: readonly VariantSet[], choice: VariantChoice): VariantLookupRequest {
  const marked = sets.flatMap(({variant_type_id: set}) =>
    choice[set] === undefined ? [] : [[set, choice[set]] as const],
  );
  return {variants: marked.map(([set]) => set), options: marked.map(([, option]) => option)};
}
