let count = 0;

/** Call this with every request that changes the cart or the wishlist: the rows of product lists may show both. */
export const recordProductWrite = () => void count++;

export const countProductWrites = () => count;
