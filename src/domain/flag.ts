/** The back end sends switches as 0 and 1, as texts or as booleans. */
export type Flag = boolean | number | string | null | undefined;

export const isSet = (flag: Flag): boolean => flag !== '0' && Boolean(flag);

/** Amounts and counts come as numbers or as texts. */
export type Numeric = number | string;
