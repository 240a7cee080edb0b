import type {UserRecord} from '@/domain/account/user';
import {missingVerification} from '@/domain/account/verification';
import type {PaymentOption} from '@/domain/payment/records';
import type {AddressRecord} from '@/domain/place/records';
import type {Schedule, TimeField} from './schedule';

export type CheckoutDraft = {
  user: UserRecord | undefined;
  address: AddressRecord | null;
  method: PaymentOption | undefined;
  schedule: Schedule | undefined;
  /** A time that the cart requires and the user has not selected. */
  missingTime?: TimeField;
  /** A selected time that has passed. */
  pastTime?: TimeField;
  /** True if the cart has a scheduled service without a day and time. */
  isServiceTimeMissing?: boolean;
};

export type CheckoutCheck =
  'signIn' | 'address' | 'method' | 'orderType' | 'times' | 'serviceTimes' | 'date' | 'verification';

const passes: Record<CheckoutCheck, (draft: CheckoutDraft) => boolean> = {
  signIn: ({user}) => Boolean(user?.auth_token),
  address: ({address}) => address !== null,
  method: ({method}) => method !== undefined,
  orderType: ({schedule}) => schedule !== undefined,
  times: ({missingTime}) => !missingTime,
  serviceTimes: ({isServiceTimeMissing}) => !isServiceTimeMissing,
  date: ({pastTime}) => !pastTime,
  verification: ({user}) => missingVerification(user).length === 0,
};

/** Returns the first check that fails. Each design passes its own checks, in its own order. */
export const checkoutBlocker = (
  draft: CheckoutDraft,
  checks: readonly CheckoutCheck[],
): CheckoutCheck | undefined => checks.find(check => !passes[check](draft));
