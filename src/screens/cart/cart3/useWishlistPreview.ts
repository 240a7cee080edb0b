import {Actions} from '@/actions/actions';
import {useRequest} from '@/models/requests/useRequest';
import {selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useOnFocus} from '@/utils/focus/useOnFocus';

async function fetchFirstProducts() {
  const {data} = await Actions.getWishlistProducts({limit: 10, page: 1});
  return (data?.data ?? []).flatMap(entry => entry.product ?? []);
}

/** The first ten products of the wishlist, reloaded on focus. A guest has none. */
export function useWishlistPreview() {
  const isSignedIn = useAppSelector(selectSignedIn);
  const request = useRequest(fetchFirstProducts, {manual: true});
  const reload = async () => (isSignedIn ? request.reload() : undefined);
  useOnFocus(() => void reload());
  return {products: request.data ?? [], reload};
}
