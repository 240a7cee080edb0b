import {Strings} from '@/languages/strings';
import type {Brand, VariantSet} from './product';

/** The request body of the four filter endpoints. `variants` repeats a variant type for each selected option. */
export type FilterBody = {
  variants: number[];
  options: number[];
  brands: number[];
  order_type: string;
  /** The price range, formatted as "min;max". */
  range: string;
};

export type FilterOption = {
  id: number;
  label: string;
  /** Sort options only: the value sent as `order_type`. */
  labelValue?: string;
};

/** A group of filter or sort options. `id` is a variant type id, `BRAND_GROUP` or `SORT_GROUP`. */
export type FilterGroup = {id: number; label: string; value: readonly FilterOption[]};

const BRAND_GROUP = -1;
export const SORT_GROUP = -2;

/** The back end reads the upper end as "no limit". */
export const PRICE_RANGE = {from: 0, to: 50_000} as const;

/** The user's filter and sort selection for one list. It starts empty each time the list is opened. */
export type ProductFilterSelection = {
  minimumPrice: number;
  maximumPrice: number;
  /** Selected option ids by group id. */
  selected: Readonly<Record<number, readonly number[]>>;
};

export const noFilter: ProductFilterSelection = {
  minimumPrice: PRICE_RANGE.from,
  maximumPrice: PRICE_RANGE.to,
  selected: {},
};

export const selectedIn = ({selected}: ProductFilterSelection, group: number): readonly number[] =>
  selected[group] ?? [];

export const isSorted = (selection: ProductFilterSelection) => selectedIn(selection, SORT_GROUP).length > 0;

/** Returns true if anything other than a sort order is selected. */
export const isFiltered = ({minimumPrice, maximumPrice, selected}: ProductFilterSelection): boolean =>
  minimumPrice !== PRICE_RANGE.from ||
  maximumPrice !== PRICE_RANGE.to ||
  Object.entries(selected).some(([group, options]) => Number(group) !== SORT_GROUP && options.length > 0);

/** Toggles an option. The sort group is single-choice; all other groups are multiple-choice. */
export function toggleFilter(
  selection: ProductFilterSelection,
  group: number,
  {id}: FilterOption,
): ProductFilterSelection {
  const current = selectedIn(selection, group);
  const rest = group === SORT_GROUP ? [] : current;
  const next = current.includes(id) ? current.filter(other => other !== id) : [...rest, id];
  return {...selection, selected: {...selection.selected, [group]: next}};
}

/** Resets the price range and the selections in the given groups. */
export const clearFilter = (
  {selected}: ProductFilterSelection,
  groups: readonly FilterGroup[],
): ProductFilterSelection => ({
  ...noFilter,
  selected: {...selected, ...Object.fromEntries(groups.map(({id}) => [id, []]))},
});

export function filterBody(groups: readonly FilterGroup[], selection: ProductFilterSelection): FilterBody {
  const options = groups.flatMap(({id: group, value}) =>
    value.filter(({id}) => selectedIn(selection, group).includes(id)).map(option => ({group, ...option})),
  );
  const variantOptions = options.filter(({group}) => group !== SORT_GROUP && group !== BRAND_GROUP);
  return {
    variants: variantOptions.map(({group}) => group),
    options: variantOptions.map(({id}) => id),
    brands: options.filter(({group}) => group === BRAND_GROUP).map(({id}) => id),
    order_type: options.find(({group}) => group === SORT_GROUP)?.labelValue ?? '',
    range: `${selection.minimumPrice};${selection.maximumPrice}`,
  };
}

// The groups are rebuilt on every render so that their labels follow the current language.

export const variantGroups = (sets: readonly VariantSet[] | null | undefined): FilterGroup[] =>
  (sets ?? []).map(({variant_type_id, title, options}) => ({
    id: variant_type_id,
    label: title,
    value: (options ?? []).map(option => ({id: option.id, label: option.title})),
  }));

/** Returns the brand group, or an empty array if the tenant has no brands. */
export function brandGroups(brands: readonly Brand[] | null | undefined): FilterGroup[] {
  const value = (brands ?? []).flatMap(({translation}): FilterOption[] => {
    const {brand_id: id, title} = translation?.[0] ?? {};
    return id && title ? [{id, label: title}] : [];
  });
  return value.length ? [{id: BRAND_GROUP, label: Strings.BRANDS, value}] : [];
}

/** The category and vendor filter endpoints expect the misspelt value. */
type MostPurchased = 'most_purchased' | 'most_purcahsed';

export const sortGroup = (mostPurchased: MostPurchased): FilterGroup => ({
  id: SORT_GROUP,
  label: Strings.SORT_BY,
  value: [
    {id: 1, label: Strings.LOW_TO_HIGH, labelValue: 'low_to_high'},
    {id: 2, label: Strings.HIGH_TO_LOW, labelValue: 'high_to_low'},
    {id: 3, label: Strings.POPULARITY, labelValue: 'popularity'},
    {id: 4, label: Strings.MOST_PURCHASED, labelValue: mostPurchased},
  ],
});
