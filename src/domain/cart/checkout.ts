import dayjs from 'dayjs';
import type {UserRecord} from '@/domain/account/user';
import {missingVerification} from '@/domain/account/verification';
import type {PaymentOption} from '@/domain/payment/records';
import type {AddressRecord} from '@/domain/place/records';
import type {Schedule} from './schedule';

export type Draft = {
  user: UserRecord | undefined;
  address: AddressRecord | null;
  method: PaymentOption | undefined;
  schedule: Schedule | undefined;
};

/** What can stand in the way of an order. */
export type Check = 'signIn' | 'address' | 'method' | 'orderType' | 'date' | 'verification';

const passes: Record<Check, (draft: Draft, now: number) => boolean> = {
  signIn: ({user}) => Boolean(user?.auth_token),
  address: ({address}) => address !== null,
  method: ({method}) => method !== undefined,
  orderType: ({schedule}) => schedule !== undefined,
  date: ({schedule}, now) => schedule?.type !== 'schedule' || dayjs(schedule.time).isAfter(now),
  verification: ({user}) => missingVerification(user).length === 0,
};

/** The first check that fails, in the order in which a design makes them. */
export const checkoutBlocker = (draft: Draft, checks: readonly Check[], now: number): Check | undefined =>
  checks.find(check => !passes[check](draft, now));
