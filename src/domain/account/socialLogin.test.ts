/*
 * Checks that socialLoginRequest turns the differing account shapes of the providers into one kind
 * of request. A row lists only the fields that depend on the account, and the test adds the shared
 * ones.
 */
import type {SocialSignInResult} from '@/platform/signIn/types';
import {socialLoginRequest} from './socialLogin';

const device = {device_type: 'ios', device_token: 'phone', fcm_token: 'push'} as const;

const google = {id: '7', name: 'Mia Baumann', email: 'mia@example.com'};
/**
 * Has no `id`, so the token must serve as `auth_id`, and the null e-mail address must become
 * undefined.
 */
const apple = {identityToken: 'a.b.c', fullName: {givenName: 'Mia'}, email: null};

test.each<[string, SocialSignInResult, object]>([
  ['Google or Facebook', google, {auth_id: '7', name: 'Mia Baumann', email: 'mia@example.com'}],
  [
    'Facebook without the e-mail address',
    {id: '7', name: 'Mia'},
    {auth_id: '7', name: 'Mia', email: undefined},
  ],
  ['Twitter', {userID: '9', userName: 'mia', name: ''}, {auth_id: '9', name: 'mia', email: undefined}],
  ['Apple', apple, {auth_id: 'a.b.c', name: 'Mia', email: undefined}],
  [
    'Apple after the first sign-in',
    {...apple, fullName: null},
    {auth_id: 'a.b.c', name: 'shop user', email: undefined},
  ],
])('builds the request for %s', (_, account, expected) => {
  // toEqual treats an undefined key like a missing one, so `email: undefined` accepts both but
  // would reject null.
  expect(socialLoginRequest(account, device, 'shop user')).toEqual({
    phone_number: '',
    ...device,
    ...expected,
  });
});

test('returns undefined for an account without an ID', () => {
  expect(socialLoginRequest({name: 'Mia'}, device)).toBeUndefined();
});
