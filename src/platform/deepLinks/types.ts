export type DeepLinks = {
  /**
   * Calls the listener with the link that launched the app, unless `skipsLaunchLink` is set, then with each link opened
   * while it runs.
   */
  subscribe(listener: (url: string) => void, skipsLaunchLink?: boolean): () => void;
};
