import dayjs from 'dayjs';
import type {Numeric} from '@/domain/flag';
import type {ImageRef} from '@/domain/image';
import type {PaymentOption} from './records';

export type SubscriptionPlan = {
  id: Numeric;
  slug: string;
  title?: string | null;
  description?: string | null;
  price?: Numeric | null;
  frequency?: string | null;
  image?: ImageRef | null;
  /** Only present in a `PlanSelection`. */
  features?: string[] | null;
};

export type UserSubscription = {
  /** The plan's id. */
  subscription_id: Numeric;
  /** The subscription's own key, not the plan's. */
  slug: string;
  plan?: SubscriptionPlan | null;
  subscription_amount?: Numeric | null;
  frequency?: string | null;
  end_date?: string | null;
  cancelled_at?: string | null;
};

export type PlanList = {all_plans?: SubscriptionPlan[] | null; subscription?: UserSubscription | null};
export type PlanSelection = {sub_plan?: SubscriptionPlan | null; payment_options?: PaymentOption[] | null};

/** `ending`: cancelled, with the cancellation still ahead. */
export type SubscriptionState = 'active' | 'expired' | 'ending' | 'cancelled';

/** Null counts as long ago. An absent or unreadable date never passes. */
export const isDatePast = (date: string | null | undefined, now: number): boolean =>
  date === null || (Boolean(date) && dayjs(date).isBefore(now));

export function subscriptionState(
  {cancelled_at, end_date}: UserSubscription,
  now: number,
): SubscriptionState {
  if (cancelled_at) return isDatePast(cancelled_at, now) ? 'cancelled' : 'ending';
  return isDatePast(end_date, now) ? 'expired' : 'active';
}

export const isSubscribedTo = (subscription: UserSubscription | null | undefined, planId: Numeric) =>
  String(subscription?.subscription_id) === String(planId);
