import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {showConfirm} from '@/utils/feedback/dialogs';
import {showSuccess} from '@/utils/feedback/messages';
import {showApiError} from '@/models/requests/showApiError';

/**
 * Something cannot go together with what is in the cart. Asks, and empties it if told to.
 * True once the cart is empty and the other thing may be done.
 */
export async function offerToClearCart(question: string, {quietly = false} = {}): Promise<boolean> {
  if (!(await showConfirm('', question, {no: Strings.CANCEL, yes: Strings.CLEAR_CART2}))) return false;
  try {
    const reply = await Actions.clearCart();
    Actions.cartItemQty(reply);
    if (!quietly) showSuccess(reply.message);
    return true;
  } catch (error) {
    showApiError(error);
    return false;
  }
}
