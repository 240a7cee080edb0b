import {forThisSession} from '@/api/rejectIfSessionChanged';
import {Strings} from '@/languages/strings';
import {showApiError} from '@/models/requests/showApiError';
import {showConfirm} from '@/utils/feedback/dialogs';
import {showSuccess} from '@/utils/feedback/messages';
import {clearCart, readChangedCart} from './cartRequests';

/** Asks whether to clear the cart, and clears it if the user agrees. Resolves with true once it is empty. */
export async function offerToClearCart(question: string, {silent = false} = {}): Promise<boolean> {
  const clear = forThisSession(clearCart);
  if (!(await showConfirm('', question, {no: Strings.CANCEL, yes: Strings.CLEAR_CART2}))) return false;
  try {
    const response = await clear();
    if (!silent) showSuccess(response.message);
    return true;
  } catch (error) {
    showApiError(error);
    readChangedCart().catch(() => undefined); // for the badge: only the response may have been lost
    return false;
  }
}
