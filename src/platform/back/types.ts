export type BackButton = {
  /** `handler` returns true if it handled the press. The most recently added handler is called first. */
  listen(handler: () => boolean): () => void;
  /**
   * Sets the handler for presses that no listener handles. Only the browser needs one: on native, React
   * Navigation subscribes to the hardware button itself.
   */
  setFallback(handler: () => boolean): void;
};
