import {Actions} from '@/actions/actions';
import {usePages} from '@/models/lists/usePages';
import {topUpPurpose} from '@/models/payment/purposes';
import {usePayment} from '@/models/payment/usePayment';
import {useAppSelector} from '@/store/store';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {showPaymentSuccess} from '../showPaymentSuccess';

async function loadPage(page: number) {
  const {data} = await Actions.walletHistory({page, limit: 12});
  return data.transactions?.data ?? [];
}

/** The balance and its history, both loaded anew on every focus, and a top-up that is not confirmed. */
export function useWallet() {
  const balance = useAppSelector(state => state.product.walletData?.wallet_amount);
  const pages = usePages(loadPage);
  const {notice, busy} = usePayment(topUpPurpose, {
    onDone() {
      showPaymentSuccess();
      void pages.reset();
    },
    onError: () => void pages.reset(),
  });
  useOnFocus(() => void pages.reset());
  return {balance, pages, notice, busy};
}
