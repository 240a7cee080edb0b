import {missingVerification} from './verification';

const verified = ['', 'email', 'phone', 'email phone'];

/** What is missing, by what the tenant requires; across, by what is verified, in the order above. */
const missing = {
  '': ['', '', '', ''],
  email: ['email', '', 'email', ''],
  phone: ['phone', 'phone', '', ''],
  'email phone': ['email phone', 'phone', 'email', ''],
};

const cases = Object.entries(missing).flatMap(([required, row]) =>
  row.map((expected, i) => ({required, verified: verified[i]!, expected})),
);

test.each(cases)('required "$required", verified "$verified": "$expected" is missing', one => {
  // The back end is not of one mind about switches.
  const user = {
    client_preference: {
      verify_email: one.required.includes('email') ? '1' : '0',
      verify_phone: one.required.includes('phone'),
    },
    verify_details: {
      is_email_verified: Number(one.verified.includes('email')),
      is_phone_verified: one.verified.includes('phone') ? 1 : null,
    },
  };
  expect(missingVerification(user).join(' ')).toBe(one.expected);
});

test('a user of whom nothing is said needs nothing', () =>
  expect(missingVerification({auth_token: 't'})).toEqual([]));
