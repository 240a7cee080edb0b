import {ApiError} from '@/api/apiError';
import {forThisSession} from '@/api/rejectIfSessionChanged';
import {cartLines} from '@/domain/cart/order';
import type {CartDetail} from '@/domain/cart/records';
import type {Product} from '@/domain/catalogue/product';
import {inlineLine, type InlineLine, type InlineLines} from '@/domain/menu/inlineLines';
import {readChangedCart, setCartLineQuantity} from '@/models/cart/cartRequests';
import {afterPendingUpdates, pendingUpdates, trackUpdate} from '@/models/cart/pendingUpdates';
import {showApiError} from '@/models/requests/showApiError';
import {selectServiceMode} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {createObservable} from '@/utils/observable';

/** Taps on one line within this time of each other become one request. A quantity of 1 is sent at once. */
const QUIET_MS = 700;

type Delayed = {timer: ReturnType<typeof setTimeout>; change: typeof setCartLineQuantity};

/**
 * Keeps a list's cart lines in sync with the server. A line shows the last tap until the server has answered, then the
 * server's quantity. Requests run one after another, so that each response has the latest cart.
 */
export function createLineSync() {
  const lines = createObservable<InlineLines>([]);
  /** The taps that have not been sent, by line id. */
  const delayed = new Map<number, Delayed>();
  let lastRequest: Promise<unknown> = Promise.resolve();
  /** True if the last read of the cart has failed. */
  let isOutdated = false;

  const find = (id: number) => lines.get().find(line => line.id === id);
  const setTapped = (id: number, tapped?: number) =>
    lines.set(lines.get().map(line => (line.id === id ? {...line, tapped} : line)));

  /** Stores lines from a response. They replace those with the same id, and those for which `isReplaced` is true. */
  function store(loaded: InlineLines, isReplaced: (line: InlineLine) => boolean = () => false) {
    const ids = new Set(loaded.map(({id}) => id));
    const kept = lines.get().filter(line => !ids.has(line.id) && !isReplaced(line));
    lines.set([...kept, ...loaded.map(line => ({...line, tapped: find(line.id)?.tapped}))]);
  }

  function storeCart(cart: CartDetail | null | undefined) {
    const loaded = cartLines(cart).flatMap(line => (line.product ? inlineLine(line.product.id, line) : []));
    store(loaded, () => true);
    isOutdated = false;
  }

  async function readCart() {
    isOutdated = true; // until the response arrives
    const {data} = await readChangedCart();
    storeCart(data);
    return data;
  }

  /** Runs `request` after all earlier ones. Reads of the cart on other screens wait for it. */
  function enqueue<Result>(request: () => Promise<Result>): Promise<Result> {
    const result = lastRequest.then(request);
    lastRequest = result.catch(() => undefined);
    return trackUpdate(result);
  }

  async function update(id: number, change: typeof setCartLineQuantity) {
    const line = find(id); // missing if it has been removed in the meantime
    if (line?.tapped === undefined) return;
    const {cartId, tapped} = line;
    const isLastTap = () => find(id)?.tapped === tapped;
    const type = selectServiceMode(AppStore.getState());
    try {
      const {data} = await change({cart_id: cartId, cart_product_id: id, type}, tapped);
      storeCart(data);
    } catch (error) {
      if (isLastTap()) showApiError(error); // otherwise a newer quantity follows
      const hasSessionEnded = error instanceof ApiError && error.kind === 'session';
      if (!hasSessionEnded) await readCart().catch(() => undefined); // only the response may have been lost
    }
    if (isLastTap()) setTapped(id);
  }

  function send(id: number) {
    const {timer, change} = delayed.get(id)!;
    clearTimeout(timer);
    delayed.delete(id);
    if (!delayed.size) pendingUpdates.delete(flush);
    return enqueue(() => update(id, change));
  }

  /** Sends all taps now, and resolves once the server has answered. */
  const flush = () => Promise.all([...delayed.keys()].map(send));

  /** Runs `request` after the taps so far have been sent, unless the session has ended by then. */
  function run<Result>(request: () => Promise<Result>): Promise<Result> {
    void flush();
    return enqueue(forThisSession(request));
  }

  return {
    lines,
    find,
    store,
    run,
    flush,
    /** Call this and `refresh` in a request that `run` runs. */
    readCart,
    async refresh() {
      if (isOutdated) await readCart();
    },

    setQuantity({id}: InlineLine, quantity: number) {
      setTapped(id, quantity);
      clearTimeout(delayed.get(id)?.timer);
      const timer = setTimeout(() => void send(id), quantity === 1 ? 0 : QUIET_MS);
      delayed.set(id, {timer, change: forThisSession(setCartLineQuantity)});
      pendingUpdates.add(flush);
    },

    /** Loads a page of products and takes over the cart lines that they carry. */
    loadPage: <Page extends {rows: readonly Product[]}>(load: () => Promise<Page>) =>
      afterPendingUpdates(async () => {
        const requestBefore = lastRequest;
        const page = await load();
        if (lastRequest === requestBefore) {
          // A product can be listed in several sections of a menu.
          const products = new Map(page.rows.map(row => [Number(row.id), row.check_if_in_cart_app ?? []]));
          const loaded = [...products].flatMap(([id, refs]) => refs.map(ref => inlineLine(id, ref)));
          store(loaded, line => products.has(line.productId));
        } else enqueue(readCart).catch(() => undefined); // the page may be older than the last change
        return page;
      }),
  };
}
