import type {UserRecord} from '@/domain/account/user';
import type {PaymentOption} from '@/domain/payment/records';
import type {AddressRecord} from '@/domain/place/records';
import {checkoutBlocker, type Check, type Draft} from './checkout';

const now = Date.parse('2026-06-01T12:00:00Z');
const checks: Check[] = ['signIn', 'address', 'method', 'orderType', 'date', 'verification'];

const wants = (email: 0 | 1, phone: 0 | 1, emailDone: 0 | 1, phoneDone: 0 | 1): UserRecord => ({
  auth_token: 'token',
  client_preference: {verify_email: email, verify_phone: phone},
  verify_details: {is_email_verified: emailDone, is_phone_verified: phoneDone},
});

const good: Draft = {
  user: {auth_token: 'token'},
  address: {id: 1, address: 'Lane 1'} as AddressRecord,
  method: {id: 1, off_site: 0} as PaymentOption,
  schedule: {type: 'now'},
};

test.each<[string, Partial<Draft>, Check | undefined]>([
  ['all is there', {}, undefined],
  ['a guest, before anything else', {user: undefined, address: null, method: undefined}, 'signIn'],
  ['no address', {address: null, method: undefined}, 'address'],
  ['no method chosen', {method: undefined}, 'method'],
  ['no answer to "when"', {schedule: undefined}, 'orderType'],
  ['a time that is over', {schedule: {type: 'schedule', time: '2026-06-01T11:59:00Z'}}, 'date'],
  ['no time at all', {schedule: {type: 'schedule', time: ''}}, 'date'],
  ['a time to come', {schedule: {type: 'schedule', time: '2026-06-01T12:01:00Z'}}, undefined],
  ['a wanted e-mail, verified', {user: wants(1, 0, 1, 0)}, undefined],
  ['a wanted phone, only the e-mail verified', {user: wants(0, 1, 1, 0)}, 'verification'],
  ['both wanted, one verified', {user: wants(1, 1, 1, 0)}, 'verification'],
])('%s', (_, change, blocker) => expect(checkoutBlocker({...good, ...change}, checks, now)).toBe(blocker));
