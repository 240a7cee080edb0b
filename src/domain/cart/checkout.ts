import dayjs from 'dayjs';
import type {UserRecord} from '@/domain/account/user';
import {missingVerification} from '@/domain/account/verification';
import type {PaymentOption} from '@/domain/payment/records';
import type {AddressRecord} from '@/domain/place/records';
import type {Schedule} from './schedule';

export type CheckoutDraft = {
  user: UserRecord | undefined;
  address: AddressRecord | null;
  method: PaymentOption | undefined;
  schedule: Schedule | undefined;
};

export type CheckoutCheck = 'signIn' | 'address' | 'method' | 'orderType' | 'date' | 'verification';

const passes: Record<CheckoutCheck, (draft: CheckoutDraft, now: number) => boolean> = {
  signIn: ({user}) => Boolean(user?.auth_token),
  address: ({address}) => address !== null,
  method: ({method}) => method !== undefined,
  orderType: ({schedule}) => schedule !== undefined,
  date: ({schedule}, now) => schedule?.type !== 'schedule' || dayjs(schedule.time).isAfter(now),
  verification: ({user}) => missingVerification(user).length === 0,
};

/** Returns the first check that fails. Each design passes its own checks, in its own order. */
export const checkoutBlocker = (
  draft: CheckoutDraft,
  checks: readonly CheckoutCheck[],
  now: number,
): CheckoutCheck | undefined => checks.find(check => !passes[check](draft, now));
