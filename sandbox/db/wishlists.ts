import type {Wishlists} from './types';

/** Adds or removes the product. Returns true if it is now in the wishlist. */
export function toggleWishlist(wishlists: Wishlists, userId: number, productId: number): boolean {
  const productIds = wishlists.get(userId) ?? [];
  const wasListed = productIds.includes(productId);
  wishlists.set(userId, wasListed ? productIds.filter(id => id !== productId) : [...productIds, productId]);
  return !wasListed;
}
