/** The first is the base currency, in which prices are stored. Responses send `rate` as `multiplier`. */
export const currencies = [
  {id: 1, name: 'Euro', symbol: '€', iso_code: 'EUR', rate: 1},
  {id: 2, name: 'US Dollar', symbol: '$', iso_code: 'USD', rate: 1.1},
] as const;

export function exchangeRate(headers: Headers): number {
  return currencies.find(c => String(c.id) === headers.get('currency'))?.rate ?? 1;
}

/** Converts a price to whole cents of the selected currency, so that a bill adds up exactly. */
export const cents = (price: string | number, rate = 1) => Math.round(Number(price) * 100 * rate);

/** Formats cents the way the back end sends amounts: "12.90". */
export const amount = (value: number) => (value / 100).toFixed(2);
