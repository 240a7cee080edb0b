import type {Wishlists} from './records';

/** Marks or unmarks; tells whether it is marked now. */
export function toggleWish(wishlists: Wishlists, userId: number, productId: number): boolean {
  const marked = wishlists.get(userId) ?? [];
  const isMarked = marked.includes(productId);
  wishlists.set(userId, isMarked ? marked.filter(id => id !== productId) : [...marked, productId]);
  return !isMarked;
}
