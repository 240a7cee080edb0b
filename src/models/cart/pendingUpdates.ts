type Flush = () => Promise<unknown>;

/**
 * The cart updates that the server doesn't have yet. Each function sends its updates, which lists with an inline cart
 * delay, and resolves once the server has them.
 */
export const pendingUpdates = new Set<Flush>();

/** Sends the delayed updates before `read`, so that its response includes what the user has just tapped. */
export const afterPendingUpdates = <Result>(read: () => Promise<Result>): Promise<Result> =>
  pendingUpdates.size ? Promise.all([...pendingUpdates].map(flush => flush())).then(read) : read();

/** Makes reads wait until `update` has settled, and then for `followUp`. Returns `update`. */
export function trackUpdate<Result>(update: Promise<Result>, followUp?: Flush): Promise<Result> {
  const settled = update.catch(() => undefined);
  const flush = () => settled.then(followUp);
  pendingUpdates.add(flush);
  void settled.then(() => pendingUpdates.delete(flush));
  return update;
}
