import {cartLines} from '@/domain/cart/order';
import {isScheduled} from '@/domain/menu/menuItem';
import {needsStart} from '@/domain/menu/serviceSlots';
import {useRequest} from '@/models/requests/useRequest';
import {selectServiceMode} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {fetchCart} from './cartRequests';

/** Loads the scheduled services in the cart. */
export function useScheduledLines() {
  const type = useAppSelector(selectServiceMode);
  return useRequest(async () => {
    const now = new Date();
    const scheduled = cartLines((await fetchCart({type})).data).filter(
      line => line.product && isScheduled(line.product),
    );
    // Services without a time come first. The one just added is last in the cart and could be out of view.
    return [
      ...scheduled.filter(line => needsStart(line, now)),
      ...scheduled.filter(line => !needsStart(line, now)),
    ];
  });
}
