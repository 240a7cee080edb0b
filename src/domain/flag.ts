/** The back end sends flags as 0 and 1, as strings or as booleans. */
export type Flag = boolean | number | string | null | undefined;

export const isSet = (flag: Flag): boolean => flag !== '0' && Boolean(flag);

/** The back end sends amounts and counts as numbers or strings. */
export type Numeric = number | string;
