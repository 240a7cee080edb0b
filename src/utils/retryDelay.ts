const SHORTEST_MS = 3000;
const LONGEST_MS = 5 * 60_000;

/** How long to wait before repeating a request that has failed `failures` times in a row. */
export const retryDelay = (failures: number) => Math.min(SHORTEST_MS * 2 ** (failures - 1), LONGEST_MS);
