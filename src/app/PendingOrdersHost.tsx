import {useState} from 'react';
import {useOnSignIn} from '@/models/requests/useOnSignIn';
import {PendingOrdersModal} from '@/screens/vendor/pending/PendingOrdersModal';
import {announceNewOrder} from '@/screens/vendor/pending/pendingOrders';
import {selectPromptsOwner} from '@/store/selectors';
import {getItem} from '@/store/storage';
import {useAppSelector} from '@/store/store';

/** Mounts the modal when there is something to show, so that a customer's app never runs its code. */
export function PendingOrdersHost() {
  const isVisible = useAppSelector(selectPromptsOwner);
  const [isMounted, setMounted] = useState(false);
  if (isVisible && !isMounted) setMounted(true);
  // After an expired session, whoever signs in may have orders that were not shown.
  useOnSignIn(() => {
    if (getItem('expiredUser')) announceNewOrder({prompt: true});
  });
  return isMounted ? <PendingOrdersModal /> : null;
}
