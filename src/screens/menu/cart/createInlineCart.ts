import {Actions} from '@/actions/actions';
import {rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import {cartLines} from '@/domain/cart/order';
import type {AddToCartRequest} from '@/domain/cart/requests';
import type {CustomisedCartLine, Product} from '@/domain/catalogue/product';
import {minQuantity} from '@/domain/catalogue/quantity';
import {isService} from '@/domain/catalogue/stock';
import {isVendorOpen} from '@/domain/catalogue/vendorView';
import {
  inlineLine,
  linesOf,
  rowQuantity,
  shownQuantity,
  steppedQuantity,
  type Direction,
} from '@/domain/menu/inlineLines';
import {hasVariants, isCustomisable, isScheduled, needsChoices} from '@/domain/menu/menuItem';
import {needsStart} from '@/domain/menu/serviceSlots';
import {Strings} from '@/languages/strings';
import {addToCart, type AddResponse} from '@/models/cart/addToCart';
import {clearCart} from '@/models/cart/cartRequests';
import {afterPendingUpdates} from '@/models/cart/pendingUpdates';
import {showApiError} from '@/models/requests/showApiError';
import {playHapticEffect} from '@/platform/haptics';
import {showAlert, showConfirm} from '@/utils/feedback/dialogs';
import {createObservable} from '@/utils/observable';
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
  /** The ids of the products whose last tap needs a response before it can show anything. */
  const busy = createObservable<readonly number[]>([]);
  const isClearing = createObservable(false);
  let lastSheetId = 0;

  const isBusy = ({id}: Product) => busy.get().includes(id);
  const open = (product: Product, sheet: Sheet) => prompt.set({...sheet, product, id: ++lastSheetId});
  const dismiss = () => prompt.set(undefined);
  const choices = (product: Product): Sheet => ({type: isService(product) ? 'service' : 'customise'});
  const shownLines = ({id}: Product) => linesOf(sync.lines.get(), id).filter(shownQuantity);
  const onCartCleared = () => sync.store([], () => true);

  function acceptsOrders({vendor}: Product): boolean {
    if (!checksVendor || isVendorOpen(vendor ?? {})) return true;
    showAlert('', Strings.VENDOR_NOT_ACCEPTING_ORDERS, [{text: Strings.OK}]);
    return false;
  }

  /** Runs `request` after the taps so far, and marks the product as busy until it has settled. */
  async function run<Result>(product: Product, request: () => Promise<Result>): Promise<Result | undefined> {
    busy.set([...busy.get(), product.id]);
    try {
      return await sync.run(request);
    } catch (error) {
      showApiError(error);
      return undefined;
    } finally {
      busy.set(busy.get().filter(id => id !== product.id));
    }
  }

  /** Runs a tap that may end with a sheet. */
  async function runTap(product: Product, tap: () => Promise<Sheet | undefined>) {
    const sheet = await run(product, tap);
    // The user may be tapping in the sheet of another product, so this one must not replace it.
    if (sheet && !prompt.get()) open(product, sheet);
  }

  /** Resolves with false if the cart holds another vendor's products and the user keeps them. */
  async function ensureSingleVendor(product: Product): Promise<boolean> {
    // Without an id, every vendor in the cart may count as another one, also the product's own.
    const check = await rejectIfSessionChanged(
      Actions.checkSingleVendor({vendor_id: product.vendor?.id ?? product.vendor_id}),
    );
    if (Number(check.isSingleVendorEnabled) !== 1 || Number(check.otherVendorExists) !== 1) return true;
    const question = showConfirm('', Strings.ALREADY_EXIST, {no: Strings.CANCEL, yes: Strings.CONFIRM});
    if (!(await rejectIfSessionChanged(question))) return false;
    isClearing.set(true);
    try {
      await clearCart();
    } catch (error) {
      sync.run(sync.readCart).catch(() => undefined); // only the response may have been lost
      throw error;
    } finally {
      isClearing.set(false);
    }
    onCartCleared();
    return ensureSingleVendor(product);
  }

  /** Like `addToCart`, and updates the product's row. */
  async function addLine(product: Product, request: AddRequest): Promise<AddResponse | undefined> {
    const response = await addToCart(request, () => undefined, onCartCleared);
    const {id, cart_product_id, product_total_qty_in_cart} = response?.data ?? {};
    if (id && cart_product_id && product_total_qty_in_cart) {
      const lineId = Number(cart_product_id);
      const others = linesOf(sync.lines.get(), product.id).filter(line => line.id !== lineId);
      const quantity = others.reduce((rest, line) => rest - line.stored, Number(product_total_qty_in_cart));
      sync.store([inlineLine(product.id, {id: lineId, cart_id: id, quantity})]);
    } else await sync.readCart().catch(() => undefined); // after a failure too: only the response may have been lost
    return response;
  }

  async function addFromRow(product: Product): Promise<Sheet | undefined> {
    await sync.refresh();
    if (rowQuantity(sync.lines.get(), product.id)) return undefined; // the row was outdated, and now shows this
    if (!(await ensureSingleVendor(product))) return undefined;
    const variant = product.variant?.[0];
    if (needsChoices(product) || !variant) return choices(product);
    await addLine(product, {
      sku: product.sku,
      quantity: minQuantity(product),
      product_variant_id: variant.id,
    });
    return undefined;
  }

  function stepLine(product: Product, lineId: number | undefined, direction: Direction): undefined {
    const line = sync.find(Number(lineId));
    const quantity = line && shownQuantity(line);
    if (!quantity) return;
    playHapticEffect('impactLight');
    sync.setQuantity(line, steppedQuantity(quantity, direction, product));
  }

  /** A customised product can have several lines, and only the server knows how they differ. */
  async function stepCustomised(product: Product, cartId: number, direction: Direction) {
    const body = {cart_id: cartId, product_id: product.id};
    if (direction < 0 || hasVariants(product)) {
      const {data} = await rejectIfSessionChanged(Actions.differentAddOns(body));
      const lines = data ?? [];
      const found = lines.map(line => inlineLine(product.id, line));
      sync.store(found, line => line.productId === found[0]?.productId);
      if (lines.length > 1) return {type: 'lines', lines} as const;
    }
    if (direction < 0) return stepLine(product, shownLines(product).at(-1)?.id, direction);
    const {data: last} = await rejectIfSessionChanged(Actions.checkLastAdded(body));
    if (!last?.id) return undefined;
    sync.store([inlineLine(product.id, last)]);
    return {type: 'repeat', lineId: last.id} as const;
  }

  /** A service that was added without a day and time gets those before another one is added. */
  async function stepScheduled(product: Product, cartId: number) {
    const lines = cartLines(await sync.readCart()).filter(
      line => Number(line.product?.id) === Number(product.id),
    );
    if (lines.some(line => needsStart(line, new Date()))) return {type: 'schedule'} as const;
    return isCustomisable(product)
      ? stepCustomised(product, cartId, 1)
      : stepLine(product, lines.at(-1)?.id, 1);
  }

  return {
    lines: sync.lines,
    prompt,
    busy,
    isClearing,
    loadPage: sync.loadPage,
    flush: sync.flush,
    dismiss,
    customise: (product: Product) => open(product, choices(product)),
    /** Updates all rows after the cart was changed elsewhere. */
    reload: () => afterPendingUpdates(() => sync.run(sync.readCart)).catch(showApiError),
    /** Updates all rows if the last attempt to do so has failed. */
    refresh: () => sync.run(sync.refresh).catch(() => undefined),

    /** Adds a product from its sheet. The user can close the sheet in the meantime, so the row shows progress too. */
    async addLine(product: Product, request: AddRequest, setBusy: (isBusy: boolean) => void) {
      setBusy(true);
      const response = await run(product, () => addLine(product, request));
      setBusy(false);
      return response;
    },

    async add(product: Product) {
      if (isBusy(product) || !acceptsOrders(product)) return;
      playHapticEffect('impactLight');
      await runTap(product, () => addFromRow(product));
    },

    async step(product: Product, direction: Direction) {
      const line = shownLines(product).at(-1);
      if (!line || isBusy(product) || !acceptsOrders(product)) return;
      const {id, cartId} = line;
      if (direction > 0 && isScheduled(product)) await runTap(product, () => stepScheduled(product, cartId));
      else if (!isCustomisable(product)) stepLine(product, id, direction);
      else await runTap(product, () => stepCustomised(product, cartId, direction));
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
