import {useState} from 'react';
import {PendingOrdersModal} from '@/screens/vendor/pending/PendingOrdersModal';
import {selectPromptsOwner} from '@/store/selectors';
import {useAppSelector} from '@/store/store';

/** Mounts the modal with the first new order, so that a customer's app never runs its code. */
export function PendingOrdersHost() {
  const isWanted = useAppSelector(selectPromptsOwner);
  const [isMounted, setMounted] = useState(false);
  if (isWanted && !isMounted) setMounted(true);
  return isMounted ? <PendingOrdersModal /> : null;
}
