export type Connectivity = {
  /** Reports at once and on each change. `undefined` while the phone does not know: that is not "offline". */
  subscribe(report: (connected: boolean | undefined) => void): () => void;
};
