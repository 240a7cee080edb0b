import {Actions} from '@/actions/actions';
import {useLoadOnFocus} from '@/models/lists/useLoadOnFocus';
import {usePages} from '@/models/lists/usePages';
import {topUpPurpose} from '@/models/payment/purposes';
import {usePayment} from '@/models/payment/usePayment';
import {useAppSelector} from '@/store/store';
import {showPaymentSuccess} from '../showPaymentSuccess';

async function loadPage(page: number) {
  const {data} = await Actions.walletHistory({page, limit: 12});
  return data.transactions?.data ?? [];
}

/** The balance and its history, both up to date after every focus, and a top-up that is not confirmed. */
export function useWallet() {
  const balance = useAppSelector(state => state.product.walletData?.wallet_amount);
  const pages = usePages(loadPage, {isPersonal: true});
  useLoadOnFocus(pages);
  const {notice, busy} = usePayment(topUpPurpose, {
    onDone() {
      showPaymentSuccess();
      void pages.revalidate();
    },
    onError: () => void pages.revalidate(),
  });
  return {balance, pages, notice, busy};
}
