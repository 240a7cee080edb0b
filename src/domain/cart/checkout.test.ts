/*
 * Checks which blocker `checkoutBlocker` reports for a draft. Each row spreads its change over a
 * valid draft, so a failure can come only from the fields that the row names.
 */
import type {UserRecord} from '@/domain/account/user';
import type {PaymentOption} from '@/domain/payment/records';
import type {AddressRecord} from '@/domain/place/records';
import {checkoutBlocker, type CheckoutCheck, type CheckoutDraft} from './checkout';

/**
 * The order decides the result, because the first failing check wins: the guest row also lacks an
 * address and a method, yet yields 'signIn'.
 */
const checks: CheckoutCheck[] = ['signIn', 'address', 'method', 'orderType', 'date', 'verification'];

/**
 * The first two flags demand a verification, the last two say whether it is done.
 */
const userWith = (email: 0 | 1, phone: 0 | 1, emailDone: 0 | 1, phoneDone: 0 | 1): UserRecord => ({
  auth_token: 'token',
  client_preference: {verify_email: email, verify_phone: phone},
  verify_details: {is_email_verified: emailDone, is_phone_verified: phoneDone},
});

/**
 * A null `schedule` passes 'orderType'; only undefined fails it.
 */
const valid: CheckoutDraft = {
  user: {auth_token: 'token'},
  address: {id: 1, address: 'Lane 1'} as AddressRecord,
  method: {id: 1, off_site: 0} as PaymentOption,
  schedule: null,
};

test.each<[string, Partial<CheckoutDraft>, CheckoutCheck | undefined]>([
  ['a complete draft', {}, undefined],
  ['a guest, reported first', {user: undefined, address: null, method: undefined}, 'signIn'],
  ['no address', {address: null, method: undefined}, 'address'],
  ['no payment method selected', {method: undefined}, 'method'],
  ['no order type', {schedule: undefined}, 'orderType'],
  ['a time in the past', {pastTime: 'scheduled_date_time'}, 'date'],
  ['e-mail required and verified', {user: userWith(1, 0, 1, 0)}, undefined],
  ['phone required, only e-mail verified', {user: userWith(0, 1, 1, 0)}, 'verification'],
  ['both required, one verified', {user: userWith(1, 1, 1, 0)}, 'verification'],
])('%s', (_, change, blocker) => expect(checkoutBlocker({...valid, ...change}, checks)).toBe(blocker));
