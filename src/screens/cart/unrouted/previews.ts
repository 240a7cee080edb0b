/*
 * Maps preview names to functions that return the preview components.
 */
import {ConfirmationPreview, EmptyCartPreview} from './CartPreviews';

export const cartPreviews = {
  ConfirmationModal: () => ConfirmationPreview,
  EmptyCartView: () => EmptyCartPreview,
};
