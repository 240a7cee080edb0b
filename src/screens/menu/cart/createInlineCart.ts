import {Actions} from '@/actions/actions';
import {cartLines} from '@/domain/cart/order';
import type {AddToCartRequest} from '@/domain/cart/requests';
import type {CustomisedCartLine, Product} from '@/domain/catalogue/product';
import {minQuantity} from '@/domain/catalogue/quantity';
import {isService} from '@/domain/catalogue/stock';
import {isVendorOpen} from '@/domain/catalogue/vendorView';
import {
  linesOf,
  rowQuantity,
  steppedQuantity,
  type Direction,
  type InlineLine,
} from '@/domain/menu/inlineLines';
import {hasVariants, isCustomisable, isScheduled, needsChoices} from '@/domain/menu/menuItem';
import {needsStart} from '@/domain/menu/serviceSlots';
import {Strings} from '@/languages/strings';
import {addToCart, type AddResponse} from '@/models/cart/addToCart';
import {clearCart, readChangedCart} from '@/models/cart/cartRequests';
import {afterPendingUpdates, trackUpdate} from '@/models/cart/pendingUpdates';
import {showApiError} from '@/models/requests/showApiError';
import {playHapticEffect} from '@/platform/haptics';
import {showAlert, showConfirm} from '@/utils/feedback/dialogs';
import {createObservable} from '@/utils/observable';
import {createRequestTracker} from '@/utils/requestTracker';
import {createLineSync} from './createLineSync';

export type InlineCartOptions = {
  /** Refuses products of a closed vendor. */
  checksVendor: boolean;
};

type AddRequest = Omit<AddToCartRequest, 'type'>;

type Sheet =
  | {type: 'customise' | 'service' | 'schedule'}
  | {type: 'repeat'; lineId: number}
  | {type: 'lines'; lines: readonly CustomisedCartLine[]};

/** The sheet that is open over the list. Each opening has its own id, so that a late response can't close the next. */
type Prompt = Sheet & {product: Product; id: number};

export type InlineCartController = ReturnType<typeof createInlineCart>;

/** What the ADD, + and − buttons of a list's rows do. Independent of React: rows subscribe to its observables. */
export function createInlineCart({checksVendor}: InlineCartOptions) {
  const sync = createLineSync();
  const prompt = createObservable<Prompt | undefined>(undefined);
  /** The products that are being added, from a row or from a sheet. */
  const adding = createObservable<readonly Product[]>([]);
  const isClearing = createObservable(false);
  /** Adds run one after another: each must pass the single-vendor check with the previous one in the cart. */
  let lastAdd = Promise.resolve();
  /** Of several taps that wait for the server, only the last opens its sheet: it would replace the others. */
  const sheetRequests = createRequestTracker();
  let lastSheetId = 0;
  /** The last add of each product, if it failed. It may be in the cart: only its response may have been lost. */
  const failedAdds = new Map<number, AddRequest>();

  const isAdding = (product: Product) => adding.get().some(({id}) => id === product.id);
  const open = (product: Product, sheet: Sheet) => prompt.set({...sheet, product, id: ++lastSheetId});
  const dismiss = () => prompt.set(undefined);
  const customise = (product: Product) => open(product, {type: isService(product) ? 'service' : 'customise'});

  function acceptsOrders({vendor}: Product): boolean {
    if (!checksVendor || isVendorOpen(vendor ?? {})) return true;
    showAlert('', Strings.VENDOR_NOT_ACCEPTING_ORDERS, [{text: Strings.OK}]);
    return false;
  }

  /** Resolves with false if the cart holds another vendor's products and the user keeps them. */
  async function ensureSingleVendor(product: Product): Promise<boolean> {
    // Without an id, every vendor in the cart may count as another one, also the product's own.
    const check = await Actions.checkSingleVendor({vendor_id: product.vendor?.id ?? product.vendor_id});
    if (Number(check.isSingleVendorEnabled) !== 1 || Number(check.otherVendorExists) !== 1) return true;
    if (!(await showConfirm('', Strings.ALREADY_EXIST, {no: Strings.CANCEL, yes: Strings.CONFIRM})))
      return false;
    isClearing.set(true);
    await clearCart().finally(() => isClearing.set(false));
    sync.onCartCleared();
    return ensureSingleVendor(product);
  }

  /** Marks the product as being added until `update` has settled. */
  async function trackAdd<Result>(product: Product, update: Promise<Result>): Promise<Result | undefined> {
    adding.set([...adding.get(), product]);
    try {
      return await trackUpdate(update);
    } catch (error) {
      showApiError(error);
      return undefined;
    } finally {
      adding.set(adding.get().filter(other => other !== product));
    }
  }

  /** Resolves with the add that seemed to fail, if the cart has more of the product than its row shows. */
  async function findFailedAdd({id}: Product): Promise<AddRequest | undefined> {
    const request = failedAdds.get(id);
    if (!request) return undefined;
    const quantity = rowQuantity(sync.lines.get(), id);
    await sync.reload();
    failedAdds.delete(id);
    return rowQuantity(sync.lines.get(), id) > quantity ? request : undefined;
  }

  /** Like `addToCart`, and updates the product's row. */
  async function addLine(product: Product, request: AddRequest): Promise<AddResponse | undefined> {
    const isAdded = async () => JSON.stringify(await findFailedAdd(product)) === JSON.stringify(request);
    if (await isAdded()) return {}; // by the previous try
    let response: AddResponse | undefined;
    await sync.add(product.id, async () => {
      response = await addToCart(request, () => undefined, sync.onCartCleared);
      const {id, cart_product_id, product_total_qty_in_cart} = response?.data ?? {};
      if (!id || !cart_product_id) return undefined;
      const expected = rowQuantity(sync.lines.get(), product.id) + request.quantity;
      const total = Number(product_total_qty_in_cart ?? expected);
      return {id: Number(cart_product_id), cartId: id, total, surplus: total - expected};
    });
    if (response) return response;
    failedAdds.set(product.id, request);
    return (await isAdded().catch(() => false)) ? {} : undefined;
  }

  async function runAdd(product: Product, isLatest: () => boolean) {
    // A line that is about to be removed must neither absorb the new one nor count as another vendor's.
    await sync.flush(line => line.wanted === 0);
    if (await findFailedAdd(product)) return; // its row now shows it
    if (!(await ensureSingleVendor(product))) return;
    const variant = product.variant?.[0];
    if (needsChoices(product) || !variant) return isLatest() ? customise(product) : undefined;
    const request = {sku: product.sku, quantity: minQuantity(product), product_variant_id: variant.id};
    await addLine(product, request);
  }

  function stepLine(product: Product, lineId: number | undefined, direction: Direction) {
    const line = sync.find(Number(lineId));
    if (!line?.wanted) return;
    playHapticEffect('impactLight');
    sync.setQuantity(line, steppedQuantity(line.wanted, direction, product));
  }

  /** A customised product can have several lines, and only the server knows how they differ. */
  async function stepCustomised(product: Product, cartId: number, direction: Direction) {
    const isLatest = sheetRequests.start();
    const body = {cart_id: cartId, product_id: product.id};
    if (direction < 0 || hasVariants(product)) {
      const request = async () => (await Actions.differentAddOns(body)).data ?? [];
      const lines = await sync.lookUp(product.id, request, true);
      if (lines.length > 1) return isLatest() ? open(product, {type: 'lines', lines}) : undefined;
    }
    if (direction < 0) return stepLine(product, shownLines(product).at(-1)?.id, direction);
    const [last] = await sync.lookUp(product.id, async () => {
      const {data} = await Actions.checkLastAdded(body);
      return data?.id ? [data] : [];
    });
    if (last && isLatest()) open(product, {type: 'repeat', lineId: last.id});
  }

  /** A service that was added without a day and time gets those before another one is added. */
  async function stepScheduled(product: Product, line: InlineLine) {
    const isLatest = sheetRequests.start();
    const lines = await sync.lookUp(product.id, async () =>
      cartLines((await readChangedCart()).data).filter(
        each => Number(each.product?.id) === Number(product.id),
      ),
    );
    if (lines.some(each => needsStart(each, new Date())))
      return isLatest() ? open(product, {type: 'schedule'}) : undefined;
    return isCustomisable(product) ? stepCustomised(product, line.cartId, 1) : stepLine(product, line.id, 1);
  }

  const shownLines = ({id}: Product) => linesOf(sync.lines.get(), id).filter(line => line.wanted > 0);

  return {
    lines: sync.lines,
    prompt,
    adding,
    isClearing,
    loadPage: sync.loadPage,
    /** Updates all rows after the cart was changed elsewhere. */
    reload: () => afterPendingUpdates(sync.reload).catch(showApiError),
    flush: sync.flushAll,
    dismiss,
    customise,

    /** Adds a product from its sheet. The user can close the sheet in the meantime, so the row shows progress too. */
    async addLine(product: Product, request: AddRequest, setBusy: (isBusy: boolean) => void) {
      setBusy(true);
      const response = await trackAdd(product, addLine(product, request));
      setBusy(false);
      return response;
    },

    async add(product: Product) {
      if (isAdding(product) || !acceptsOrders(product)) return;
      playHapticEffect('impactLight');
      const unsentRemoval = linesOf(sync.lines.get(), product.id).find(
        line => !line.wanted && line.sending !== 0,
      );
      if (unsentRemoval && !needsChoices(product))
        return sync.setQuantity(unsentRemoval, minQuantity(product));
      const isLatest = needsChoices(product) ? sheetRequests.start() : () => true;
      lastAdd = lastAdd.then(() => runAdd(product, isLatest)).catch(showApiError);
      await trackAdd(product, lastAdd);
    },

    async step(product: Product, direction: Direction) {
      const line = shownLines(product).at(-1);
      if (!line || isAdding(product) || !acceptsOrders(product)) return;
      const needsTime = direction > 0 && isScheduled(product);
      if (!needsTime && !isCustomisable(product)) return stepLine(product, line.id, direction);
      const step = needsTime ? stepScheduled(product, line) : stepCustomised(product, line.cartId, direction);
      await trackUpdate(step, sync.flushAll).catch(showApiError);
    },

    repeatLast(product: Product, lineId: number) {
      stepLine(product, lineId, 1);
      dismiss();
    },

    /** Steps one of a product's differing lines. With a single line left there is nothing to choose between. */
    stepDifferingLine(product: Product, lineId: number, direction: Direction) {
      stepLine(product, lineId, direction);
      if (shownLines(product).length < 2) dismiss();
    },
  };
}
