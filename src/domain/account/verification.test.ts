import {missingVerification} from './verification';

const verified = ['', 'email', 'phone', 'email phone'];

/** The missing channels. Rows: what the tenant requires. Columns: what is verified, in the order above. */
const missing = {
  '': ['', '', '', ''],
  email: ['email', '', 'email', ''],
  phone: ['phone', 'phone', '', ''],
  'email phone': ['email phone', 'phone', 'email', ''],
};

const cases = Object.entries(missing).flatMap(([required, row]) =>
  row.map((expected, i) => ({required, verified: verified[i]!, expected})),
);

test.each(cases)('required "$required", verified "$verified": "$expected" is missing', testCase => {
  // The back end sends flags as strings, booleans, numbers or null.
  const user = {
    client_preference: {
      verify_email: testCase.required.includes('email') ? '1' : '0',
      verify_phone: testCase.required.includes('phone'),
    },
    verify_details: {
      is_email_verified: Number(testCase.verified.includes('email')),
      is_phone_verified: testCase.verified.includes('phone') ? 1 : null,
    },
  };
  expect(missingVerification(user).join(' ')).toBe(testCase.expected);
});

test('nothing is missing for a user without verification fields', () =>
  expect(missingVerification({auth_token: 't'})).toEqual([]));
