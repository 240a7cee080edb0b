import {ProcessingPaymentPreview} from './ProcessingPaymentModal';

export const courierPreviews = {ProcessingPaymentModal: () => ProcessingPaymentPreview};
