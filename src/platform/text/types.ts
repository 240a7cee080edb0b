export type TextPlatform = {
  /** The user's font scale, or 1 if the platform applies it automatically. */
  fontScale: number;
  /**
   * The `textAlign` value for the start of the line in any script, e.g. an English name on an Arabic screen.
   */
  alignStart: 'left' | 'right';
};
