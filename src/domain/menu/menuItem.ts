import type {Product} from '@/domain/catalogue/product';
import {variantPrice} from '@/domain/catalogue/productView';
import {isService, stockOf} from '@/domain/catalogue/stock';

const hasAddons = (product: Product) => Boolean(product.add_on?.length);
export const hasVariants = (product: Product) => Boolean(product.variantSet?.length);
export const isCustomisable = (product: Product) => hasAddons(product) || hasVariants(product);

/** True for a service that is booked for a day and time. */
export const isScheduled = (product: Product) => product.mode_of_service === 'schedule';

/** True if ADD opens a sheet instead of adding the product. */
export const needsChoices = (product: Product) => isCustomisable(product) || isScheduled(product);

export const isSoldOut = (product: Product, businessType: string | undefined) =>
  stockOf(product).remaining === 0 &&
  !isService(product) &&
  businessType !== 'laundry' &&
  Number(product.has_inventory ?? 1) !== 0;

export function rowPrice({variant, variant_multiplier}: Product): number | undefined {
  const first = variant?.[0];
  return variantPrice({price: first?.price, multiplier: Number(first?.multiplier) || variant_multiplier});
}
