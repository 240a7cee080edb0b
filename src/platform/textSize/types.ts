export type TextSize = {
  /** How much larger than usual this person reads, as far as the platform does not see to it itself. */
  factor(): number;
};
