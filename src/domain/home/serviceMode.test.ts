import {offeredModes, settleMode} from './serviceMode';

// The tenant's switches for delivery, dine-in and takeaway; then what becomes of each mode.
test.each([
  ['111', 'delivery', 'dine_in', 'takeaway'],
  ['110', 'delivery', 'dine_in', 'dine_in'],
  ['101', 'delivery', 'delivery', 'takeaway'],
  ['011', 'dine_in', 'dine_in', 'takeaway'],
  ['100', 'delivery', 'delivery', 'delivery'],
  ['001', 'takeaway', 'takeaway', 'takeaway'],
  ['000', 'delivery', 'dine_in', 'takeaway'],
  // A switch that is missing counts as off: the home page must not wait for it.
  ['1--', 'delivery', 'delivery', 'delivery'],
])('with the switches %s', (switches, ...settled) => {
  const [delivery_check, dinein_check, takeaway_check] = [...switches].map(s =>
    s === '-' ? undefined : Number(s),
  );
  const offered = offeredModes({delivery_check, dinein_check, takeaway_check});
  expect((['delivery', 'dine_in', 'takeaway'] as const).map(mode => settleMode(offered, mode))).toEqual(
    settled,
  );
});
