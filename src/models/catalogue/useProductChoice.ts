import {useState} from 'react';
import {Actions} from '@/actions/actions';
import type {VariantResponse} from '@/actions/catalogueActions';
import {ApiError, requireData} from '@/api/apiError';
import type {QuantityStep} from '@/domain/cart/quantityStep';
import {
  addonFields,
  addonsPrice,
  incompleteAddonSets,
  minSelectionText,
  noAddons,
  toggleAddon,
} from '@/domain/catalogue/addons';
import type {AddonOption, AddonSet, Product, VariantOption} from '@/domain/catalogue/product';
import {variantPrice} from '@/domain/catalogue/productView';
import {minQuantity, decreaseQuantity, increaseQuantity} from '@/domain/catalogue/quantity';
import {canBeOrdered, isOutOfStock, stockLimit, stockOf} from '@/domain/catalogue/stock';
import {lookupRequest, noVariant, toggleVariant, type VariantChoice} from '@/domain/catalogue/variants';
import {isVendorOpen} from '@/domain/catalogue/vendorView';
import {Strings} from '@/languages/strings';
import {addToCart} from '@/models/cart/addToCart';
import {readChangedCart} from '@/models/cart/cartRequests';
import {showApiError} from '@/models/requests/showApiError';
import {showError} from '@/utils/feedback/messages';
import {createRequestTracker} from '@/utils/requestTracker';

type ProductResponse = {products: Product; relatedProducts?: Product[] | null};

/** The lookup of the variant for the selected options. The previous variant stays displayed until the next is found. */
type VariantLookup = {status: 'pending' | 'found' | 'unavailable' | 'failed'; variant?: VariantResponse};

export type ProductChoiceOptions = {
  /** `single` starts at 1 and steps by 1, whatever the product's minimum and batch size. */
  quantityStep?: QuantityStep;
  /** Replaces the function that adds the line, for a caller that keeps track of the cart. */
  addLine?: typeof addToCart;
  /** Treats a stock of 0 as sold out even if the product's stock is not tracked. */
  ignoresInventoryFlag?: boolean;
  /** Also shows the back end's message if no variant has the selected options. */
  flashesUnavailable?: boolean;
  /** Clears the add-ons when the last variant option is deselected. */
  resetsAddons?: boolean;
};

/**
 * Loads a product and holds the variant, add-ons and quantity to add to the cart. Adding is disabled until the selected
 * options resolve to a variant, so the cart always gets what is selected.
 */
export function useProductChoice(
  id: number,
  {
    quantityStep = 'batch',
    addLine,
    ignoresInventoryFlag,
    flashesUnavailable,
    resetsAddons,
  }: ProductChoiceOptions = {},
) {
  const [loaded, setLoaded] = useState<ProductResponse>();
  const [hasFailed, setFailed] = useState(false);
  const [variants, setVariants] = useState(noVariant);
  const [lookup, setLookup] = useState<VariantLookup>();
  const [addons, setAddons] = useState(noAddons);
  const [incompleteSets, setIncompleteSets] = useState<readonly AddonSet[]>([]);
  const [quantity, setQuantity] = useState(1);
  const [isAdding, setAdding] = useState(false);
  const [productLoads] = useState(createRequestTracker);
  const [variantLookups] = useState(createRequestTracker);

  const product = loaded?.products;
  const variantSets = product?.variant_set ?? [];
  const addonSets = product?.add_on ?? [];
  const hasSelection = Object.keys(variants).length > 0;
  const activeVariant = hasSelection ? lookup?.variant : product?.variant?.[0];
  const details = product && {
    ...product,
    ...(hasSelection ? lookup?.variant : undefined),
    id: product.id,
    inwishlist: product.inwishlist, // variants aren't saved, only products
  };
  // Only the product response has the stock count and category type; the variant response doesn't.
  const stock =
    details &&
    stockOf({
      ...details,
      variant: product.variant,
      category: product.category,
      ...(ignoresInventoryFlag && {has_inventory: 1}),
    });
  const isResolved = !hasSelection || lookup?.status === 'found';
  const quantityRules = (record: Product | undefined) => (quantityStep === 'batch' && record) || {};

  async function load() {
    const isLatest = productLoads.start();
    setFailed(false);
    const result = await fetchProduct(id).catch(toError);
    if (!isLatest()) return;
    if (result instanceof Error) {
      setFailed(true);
      showApiError(result);
    } else {
      setLoaded(result);
      if (!product) setQuantity(minQuantity(quantityRules(result.products)));
    }
  }

  async function lookUpVariant(choice: VariantChoice) {
    const isLatest = variantLookups.start();
    setLookup(current => ({...current, status: 'pending'}));
    const result = await Actions.getProductDetailByVariants(
      [details?.sku ?? ''],
      lookupRequest(variantSets, choice),
    )
      .then(({data}) => requireData(data))
      .catch(toError);
    if (!isLatest()) return;
    if (!(result instanceof Error)) setLookup({status: 'found', variant: result});
    else {
      const isUnavailable = isVariantUnavailable(result);
      setLookup(current => ({...current, status: isUnavailable ? 'unavailable' : 'failed'}));
      if (!isUnavailable || flashesUnavailable) showApiError(result);
    }
  }

  const loadSelection = (choice: VariantChoice) =>
    void (Object.keys(choice).length ? lookUpVariant(choice) : load());

  return {
    /** The product merged with the selected variant. Undefined until loaded. */
    details,
    related: loaded?.relatedProducts ?? [],
    hasFailed,
    /** The base price stays until a lookup has found a variant. */
    price: variantPrice(activeVariant ?? product?.variant?.[0]),

    variantSets,
    variants,
    toggleVariant(option: VariantOption) {
      const choice = toggleVariant(variants, option);
      setVariants(choice);
      if (!Object.keys(choice).length) {
        variantLookups.invalidate();
        setLookup(undefined);
        setQuantity(minQuantity(quantityRules(product)));
        if (resetsAddons) setAddons(noAddons);
      }
      loadSelection(choice);
    },
    /** The status of the variant lookup: "unavailable" if no variant has the selected combination. */
    lookupStatus: lookup?.status,

    addonSets,
    addons,
    addonsPrice: addonsPrice(addonSets, addons),
    toggleAddon: (set: AddonSet, option: AddonOption) => setAddons(toggleAddon(set, addons, option)),
    /** The add-on sets that were below their minimum at the last validation. */
    incompleteSets,
    validateAddons(): boolean {
      const incomplete = incompleteAddonSets(addonSets, addons);
      setIncompleteSets(incomplete);
      const [first] = incomplete;
      if (!first) return true;
      showError(`${Strings.CHOICE_OF} ${first.title}: ${minSelectionText(first)}`); // it may be off screen
      return false;
    },

    quantity,
    isAtMinimum: quantity <= minQuantity(quantityRules(details)),
    decrease: () => setQuantity(decreaseQuantity(quantity, quantityRules(details))),
    increase() {
      const next =
        details && increaseQuantity(quantity, quantityRules(details), stock ? stockLimit(stock) : 0);
      if (next) setQuantity(next);
      else showError(Strings.MAXIMUM_LIMIT_REACHED);
    },

    /** Units of the first variant in stock. */
    remainingStock: stock?.remaining ?? 0,
    isOutOfStock: stock !== undefined && isOutOfStock(stock),
    canBeOrdered: stock !== undefined && canBeOrdered(stock),
    isVendorOpen: isVendorOpen(details?.vendor ?? {}),
    canAdd: isResolved && activeVariant !== undefined,
    isAdding,
    /** Adds the product to the cart. Resolves to undefined if it wasn't added. */
    async add() {
      if (isAdding || !isResolved || !product || !activeVariant) return undefined;
      const sku = hasSelection ? activeVariant.sku : product.sku;
      const line = {sku, quantity, product_variant_id: activeVariant.id, ...addonFields(addonSets, addons)};
      if (addLine) return addLine(line, setAdding);
      const response = await addToCart(line, setAdding);
      if (!response) readChangedCart().catch(() => undefined); // for the badge: only the response may have been lost
      return response;
    },

    /** Loads the product, or the selected variant if there is one. Call it on focus and to retry. */
    refresh: () => loadSelection(variants),
    /** Edits the product and its related products, e.g. to change a wishlist flag. */
    updateProducts(edit: (product: Product) => Product) {
      if (loaded) productLoads.invalidate(); // a refresh in flight would undo this; a first load has to finish
      setLoaded(
        current =>
          current && {
            products: edit(current.products),
            relatedProducts: current.relatedProducts?.map(edit),
          },
      );
    },
  };
}

async function fetchProduct(id: number): Promise<ProductResponse> {
  const {data} = await Actions.getProductDetailByProductId([id]);
  return {...data, products: requireData(data?.products)};
}

const toError = (error: unknown) => (error instanceof Error ? error : new Error(String(error)));

const isVariantUnavailable = (error: Error) =>
  error instanceof ApiError && Boolean((error.data as {variant_empty?: unknown} | undefined)?.variant_empty);
