import {cartLines} from '@/domain/cart/order';
import type {CartLineRef, Product} from '@/domain/catalogue/product';
import {
  inlineLine,
  isPending,
  linesOf,
  reduceLines,
  type InlineLine,
  type InlineLines,
  type LineEvent,
} from '@/domain/menu/inlineLines';
import {readChangedCart, setCartLineQuantity} from '@/models/cart/cartRequests';
import {afterPendingUpdates, pendingUpdates} from '@/models/cart/pendingUpdates';
import {showApiError} from '@/models/requests/showApiError';
import {selectServiceMode} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {createObservable} from '@/utils/observable';

/** Taps on one line within this time of each other become one request. A quantity of 1 is sent at once. */
const QUIET_MS = 700;

const serviceMode = () => selectServiceMode(AppStore.getState());

/**
 * Keeps a list's cart lines in sync with the server. A change shows at once and is sent after a quiet period, with at
 * most one request in flight per line.
 */
export function createLineSync() {
  const lines = createObservable<InlineLines>([]);
  const timers = new Map<number, ReturnType<typeof setTimeout>>();
  const updates = new Map<number, Promise<void>>();
  /** The reads in flight. A response is stale for the products that changed after its request was sent. */
  const reads = new Set<{changed: Set<number>; wasCleared: boolean}>();
  let writesInFlight = 0;
  /** True if the lines or the badge may differ from the server's cart. */
  let needsReload = false;
  let reloading: Promise<void> | undefined;

  const find = (id: number) => lines.get().find(line => line.id === id);
  const dispatch = (event: LineEvent) => lines.set(reduceLines(lines.get(), event));
  const markChanged = (productId: number) => reads.forEach(read => read.changed.add(Number(productId)));
  const flushAll = () => flush(() => true);

  /** Runs a request that returns cart lines, and stores those that are still current. */
  async function read<Result>(
    request: () => Promise<Result>,
    getLines: (result: Result) => {lines: InlineLines; replaces: readonly number[]},
  ): Promise<Result> {
    const since = {changed: new Set<number>(), wasCleared: false};
    reads.add(since);
    const result = await request().finally(() => reads.delete(since));
    const loaded = getLines(result);
    const isCurrent = (productId: number) => !since.wasCleared && !since.changed.has(productId);
    dispatch({
      type: 'loaded',
      lines: loaded.lines.filter(line => isCurrent(line.productId)),
      replaces: new Set(loaded.replaces.map(Number).filter(isCurrent)),
    });
    return result;
  }

  /** Runs a request that sets the badge. If two overlap, the response that arrives last may be the older one. */
  async function write<Result>(request: () => Promise<Result>): Promise<Result> {
    if (++writesInFlight > 1) needsReload = true;
    return request().finally(() => writesInFlight--);
  }

  function onSettled() {
    if (lines.get().some(isPending)) return;
    pendingUpdates.delete(flushAll);
    if (needsReload && !writesInFlight) reload().then(onSettled, () => undefined);
  }

  /** Replaces all lines with those of the server's cart, apart from the ones that are changing. */
  function reload(): Promise<void> {
    reloading ??= loadCart().finally(() => (reloading = undefined));
    return reloading;
  }

  async function loadCart() {
    needsReload = false;
    const request = () => write(readChangedCart);
    const result = read(request, ({data}) => ({
      lines: cartLines(data).flatMap(line => (line.product ? inlineLine(line.product.id, line) : [])),
      replaces: lines.get().map(line => line.productId),
    }));
    await result.catch((error: unknown) => {
      needsReload = true; // tried again after the next change
      throw error;
    });
  }

  async function sendUpdate({id, cartId, productId, wanted}: InlineLine) {
    dispatch({type: 'sent', id});
    try {
      await write(() =>
        setCartLineQuantity({cart_id: cartId, cart_product_id: id, type: serviceMode()}, wanted),
      );
      dispatch({type: 'confirmed', id});
    } catch (error) {
      const line = find(id); // missing if the cart was emptied in the meantime
      if (line && line.wanted === line.sending) showApiError(error); // otherwise a newer quantity follows
      dispatch({type: 'failed', id});
      needsReload = true; // only the response may have been lost
    }
    markChanged(productId);
  }

  /** Sends the line's change now, or right after its request in flight. Resolves when nothing is left to send. */
  function send(id: number): Promise<void> {
    clearTimeout(timers.get(id));
    timers.delete(id);
    const running = updates.get(id);
    const line = find(id);
    if (running) return running;
    if (!line || !isPending(line)) return Promise.resolve(onSettled());
    const update = sendUpdate(line).then(() => {
      updates.delete(id);
      return timers.has(id) ? undefined : send(id);
    });
    updates.set(id, update);
    return update;
  }

  const flush = (matches: (line: InlineLine) => boolean) =>
    Promise.all(lines.get().flatMap(line => (isPending(line) && matches(line) ? [send(line.id)] : [])));

  function setQuantity({id, productId}: InlineLine, wanted: number) {
    dispatch({type: 'changed', id, wanted});
    markChanged(productId);
    if (reloading) needsReload = true; // that response is now stale for this product
    pendingUpdates.add(flushAll);
    clearTimeout(timers.get(id));
    timers.set(
      id,
      setTimeout(() => void send(id), wanted === 1 ? 0 : QUIET_MS),
    );
  }

  return {
    lines,
    find,
    flush,
    flushAll,
    reload,

    setQuantity,

    /** Loads a page of products and takes over the cart lines that they carry. */
    loadPage: <Page extends {rows: readonly Product[]}>(load: () => Promise<Page>) =>
      afterPendingUpdates(() =>
        read(load, ({rows}) => {
          // A product can be listed in several sections of a menu.
          const products = new Map(rows.map(row => [row.id, row.check_if_in_cart_app ?? []]));
          return {
            lines: [...products].flatMap(([id, refs]) => refs.map(ref => inlineLine(id, ref))),
            replaces: [...products.keys()],
          };
        }),
      ),

    /** Looks up lines of a product, after sending its pending changes. `isComplete` drops its other lines. */
    async lookUp<Line extends CartLineRef>(
      productId: number,
      request: () => Promise<Line[]>,
      isComplete = false,
    ) {
      await flush(line => line.productId === Number(productId));
      return read(request, found => ({
        lines: found.map(ref => inlineLine(productId, ref)),
        replaces: isComplete && found.length ? [productId] : [],
      }));
    },

    /** Runs a request that adds a product. It resolves with the line and the product's new total, if the response has them. */
    async add(productId: number, request: () => Promise<AddedLine | undefined>) {
      const added = await write(request);
      const current = linesOf(lines.get(), productId);
      const others = current.filter(line => line.id !== added?.id);
      // The response has the product's total, which includes its other lines.
      const quantity = others.reduce((rest, line) => rest - line.confirmed, added?.total ?? 0);
      if (added && quantity > 0 && !current.some(isPending)) {
        const line = inlineLine(productId, {id: added.id, cart_id: added.cartId, quantity});
        dispatch({type: 'loaded', lines: [line], replaces: new Set()});
        // A phone's HTTP stack repeats a request that loses its connection, and each one adds the product again.
        // With outdated lines, the surplus can be what the user has added on another screen.
        if (!needsReload && added.surplus > 0 && added.surplus < quantity)
          setQuantity(line, quantity - added.surplus);
      } else needsReload = true;
      markChanged(productId);
      onSettled();
    },

    onCartCleared() {
      dispatch({type: 'cleared'});
      reads.forEach(each => (each.wasCleared = true));
    },
  };
}

/** `surplus` is what the product has beyond its former quantity and the added one. */
type AddedLine = {id: number; cartId: number; total: number; surplus: number};
