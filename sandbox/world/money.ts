/** Prices are written in the first currency. Another one shows them by its rate, which replies carry as `multiplier`. */
export const currencies = [
  {id: 1, name: 'Euro', symbol: '€', iso_code: 'EUR', rate: 1},
  {id: 2, name: 'US Dollar', symbol: '$', iso_code: 'USD', rate: 1.1},
] as const;

export function rateOf(headers: Headers): number {
  return currencies.find(c => String(c.id) === headers.get('currency'))?.rate ?? 1;
}
