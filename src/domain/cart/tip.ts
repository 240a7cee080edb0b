import {cents, fromCents} from '@/domain/money';
import type {Numeric} from '@/domain/flag';

export type TipOffer = {label: string; value: Numeric};

/** One of the offered tips, or an own amount as it was typed. */
export type Tip = {offer: TipOffer | 'custom'; amount: Numeric} | null;

/** What counts: a finite amount above zero, in whole cents. Some keyboards type a comma for the point. */
export function tipNumber(tip: Tip): number {
  const amount = Number(String(tip?.amount ?? '').replace(',', '.'));
  return Number.isFinite(amount) && amount > 0 ? fromCents(cents(amount)) : 0;
}

export const isChosen = (tip: Tip, offer: TipOffer | 'custom'): boolean =>
  tip !== null &&
  (offer === 'custom' || tip.offer === 'custom' ? tip.offer === offer : tip.offer.value === offer.value);

/** A tap on the chosen offer takes it back; a tap on "custom" always starts with an empty field. */
export function nextTip(tip: Tip, tapped: TipOffer | 'custom'): Tip {
  if (tapped === 'custom') return {offer: 'custom', amount: ''};
  return isChosen(tip, tapped) ? null : {offer: tapped, amount: tapped.value};
}

/** Offers follow the bill: a chosen share stays the same share of a new sum. */
export function keepTip(tip: Tip, offers: readonly TipOffer[] = []): Tip {
  if (!tip || tip.offer === 'custom') return tip;
  const {label} = tip.offer;
  const offer = offers.find(each => isChosen(tip, each)) ?? offers.find(each => each.label === label);
  return offer ? {offer, amount: offer.value} : null;
}

/** An amount that was fixed earlier, shown among the offers of now. */
export function tipOf(amount: number, offers: readonly TipOffer[] = []): Tip {
  if (!amount) return null;
  const offer = offers.find(each => Number(each.value) === amount);
  return offer ? {offer, amount: offer.value} : {offer: 'custom', amount: String(amount)};
}
