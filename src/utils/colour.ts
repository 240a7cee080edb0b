const ALPHA: Record<string, string> = {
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

/** Six hexadecimal digits and a percentage as a colour; no colour for a percentage outside the table. */
export function getColorCodeWithOpactiyNumber(digits: string, percent: number | string): string | undefined {
  const alpha = ALPHA[String(percent)];
  return alpha && `#${digits}${alpha}`;
}
