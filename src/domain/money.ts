import type {Numeric} from './flag';
import type {CurrencyInfo} from './tenant/settings';

/** Two decimals and a comma between thousands. */
export function currencyNumberFormatter(amount: Numeric | null | undefined): string {
  const [whole = '', cents] = Number(amount ?? NaN)
    .toFixed(2)
    .split('.');
  return cents === undefined ? whole : `${whole.replace(/\B(?=(\d{3})+(?!\d))/g, ',')}.${cents}`;
}

export const currencySign = (currency: CurrencyInfo | undefined) =>
  currency?.symbol || currency?.iso_code || '';

/** An amount with the currency's sign. Nothing is shown where there is no amount. */
export function money(currency: CurrencyInfo | undefined, amount: Numeric | null | undefined): string {
  if (amount === null || amount === undefined || amount === '' || !Number.isFinite(Number(amount))) return '';
  return `${currencySign(currency)}${currencyNumberFormatter(amount)}`;
}

/** Sums are made in whole cents, so that they come out as a person would write them. */
export const cents = (amount: Numeric | null | undefined) => Math.round((Number(amount) || 0) * 100);
export const fromCents = (amount: number) => amount / 100;
