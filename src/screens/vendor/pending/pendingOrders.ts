import {Actions} from '@/actions/actions';
import {ApiError, requireData} from '@/api/apiError';
import {getAuthToken, rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import {rowsOf} from '@/domain/catalogue/rows';
import type {Numeric} from '@/domain/flag';
import type {OrderSummary} from '@/domain/order/records';
import {createPager} from '@/models/lists/pager';
import {isBeingAccepted} from '@/printing/PrintQueue';
import {AppStore} from '@/store/store';
import {retryDelay} from '@/utils/retryDelay';
import {changeOrderStatus, orderKey, receiptOf} from '../changeOrderStatus';

const getState = () => AppStore.getState().pendingNotifications;

/** Returns the orders missing from a new list, if it is not known yet whether the store has accepted them. */
const unsettledOrders = (rows: readonly OrderSummary[]) =>
  getState().pendingNotifications.filter(
    order => isBeingAccepted(receiptOf(order)) && !rows.some(row => orderKey(row) === orderKey(order)),
  );

/** Loads one session's pending orders into the store. */
function createList(token: string) {
  let rows: readonly OrderSummary[] | undefined;
  let retryTimer: ReturnType<typeof setTimeout> | undefined;
  /** Since the last success or reload. */
  let failures = 0;
  let lastPage = 1;
  /** The number of new orders announced so far, and how many of them the loaded list is known to include. */
  const announced = {total: 0, loaded: 0};

  async function load(page: number) {
    if (getAuthToken() !== token) throw new ApiError('session', ''); // the timers can call this late
    lastPage = page;
    const {total} = announced;
    const {data} = await rejectIfSessionChanged(Actions.allPendingOrders({limit: 10, page}));
    const orders = rowsOf(requireData(data).order_list);
    if (page === 1) announced.loaded = Math.max(announced.loaded, total);
    const unsettled = page === 1 ? unsettledOrders(orders) : [];
    if (unsettled.length) scheduleRetry();
    else failures = 0;
    return [...unsettled, ...orders];
  }

  const pager = createPager<OrderSummary>(
    pages => {
      // Until a page has loaded, the store keeps the list that the home screen put there.
      if (pages.loading || pages.refreshing || pages.failed || pages.rows === rows) return;
      rows = pages.rows;
      Actions.pendingNotifications([...rows]);
    },
    {
      keyOf: orderKey,
      onError(error) {
        // A refusal would only be repeated. The next new order loads the list again.
        if (!(error instanceof ApiError && (error.kind === 'session' || error.kind === 'refused')))
          scheduleRetry();
      },
    },
  );

  /** Only while the prompt is wanted: raising the flag loads the list anyway. */
  function scheduleRetry() {
    const retry = lastPage === 1 ? refresh : loadMore;
    failures++;
    retryTimer ??= setTimeout(() => {
      retryTimer = undefined;
      if (getState().isVendorNotification) retry();
    }, retryDelay(failures));
  }

  const refresh = () => void pager.refresh(load);

  function reload() {
    clearTimeout(retryTimer);
    retryTimer = undefined;
    failures = 0;
    refresh();
  }

  function loadMore() {
    // While page 1 waits for its retry, a later page would be appended to an outdated list.
    if (!(retryTimer && lastPage === 1)) void pager.loadMore(load);
  }

  function remove(order: OrderSummary) {
    const remaining = getState().pendingNotifications.filter(row => orderKey(row) !== orderKey(order));
    rows = remaining;
    pager.updateRows(() => remaining);
    Actions.pendingNotifications(remaining);
  }

  return {token, announced, reload, loadMore, remove};
}

let current: ReturnType<typeof createList> | undefined;

/** Undefined for a guest. */
function getList() {
  const token = getAuthToken();
  if (current?.token !== token) current = token ? createList(token) : undefined;
  return current;
}

/** Call for every new-order push. `prompt` shows the pending orders, as soon as there are any. */
export function announceNewOrder({prompt}: {prompt: boolean}) {
  const list = getList();
  if (!list) return;
  if (prompt) {
    list.announced.total++;
    Actions.isVendorNotification(true);
  }
  list.reload();
}

export const loadMorePendingOrders = () => getList()?.loadMore();

export function closePendingOrders() {
  Actions.isVendorNotification(false);
  getList()?.reload();
}

/** Changes the status and closes the prompt, unless an order has arrived that the owner could not see yet. */
export async function answerPendingOrder(order: OrderSummary, statusId: Numeric) {
  const list = getList();
  if (!list) return;
  const seen = list.announced.loaded;
  try {
    await changeOrderStatus(order, statusId);
  } catch (error) {
    getList()?.reload(); // the customer may have cancelled the order
    throw error;
  }
  list.remove(order);
  if (list.announced.total === seen) Actions.isVendorNotification(false);
  list.reload();
}
