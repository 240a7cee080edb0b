export type BackButton = {
  /** `handle` answers whether it took the press. The one that came last is asked first. */
  listen(handle: () => boolean): () => void;
};
