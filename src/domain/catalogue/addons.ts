import type {AddToCartRequest} from '@/domain/cart/requests';
import {Strings} from '@/languages/strings';
import type {AddonOption, AddonSet} from './product';

/** The options ticked in each add-on group, by the group's id. */
export type AddonChoice = Readonly<Record<number, readonly number[]>>;

export const noAddons: AddonChoice = {};

const tickedIn = (set: AddonSet, choice: AddonChoice) => choice[set.addon_id] ?? [];

/** Where only one may be chosen, a tap moves the tick; elsewhere a tap too many changes nothing. */
export function toggleAddon(set: AddonSet, choice: AddonChoice, {id}: AddonOption): AddonChoice {
  const ticked = tickedIn(set, choice);
  const most = Number(set.max_select);
  if (ticked.includes(id)) return {...choice, [set.addon_id]: ticked.filter(other => other !== id)};
  if (!(most > 1)) return {...choice, [set.addon_id]: [id]};
  return ticked.length >= most ? choice : {...choice, [set.addon_id]: [...ticked, id]};
}

/** The groups in which more must be chosen. */
export const groupsInNeed = (sets: readonly AddonSet[], choice: AddonChoice): AddonSet[] =>
  sets.filter(set => tickedIn(set, choice).length < Number(set.min_select));

export const needText = ({min_select}: AddonSet) => `${Strings.MIN} ${min_select} ${Strings.REQUIRED}`;

/** What the cart is told. A product without add-ons says nothing of them, one with none chosen sends empty lists. */
export function addonFields(
  sets: readonly AddonSet[],
  choice: AddonChoice,
): Pick<AddToCartRequest, 'addon_ids' | 'addon_options'> {
  if (!sets.length) return {};
  const chosen = sets.flatMap(set =>
    set.setoptions
      .filter(option => tickedIn(set, choice).includes(option.id))
      .map(option => [set.addon_id, option.id] as const),
  );
  return {addon_ids: chosen.map(([group]) => group), addon_options: chosen.map(([, option]) => option)};
}
