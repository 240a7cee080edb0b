/*
 * Maps two modal names to functions that return the matching preview component.
 */
import {OrderTimelinePreview} from './OrderTimelineModal';
import {ProcessingPaymentPreview} from './ProcessingPaymentModal';

export const courierPreviews = {
  OrderTimelineModal: () => OrderTimelinePreview,
  ProcessingPaymentModal: () => ProcessingPaymentPreview,
};
