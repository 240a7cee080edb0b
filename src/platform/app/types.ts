export type App = {
  /**
   * Reloads the app, which is the only way to change the writing direction. Resolves only if the app is still running
   * after a while: then the restart has failed, and the caller should go on without it.
   */
  restart(): Promise<void>;
  exit(): void;
  isRTL(): boolean;
  /** Takes effect after the next restart. */
  forceRTL(enabled: boolean): void;
};

/** Longer than a restart takes on a slow phone. */
export const RESTART_TIMEOUT_MS = 5000;
