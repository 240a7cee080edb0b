import type {Product} from '@/domain/catalogue/product';
import {playHapticEffect} from '@/platform/haptics';
import {pushRoute} from '@/routing/navigate';

export const openProduct = (product: Product) => pushRoute('productDetail', {data: product});

/** For a card's add button. These lists leave the adding to the product detail screen. */
export function openProductToAdd(product: Product) {
  playHapticEffect('rigid');
  openProduct(product);
}
