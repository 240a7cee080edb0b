let count = 0;
let pending: Promise<unknown> = Promise.resolve();

/** Call this with every request that changes the cart or the wishlist: the rows of product lists may show both. */
export function recordProductWrite(request?: Promise<unknown>) {
  count++;
  pending = Promise.allSettled([pending, request]).then(() => undefined); // keeps no response in memory
}

export const countProductWrites = () => count;

/** Resolves once the writes so far have ended. */
export const settledProductWrites = () => pending;
