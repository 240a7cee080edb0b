/*
 * Checks how dark mode is chosen and whether the colours that `createTheme` derives from a
 * tenant's settings stay readable. The themes are built directly, without the store or the hook,
 * and judged by contrast ratios rather than fixed colours, except where a tenant's colours must
 * survive untouched.
 */
import {contrast} from './contrast';
import {createTheme, darkModeActive} from './theme';

// The user's choice and the system's appearance differ in every row, so the result reveals which
// of them was used.
test.each([
  {followsSystem: true, userChoseDark: true, systemIsDark: false, dark: false},
  {followsSystem: true, userChoseDark: false, systemIsDark: true, dark: true},
  {followsSystem: false, userChoseDark: true, systemIsDark: false, dark: true},
  {followsSystem: false, userChoseDark: false, systemIsDark: true, dark: false},
])('follows system: $followsSystem, user chose dark: $userChoseDark, system dark: $systemIsDark', row => {
  expect(darkModeActive(row.followsSystem, row.userChoseDark, row.systemIsDark)).toBe(row.dark);
});

const primaryColours = ['#FFFFFF', '#FFD23F', '#41A2E6', '#E4572E', '#1B4D3E', '#000000'];

test.each(primaryColours.flatMap(primary => [false, true].map(dark => ({primary, dark}))))(
  'text has enough contrast with primary colour $primary (dark: $dark)',
  ({primary, dark}) => {
    // With the white primary colour, this secondary has a contrast of 1, so it can't label an
    // unadjusted fill.
    const t = createTheme(dark, {primary_color: primary, secondary_color: '#FFFFFF'}, {});
    expect(contrast(t.primary, t.onPrimary)).toBeGreaterThanOrEqual(4.5);
    for (const background of [t.background, t.surface, t.surfaceVariant]) {
      for (const colour of [t.text, t.textSecondary, t.textMuted, t.danger, t.success, t.warning]) {
        expect(contrast(background, colour)).toBeGreaterThanOrEqual(4.5);
      }
    }
    // The accent is checked on `tint` too, but not on `surfaceVariant`, for which `createTheme`
    // doesn't adjust it.
    for (const background of [t.background, t.surface, t.tint]) {
      expect(contrast(background, t.accent)).toBeGreaterThanOrEqual(4.5);
    }
  },
);

test('leaves tenant colours unchanged when they have enough contrast', () => {
  const t = createTheme(false, {primary_color: '#1B4D3E', secondary_color: '#F6C445'}, {});
  expect([t.accent, t.onPrimary]).toEqual(['#1B4D3E', '#F6C445']);
});

test.each(['#FFFFFF', '#FFF', '#fdfdf0', '#000', '', null, 'blue-ish'])(
  'buttons keep their shape with primary colour %p',
  primary_color => {
    for (const dark of [false, true]) {
      const t = createTheme(dark, {primary_color, secondary_color: null}, {});
      // Joined by commas, the three colours must each have six digits, so `#FFF` has to come out
      // expanded.
      expect([t.primary, t.accent, t.onPrimary].join()).toMatch(/^(#[0-9a-f]{6},?){3}$/i);
      // A button only has to stand out as a shape here, hence a far lower limit than for text.
      expect(contrast(t.background, t.primary)).toBeGreaterThanOrEqual(1.2);
      expect(contrast(t.tint, t.accent)).toBeGreaterThanOrEqual(4.5);
    }
  },
);
