import type {Numeric} from './flag';
import type {CurrencyInfo} from './tenant/settings';

/** Formats an amount with two decimals and commas as thousands separators. */
export function currencyNumberFormatter(amount: Numeric | null | undefined): string {
  const [whole = '', decimals] = Number(amount ?? NaN)
    .toFixed(2)
    .split('.');
  return decimals === undefined ? whole : `${whole.replace(/\B(?=(\d{3})+(?!\d))/g, ',')}.${decimals}`;
}

export const currencySign = (currency: CurrencyInfo | undefined) =>
  currency?.symbol || currency?.iso_code || '';

/** False for a missing or invalid amount. */
export const hasAmount = (amount: Numeric | null | undefined): amount is Numeric =>
  amount !== null && amount !== undefined && amount !== '' && Number.isFinite(Number(amount));

/** Formats an amount with the currency symbol. Returns an empty string for a missing or invalid amount. */
export function money(currency: CurrencyInfo | undefined, amount: Numeric | null | undefined): string {
  return hasAmount(amount) ? `${currencySign(currency)}${currencyNumberFormatter(amount)}` : '';
}

/** Like `money`, for use within a sentence: a mark keeps the symbol before the amount in right-to-left text. */
export function moneyInText(
  currency: CurrencyInfo | undefined,
  amount: Numeric | null | undefined,
  format = money,
): string {
  const text = format(currency, amount);
  return text && `\u200E${text}`;
}

/** Like `money`, without thousands separators. */
export const ungroupedMoney: typeof money = (currency, amount) => money(currency, amount).replaceAll(',', '');

/** Converts to whole cents, so that sums have no floating-point errors. */
export const cents = (amount: Numeric | null | undefined) => Math.round((Number(amount) || 0) * 100);
export const fromCents = (amount: number) => amount / 100;
