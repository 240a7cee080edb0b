import {contrast} from './contrast';
import {createTheme, darkModeActive} from './theme';

test.each([
  {follows: true, choseDark: true, phoneIsDark: false, dark: false},
  {follows: true, choseDark: false, phoneIsDark: true, dark: true},
  {follows: false, choseDark: true, phoneIsDark: false, dark: true},
  {follows: false, choseDark: false, phoneIsDark: true, dark: false},
])('follows the phone: $follows, chose dark: $choseDark, phone dark: $phoneIsDark', row => {
  expect(darkModeActive(row.follows, row.choseDark, row.phoneIsDark)).toBe(row.dark);
});

const dresses = ['#FFFFFF', '#FFD23F', '#41A2E6', '#E4572E', '#1B4D3E', '#000000'];

test.each(dresses.flatMap(primary => [false, true].map(dark => ({primary, dark}))))(
  'a tenant in $primary can be read (dark: $dark)',
  ({primary, dark}) => {
    const t = createTheme(dark, {primary_color: primary, secondary_color: '#FFFFFF'}, {});
    expect(contrast(t.primary, t.onPrimary)).toBeGreaterThanOrEqual(3);
    for (const ground of [t.background, t.surface, t.sunken]) {
      for (const colour of [t.text, t.textSoft, t.textFaint, t.danger, t.success]) {
        expect(contrast(ground, colour)).toBeGreaterThanOrEqual(4.5);
      }
    }
    for (const ground of [t.background, t.surface, t.tint]) {
      expect(contrast(ground, t.accent)).toBeGreaterThanOrEqual(4.5);
    }
  },
);

test('the tenant keeps the colours that can be read', () => {
  const t = createTheme(false, {primary_color: '#1B4D3E', secondary_color: '#F6C445'}, {});
  expect([t.accent, t.onPrimary]).toEqual(['#1B4D3E', '#F6C445']);
});
