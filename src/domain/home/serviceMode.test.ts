import {offeredModes, resolveServiceMode} from './serviceMode';

// Columns: the tenant's flags for delivery, dine-in and takeaway, then what each of these modes resolves to.
test.each([
  ['111', 'delivery', 'dine_in', 'takeaway'],
  ['110', 'delivery', 'dine_in', 'dine_in'],
  ['101', 'delivery', 'delivery', 'takeaway'],
  ['011', 'dine_in', 'dine_in', 'takeaway'],
  ['100', 'delivery', 'delivery', 'delivery'],
  ['001', 'takeaway', 'takeaway', 'takeaway'],
  ['000', 'delivery', 'dine_in', 'takeaway'],
  // A missing flag counts as off, so the home page doesn't wait for it.
  ['1--', 'delivery', 'delivery', 'delivery'],
])('resolves each service mode with the flags %s', (flags, ...expected) => {
  const [delivery_check, dinein_check, takeaway_check] = [...flags].map(s =>
    s === '-' ? undefined : Number(s),
  );
  const offered = offeredModes({delivery_check, dinein_check, takeaway_check});
  expect(
    (['delivery', 'dine_in', 'takeaway'] as const).map(mode => resolveServiceMode(offered, mode)),
  ).toEqual(expected);
});
