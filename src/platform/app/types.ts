export type App = {
  /** Reloads the app, which is the only way to change the writing direction. */
  restart(): void;
  exit(): void;
  isRTL(): boolean;
  /** Takes effect after the next restart. */
  forceRTL(enabled: boolean): void;
};
