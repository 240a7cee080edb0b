import type {AddToCartRequest} from '@/domain/cart/requests';
import {Strings} from '@/languages/strings';
import type {AddonOption, AddonSet} from './product';
import {variantPrice} from './productView';

/** Selected option ids by add-on set id. */
export type AddonChoice = Readonly<Record<number, readonly number[]>>;

export const noAddons: AddonChoice = {};

const selectedIds = (set: AddonSet, choice: AddonChoice) => choice[set.addon_id] ?? [];

const selectedOptions = (set: AddonSet, choice: AddonChoice) =>
  (set.setoptions ?? []).filter(option => selectedIds(set, choice).includes(option.id));

/** Toggles an option. A single-choice set replaces its selection; other sets ignore options beyond their maximum. */
export function toggleAddon(set: AddonSet, choice: AddonChoice, {id}: AddonOption): AddonChoice {
  const selected = selectedIds(set, choice);
  const max = Number(set.max_select);
  if (selected.includes(id)) return {...choice, [set.addon_id]: selected.filter(other => other !== id)};
  if (!(max > 1)) return {...choice, [set.addon_id]: [id]};
  return selected.length >= max ? choice : {...choice, [set.addon_id]: [...selected, id]};
}

/** Returns the sets with fewer options selected than their minimum. */
export const incompleteAddonSets = (sets: readonly AddonSet[], choice: AddonChoice): AddonSet[] =>
  sets.filter(set => selectedIds(set, choice).length < Number(set.min_select));

export const addonTitle = ({title}: AddonOption) =>
  title ? title.charAt(0).toUpperCase() + title.slice(1) : '';

export const minSelectionText = ({min_select}: AddonSet) =>
  `${Strings.MIN} ${min_select} ${Strings.REQUIRED}`;

/**
 * Returns the add-on fields of an add-to-cart request: omitted for a product without add-ons, empty arrays if none is
 * selected.
 */
export function addonFields(
  sets: readonly AddonSet[],
  choice: AddonChoice,
): Pick<AddToCartRequest, 'addon_ids' | 'addon_options'> {
  if (!sets.length) return {};
  const pairs = sets.flatMap(set =>
    selectedOptions(set, choice).map(option => [set.addon_id, option.id] as const),
  );
  return {addon_ids: pairs.map(([setId]) => setId), addon_options: pairs.map(([, option]) => option)};
}

/** Returns the price of all selected options in the selected currency. */
export const addonsPrice = (sets: readonly AddonSet[], choice: AddonChoice): number =>
  sets
    .flatMap(set => selectedOptions(set, choice))
    .reduce((sum, option) => sum + (variantPrice(option) ?? 0), 0);
