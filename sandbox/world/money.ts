/** Prices are written in the first currency. Another one shows them by its rate, which replies carry as `multiplier`. */
export const currencies = [
  {id: 1, name: 'Euro', symbol: '€', iso_code: 'EUR', rate: 1},
  {id: 2, name: 'US Dollar', symbol: '$', iso_code: 'USD', rate: 1.1},
] as const;

export function rateOf(headers: Headers): number {
  return currencies.find(c => String(c.id) === headers.get('currency'))?.rate ?? 1;
}

/** Sums are kept in whole cents of the currency that the customer sees, so that a bill adds up to the cent. */
export const cents = (price: string | number, rate = 1) => Math.round(Number(price) * 100 * rate);

/** An amount as the back end sends it: "12.90". */
export const amount = (value: number) => (value / 100).toFixed(2);
