import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {ask} from '@/utils/dialogs';
import {showSuccess} from '@/utils/messages';
import {tellFailure} from './tellFailure';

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
    tellFailure(error);
    return false;
  }
}
