const ALPHA_BY_PERCENT: Record<string, string> = {
  10: '1A',
  15: '26',
  20: '33',
  25: '40',
  30: '4D',
  35: '59',
  40: '66',
  50: '80',
  60: '99',
  70: 'B3',
};

/**
 * Returns `#RRGGBBAA` for six hex digits and an opacity in percent, or undefined if the opacity is not in the
 * table.
 */
export function getColorCodeWithOpactiyNumber(hex: string, percent: number | string): string | undefined {
  const alpha = ALPHA_BY_PERCENT[String(percent)];
  return alpha && `#${hex}${alpha}`;
}
