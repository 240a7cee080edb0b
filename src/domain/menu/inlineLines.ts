import {nextQuantity} from '@/domain/cart/quantityStep';
import type {CartLineRef, Product} from '@/domain/catalogue/product';

/** A cart line, as stored by a list with an inline cart. */
export type InlineLine = {
  id: number;
  cartId: number;
  productId: number;
  /** The quantity in the server's last response. */
  stored: number;
  /** The quantity of the last tap, until the server has answered. 0 removes the line. */
  tapped?: number;
};

export type InlineLines = readonly InlineLine[];

export const inlineLine = (productId: number, {id, cart_id, quantity}: CartLineRef): InlineLine => ({
  id: Number(id),
  cartId: Number(cart_id),
  productId: Number(productId),
  stored: Number(quantity) || 0,
});

export const linesOf = (lines: InlineLines, productId: number) =>
  lines.filter(line => line.productId === Number(productId));

export const shownQuantity = ({stored, tapped}: InlineLine) => tapped ?? stored;

/** Returns the quantity on a product's row: the total of its lines. */
export const rowQuantity = (lines: InlineLines, productId: number) =>
  linesOf(lines, productId).reduce((total, line) => total + shownQuantity(line), 0);

export type Direction = 1 | -1;

/** Returns the quantity after a tap on + or −. A step below the minimum gives 0, which removes the line. */
export const steppedQuantity = (quantity: number, direction: Direction, product: Product): number =>
  nextQuantity({quantity, product}, direction, 'batch');
