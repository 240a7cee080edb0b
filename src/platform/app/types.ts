export type App = {
  /** Starts the app afresh: the only way to another writing direction. */
  restart(): void;
  exit(): void;
  isRTL(): boolean;
  /** Holds from the next start. */
  forceRTL(on: boolean): void;
};
