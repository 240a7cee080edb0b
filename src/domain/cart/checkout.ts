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
  /** The pick-up and drop-off times that a laundry's customer has selected. */
  laundryTimes?: readonly (string | null)[];
  /** True if the cart requires an order, pick-up or drop-off time that the user has not selected. */
  isTimeMissing?: boolean;
  /** True if the cart has a scheduled service without a day and time. */
  isServiceTimeMissing?: boolean;
};

export type CheckoutCheck =
  'signIn' | 'address' | 'method' | 'orderType' | 'times' | 'serviceTimes' | 'date' | 'verification';

const passes: Record<CheckoutCheck, (draft: CheckoutDraft, now: number) => boolean> = {
  signIn: ({user}) => Boolean(user?.auth_token),
  address: ({address}) => address !== null,
  method: ({method}) => method !== undefined,
  orderType: ({schedule}) => schedule !== undefined,
  times: ({isTimeMissing}) => !isTimeMissing,
  serviceTimes: ({isServiceTimeMissing}) => !isServiceTimeMissing,
  date: ({schedule, laundryTimes = []}, now) => {
    const times = schedule?.type === 'schedule' ? [schedule.time, ...laundryTimes] : laundryTimes;
    return times.every(time => time === null || dayjs(time).isAfter(now));
  },
  verification: ({user}) => missingVerification(user).length === 0,
};

/** Returns the first check that fails. Each design passes its own checks, in its own order. */
export const checkoutBlocker = (
  draft: CheckoutDraft,
  checks: readonly CheckoutCheck[],
  now: number,
): CheckoutCheck | undefined => checks.find(check => !passes[check](draft, now));
