/** A tenant and the answers that differ by it. */
export type Tenant = {
  /** 1 to 7: what the browser's address names (`?tenant=3`). */
  number: number;
  /** The short code: six hexadecimal digits in lower case. */
  code: string;
  name: string;
};

export const tenantCode = (number: number) => `a0000${number}`;

export const tenants = (): Tenant[] => [1, 2, 3, 4, 5, 6, 7].map(number => ({number, code: tenantCode(number), name: `Tenant ${number}`}));
