/*
 * Checks form validation through the single message it returns: undefined for valid forms, the
 * exact English text for invalid ones. The current language is state shared through Strings, so it
 * affects each expected message.
 */
import {Strings} from '@/languages/strings';
import {validateForm, type FormFields} from './validate';

// The last test switches the language. Resetting it keeps the English expectations independent of
// test order.
afterEach(() => Strings.setLanguage('en'));

/**
 * '王伟' counts as 4 characters against a minimum of 3, and the message as 8 against 6. The phone
 * numbers cover the two-digit form with a leading 0 and the limits of the other form, 5 and 15
 * digits.
 */
const validForms: FormFields[] = [
  {},
  {name: 'Ann', email: 'ann@example.com', phoneNumber: '791234567', password: 'secret'},
  {name: '王伟', message: '我要退款'},
  {email: 'emptyValid', phoneNumber: 'emptyValid'},
  {phoneNumber: '05'},
  {phoneNumber: '10000'},
  {phoneNumber: '123456789012345'},
  {newPassword: 'secret', confirmPassword: 'secret'},
];

test.each(validForms)('%j is valid', form => {
  expect(validateForm(form)).toBeUndefined();
});

/**
 * '王' counts as 2, below 3. Passwords aren't counted double, so four Chinese characters remain
 * below 6. Email is matched untrimmed, hence the error for a leading space. A key holding
 * undefined still counts as present, and a lone confirmPassword is compared with a missing
 * newPassword.
 */
const invalidForms: [FormFields, string][] = [
  [{name: '   '}, 'Please enter your name'],
  [{name: ' An '}, 'Please enter valid name'],
  [{name: '王'}, 'Please enter valid name'],
  [{password: '我的密码'}, 'Password requires minimum 6 characters'],
  [{username: '', name: ''}, 'Please enter your name'],
  [{street: 'Quai 1', city: ''}, 'Please enter your City'],
  [{email: undefined}, 'Please enter your e-mail'],
  [{email: ' ann@example.com'}, 'Please enter valid email'],
  [{email: 'ann@example'}, 'Please enter valid email'],
  [{phoneNumber: ''}, 'Please enter your phone number'],
  ...['0', '1234', '1234567890123456', '+41791234567', '0791234567', '79 1234567'].map(
    (phoneNumber): [FormFields, string] => [{phoneNumber}, 'Please enter valid mobile number'],
  ),
  [{email: 'emptyValid', name: 'Ann', password: ''}, 'Please enter your password'],
  [{password: '      '}, 'Please enter your password'],
  [{password: '12345'}, 'Password requires minimum 6 characters'],
  [{newPassword: '12345'}, 'New Password requires minimum 6 characters'],
  [{newPassword: 'secret', confirmPassword: 'Secret'}, 'New Password and Confirm Password did not matched'],
  [{confirmPassword: 'secret'}, 'New Password and Confirm Password did not matched'],
  [{message: 'Hello'}, 'Please enter valid Message'],
  [{vendorName: ''}, 'Please enter vendor name'],
  [{driverType: ''}, 'Please select valid driver type'],
  // The validators' order decides which error is reported, not the order of the keys.
  [{promocode: '', name: ''}, 'Please enter your name'],
];

test.each(invalidForms)('%j: %s', (form, message) => {
  expect(validateForm(form)).toBe(message);
});

test('messages use the language that is current at validation time', () => {
  Strings.setLanguage('ar');
  // This label is a fixed English string, so just the words before it follow the language.
  expect(validateForm({driverType: ''})).toBe(`${Strings.PLEASE_SELECT} valid driver type`);
  // Finding no Latin letters shows that the label is translated too, not just the words before it.
  expect(validateForm({name: ''})).not.toMatch(/[a-z]/i);
});
