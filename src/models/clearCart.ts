import {Actions} from '@/actions/actions';
import {errorText} from '@/api/failure';
import {Strings} from '@/languages/strings';
import {ask} from '@/utils/dialogs';
import {showError, showSuccess} from '@/utils/messages';

/**
 * Something cannot go together with what is in the cart. Asks, and empties it if told to.
 * True once the cart is empty and the other thing may be done.
 */
export async function offerToClearCart(question: string, {quietly = false} = {}): Promise<boolean> {
  if (!(await ask('', question, {no: Strings.CANCEL, yes: Strings.CLEAR_CART2}))) return false;
  try {
    const reply = await Actions.clearCart();
    Actions.cartItemQty(reply);
    if (!quietly) showSuccess(reply.message);
    return true;
  } catch (error) {
    showError(errorText(error));
    return false;
  }
}
