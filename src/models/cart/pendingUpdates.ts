type Flush = () => Promise<unknown>;

/**
 * The cart updates that the server doesn't have yet. Each function sends its updates, which lists with an inline cart
 * delay, and resolves once the server has answered.
 */
export const pendingUpdates = new Set<Flush>();

/** Sends the delayed updates before `read`, so that its response includes what the user has just tapped. */
export async function afterPendingUpdates<Result>(read: () => Promise<Result>): Promise<Result> {
  // An update can lead to another: a tap may first look up which line it changes.
  while (pendingUpdates.size) await Promise.all([...pendingUpdates].map(flush => flush()));
  return read();
}

/** Makes reads wait until `update` has settled. Returns `update`. */
export function trackUpdate<Result>(update: Promise<Result>): Promise<Result> {
  const settled = Promise.allSettled([update]);
  const flush = () => settled;
  pendingUpdates.add(flush);
  void settled.then(() => pendingUpdates.delete(flush));
  return update;
}
