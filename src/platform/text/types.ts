export type TextPlatform = {
  /** How much larger than usual this person reads, as far as the platform does not see to it itself. */
  factor(): number;
  /** Aligns a text with the start of the line, whatever language it is in: an English name on an Arabic page. */
  start: 'left' | 'right';
};
