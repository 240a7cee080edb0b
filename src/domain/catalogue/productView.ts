import {isSet} from '@/domain/flag';
import {resolveImageUrl, type ImageRef} from '@/domain/image';
import {hasAmount, money} from '@/domain/money';
import type {CurrencyInfo} from '@/domain/tenant/settings';
import type {Product, ProductMedia, ProductVariant} from './product';
import {ratingText} from './rating';

/** The display values of a product for cards and rows. Missing strings are empty. */
export type ProductView = {
  title: string;
  description: string;
  category: string;
  vendor: string;
  price: string;
  rating?: string;
  image?: ImageRef;
  /** True if the tenant allows this product on a wishlist. */
  canWishlist: boolean;
  isInWishlist: boolean;
};

export const productTitle = (product: Partial<Product> | null | undefined): string =>
  product?.translation?.[0]?.title || product?.translation_title || '';

export function productView(product: Partial<Product>, currency: CurrencyInfo | undefined): ProductView {
  return {
    title: productTitle(product),
    description: product.translation_description ?? '',
    category: product.category?.category_detail?.translation?.[0]?.name ?? '',
    vendor: product.vendor?.name ?? '',
    price: money(currency, variantPrice(product.variant?.[0])),
    rating: ratingText(product.averageRating),
    image: mediaImage(product.media?.[0] ?? product.product_media?.[0]),
    canWishlist: isSet(product.is_wishlist),
    isInWishlist: Boolean(product.inwishlist),
  };
}

/** Returns the price in the selected currency. The back end sends the tenant's base price and a multiplier. */
export const variantPrice = ({price, multiplier}: Partial<ProductVariant> = {}): number | undefined =>
  hasAmount(price) ? Number(price) * (Number(multiplier) || 1) : undefined;

const hasUrl = (image: ImageRef) => resolveImageUrl(image, '') !== undefined;

/** Returns the image of a media item, if it has a URL. Lists nest it under `path`; banners send it directly. */
export function mediaImage(media: ProductMedia | undefined): ImageRef | undefined {
  const image = media?.image;
  if (!image) return undefined;
  if ('path' in image && image.path) return hasUrl(image.path) ? image.path : undefined;
  return 'image_path' in image && hasUrl(image) ? image : undefined;
}
