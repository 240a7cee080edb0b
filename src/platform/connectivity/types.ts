export type Connectivity = {
  /** Calls the listener immediately and on every change. `undefined` means unknown, not offline. */
  subscribe(listener: (connected: boolean | undefined) => void): () => void;
};
