import {isSet} from '@/domain/flag';
import type {ImageRef} from '@/domain/image';
import {money} from '@/domain/money';
import type {CurrencyInfo} from '@/domain/tenant/settings';
import type {Product, ProductMedia, ProductVariant} from './product';
import {ratingText} from './rating';

/** What cards and rows show of a product. Texts are empty where the record has nothing. */
export type ProductView = {
  title: string;
  description: string;
  category: string;
  vendor: string;
  price: string;
  rating?: string;
  picture?: ImageRef;
  /** The tenant offers a wishlist for this product. */
  hasHeart: boolean;
  isWished: boolean;
};

export function productView(product: Partial<Product>, currency: CurrencyInfo | undefined): ProductView {
  return {
    title: product.translation?.[0]?.title ?? '',
    description: product.translation_description ?? '',
    category: product.category?.category_detail?.translation?.[0]?.name ?? '',
    vendor: product.vendor?.name ?? '',
    price: money(currency, variantPrice(product.variant?.[0])),
    rating: ratingText(product.averageRating),
    picture: mediaPicture(product.media?.[0] ?? product.product_media?.[0]),
    hasHeart: isSet(product.is_wishlist),
    isWished: Boolean(product.inwishlist),
  };
}

/** Prices come in the tenant's first currency; the multiplier turns them into the chosen one. */
export const variantPrice = ({price, multiplier}: Partial<ProductVariant> = {}): number | undefined =>
  price === undefined || price === null || price === '' ? undefined : Number(price) * Number(multiplier ?? 1);

/** Lists wrap the picture in a `path`, banners send it as it is. */
export function mediaPicture(media: ProductMedia | undefined): ImageRef | undefined {
  const image = media?.image;
  if (!image) return undefined;
  return 'path' in image && image.path ? image.path : (image as ImageRef);
}
