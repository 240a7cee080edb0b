/*
 * Maps preview names to functions that return the payment screens' components.
 */
import {Loyalty} from './Loyalty';
import {Subscriptions} from './Subscriptions';
import {TrackOrder} from './TrackOrder';

export const paymentsPreviews = {
  Loyalty: () => Loyalty,
  Subscriptions: () => Subscriptions,
  TrackOrder: () => TrackOrder,
};
