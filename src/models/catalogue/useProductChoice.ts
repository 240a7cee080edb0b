import {useState} from 'react';
import {Actions} from '@/actions/actions';
import type {VariantAnswer} from '@/actions/catalogueActions';
import {ApiError} from '@/api/failure';
import {addonFields, groupsInNeed, needText, noAddons, toggleAddon} from '@/domain/catalogue/addons';
import type {AddonOption, AddonSet, Product, VariantOption} from '@/domain/catalogue/product';
import {variantPrice} from '@/domain/catalogue/productView';
import {leastQuantity, lessOf, moreOf} from '@/domain/catalogue/quantity';
import {canBeOrdered, isOutOfStock, stockOf} from '@/domain/catalogue/stock';
import {lookupRequest, noVariant, toggleVariant, type VariantChoice} from '@/domain/catalogue/variants';
import {isVendorOpen} from '@/domain/catalogue/vendorView';
import {Strings} from '@/languages/strings';
import {createRequestTracker} from '@/utils/requestTracker';
import {showError} from '@/utils/feedback/messages';
import {addToCart} from '@/models/cart/addToCart';
import {showApiError} from '@/models/requests/showApiError';

type Loaded = {products: Product; relatedProducts?: Product[]};

/** Which variant has the marked options. The one found last stays in view until the next is known. */
type LookUp = {state: 'asking' | 'found' | 'none' | 'failed'; variant?: VariantAnswer};

/**
 * One product on its way into the cart: its variant, its add-ons, its quantity. What is marked is what is sold:
 * while the marked options have no variant for an answer, nothing is.
 */
export function useProductChoice(id: number) {
  const [loaded, setLoaded] = useState<Loaded>();
  const [hasFailed, setFailed] = useState(false);
  const [variants, setVariants] = useState(noVariant);
  const [lookUp, setLookUp] = useState<LookUp>();
  const [addons, setAddons] = useState(noAddons);
  const [inNeed, setInNeed] = useState<readonly AddonSet[]>([]);
  const [quantity, setQuantity] = useState(1);
  const [isAdding, setAdding] = useState(false);
  const [latest] = useState(createRequestTracker);

  const product = loaded?.products;
  const variantSets = product?.variant_set ?? [];
  const addonSets = product?.add_on ?? [];
  const isMarked = Object.keys(variants).length > 0;
  const offer = isMarked ? lookUp?.variant : product?.variant?.[0];
  const shown = product && {...product, ...(isMarked ? lookUp?.variant : undefined), id: product.id};
  // Only the product's own answer counts pieces and says what kind of thing it is.
  const stock = shown && stockOf({...shown, variant: product.variant, category: product.category});
  const isSettled = !isMarked || lookUp?.state === 'found';

  async function load() {
    const isLatest = latest.start();
    setFailed(false);
    const answer = await Actions.getProductDetailByProductId([id]).catch(toFailure);
    if (!isLatest()) return;
    if (answer instanceof Error) {
      setFailed(true);
      showApiError(answer);
    } else {
      setLoaded(answer.data);
      if (!product) setQuantity(leastQuantity(answer.data.products));
    }
  }

  async function find(choice: VariantChoice) {
    const isLatest = latest.start();
    const variant = lookUp?.variant;
    setLookUp({state: 'asking', variant});
    const answer = await Actions.getProductDetailByVariants(
      [shown?.sku ?? ''],
      lookupRequest(variantSets, choice),
    ).catch(toFailure);
    if (!isLatest()) return;
    if (!(answer instanceof Error)) setLookUp({state: 'found', variant: answer.data});
    else if (isNotMade(answer)) setLookUp({state: 'none', variant});
    else {
      setLookUp({state: 'failed', variant});
      showApiError(answer);
    }
  }

  const ask = (choice: VariantChoice) => void (Object.keys(choice).length ? find(choice) : load());

  return {
    /** The product, in the marked variant's dress. Nothing until it has been loaded. */
    shown,
    related: loaded?.relatedProducts ?? [],
    hasFailed,
    /** While the first look-up is under way the old price stays, so that it does not flicker. */
    price: variantPrice(offer ?? (lookUp?.state === 'asking' ? product?.variant?.[0] : undefined)),

    variantSets,
    variants,
    toggleVariant(option: VariantOption) {
      const choice = toggleVariant(variants, option);
      setVariants(choice);
      if (!Object.keys(choice).length) {
        setLookUp(undefined);
        setQuantity(leastQuantity(product ?? {}));
      }
      ask(choice);
    },
    /** How the search for the marked variant stands: "none" when its options do not go together. */
    lookUp: lookUp?.state,

    addonSets,
    addons,
    toggleAddon: (set: AddonSet, option: AddonOption) => setAddons(toggleAddon(set, addons, option)),
    /** Groups that lacked a choice when it was last checked. */
    inNeed,
    checkAddons(): boolean {
      const short = groupsInNeed(addonSets, addons);
      setInNeed(short);
      const [first] = short;
      if (!first) return true;
      showError(`${Strings.CHOICE_OF} ${first.title}: ${needText(first)}`); // it may be scrolled out of sight
      return false;
    },

    quantity,
    less: () => shown && setQuantity(lessOf(quantity, shown)),
    more() {
      const next = shown && moreOf(quantity, shown, stock?.left ?? 0);
      if (next) setQuantity(next);
      else showError(Strings.MAXIMUM_LIMIT_REACHED);
    },

    isOutOfStock: stock !== undefined && isOutOfStock(stock),
    canBeOrdered: stock !== undefined && canBeOrdered(stock),
    isVendorOpen: isVendorOpen(shown?.vendor ?? {}),
    canAdd: isSettled && offer !== undefined,
    isAdding,
    /** Answers the cart's reply, or nothing when the product did not get in. */
    async add() {
      if (isAdding || !isSettled || !product || !offer) return undefined;
      const sku = isMarked ? offer.sku : product.sku;
      return addToCart(
        {sku, quantity, product_variant_id: offer.id, ...addonFields(addonSets, addons)},
        setAdding,
      );
    },

    /** Asks for what is on screen: on opening, on coming back, and after a failure. */
    refresh: () => ask(variants),
    /** Lays fields over what is shown, such as a new mark of the wishlist. */
    change(fields: Partial<Product>) {
      if (lookUp?.state !== 'asking') latest.invalidate(); // a refresh under way does not know of it yet
      if (loaded) setLoaded({...loaded, products: {...loaded.products, ...fields}});
      if (lookUp?.variant)
        setLookUp({...lookUp, variant: {...lookUp.variant, ...fields, id: lookUp.variant.id}});
    },
  };
}

const toFailure = (error: unknown) => (error instanceof Error ? error : new Error(String(error)));

const isNotMade = (error: Error) =>
  error instanceof ApiError && Boolean((error.data as {variant_empty?: unknown} | undefined)?.variant_empty);
