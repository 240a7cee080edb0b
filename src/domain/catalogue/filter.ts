import {Strings} from '@/languages/strings';
import type {Brand, VariantSet} from './product';

/** What the four filter paths are asked. A variant's type stands once for each of its chosen options. */
export type FilterBody = {
  variants: number[];
  options: number[];
  brands: number[];
  order_type: string;
  /** "min;max" */
  range: string;
};

export type FilterOption = {
  id: number;
  label: string;
  /** Sort orders only: what the back end calls it. */
  labelValue?: string;
};

/** What a list can be narrowed or sorted by. The id is a variant type's, or one of the two below. */
export type FilterGroup = {id: number; label: string; value: readonly FilterOption[]};

export const BRAND_GROUP = -1;
export const SORT_GROUP = -2;

/** The back end reads the upper end as "no limit". */
export const PRICE_RANGE = {from: 0, to: 50_000} as const;

/** What a person chose for one list: it begins with nothing each time the list is opened. */
export type ProductFilterSelection = {
  minimumPrice: number;
  maximumPrice: number;
  /** Ids of the chosen options, by the id of their group. */
  chosen: Readonly<Record<number, readonly number[]>>;
};

export const noFilter: ProductFilterSelection = {
  minimumPrice: PRICE_RANGE.from,
  maximumPrice: PRICE_RANGE.to,
  chosen: {},
};

export const chosenIn = ({chosen}: ProductFilterSelection, group: number): readonly number[] =>
  chosen[group] ?? [];

export const isSorted = (selection: ProductFilterSelection) => chosenIn(selection, SORT_GROUP).length > 0;

/** Whether anything but the order has been chosen. */
export const isNarrowed = ({minimumPrice, maximumPrice, chosen}: ProductFilterSelection): boolean =>
  minimumPrice !== PRICE_RANGE.from ||
  maximumPrice !== PRICE_RANGE.to ||
  Object.entries(chosen).some(([group, options]) => Number(group) !== SORT_GROUP && options.length > 0);

/** There is one order at a time; of everything else there may be several. */
export function toggleFilter(
  selection: ProductFilterSelection,
  group: number,
  {id}: FilterOption,
): ProductFilterSelection {
  const now = chosenIn(selection, group);
  const rest = group === SORT_GROUP ? [] : now;
  const next = now.includes(id) ? now.filter(other => other !== id) : [...rest, id];
  return {...selection, chosen: {...selection.chosen, [group]: next}};
}

/** Takes back the prices and all choices in these groups. */
export const clearFilter = (
  {chosen}: ProductFilterSelection,
  groups: readonly FilterGroup[],
): ProductFilterSelection => ({
  ...noFilter,
  chosen: {...chosen, ...Object.fromEntries(groups.map(({id}) => [id, []]))},
});

export function filterBody(groups: readonly FilterGroup[], selection: ProductFilterSelection): FilterBody {
  const chosen = groups.flatMap(({id: group, value}) =>
    value.filter(({id}) => chosenIn(selection, group).includes(id)).map(option => ({group, ...option})),
  );
  const ofVariants = chosen.filter(({group}) => group !== SORT_GROUP && group !== BRAND_GROUP);
  return {
    variants: ofVariants.map(({group}) => group),
    options: ofVariants.map(({id}) => id),
    brands: chosen.filter(({group}) => group === BRAND_GROUP).map(({id}) => id),
    order_type: chosen.find(({group}) => group === SORT_GROUP)?.labelValue ?? '',
    range: `${selection.minimumPrice};${selection.maximumPrice}`,
  };
}

// The groups are made anew from their records wherever they are drawn, so that they speak the current language.

export const variantGroups = (sets: readonly VariantSet[] = []): FilterGroup[] =>
  sets.map(({variant_type_id, title, options}) => ({
    id: variant_type_id,
    label: title,
    value: options.map(option => ({id: option.id, label: option.title})),
  }));

/** None for a tenant without brands. */
export function brandGroups(brands: readonly Brand[] = []): FilterGroup[] {
  const value = brands.flatMap(({translation}): FilterOption[] => {
    const {brand_id: id, title} = translation?.[0] ?? {};
    return id && title ? [{id, label: title}] : [];
  });
  return value.length ? [{id: BRAND_GROUP, label: Strings.BRANDS, value}] : [];
}

/** Category and vendor lists know the last order by a name that is misspelt. */
export type MostPurchased = 'most_purchased' | 'most_purcahsed';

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
