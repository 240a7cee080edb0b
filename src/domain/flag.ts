/** The back end sends flags as 0 and 1, as strings or as booleans. */
export type Flag = boolean | number | string | null | undefined;

export const isSet = (flag: Flag): boolean => flag !== '0' && Boolean(flag);

/** True only for an explicit no. A flag that is null or absent is neither set nor false. */
export const isFalse = (flag: Flag): boolean => flag === false || flag === 0 || flag === '0';

/** The back end sends amounts and counts as numbers or strings. */
export type Numeric = number | string;
