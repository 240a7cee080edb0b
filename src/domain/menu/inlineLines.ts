import {nextQuantity} from '@/domain/cart/quantityStep';
import type {CartLineRef, Product} from '@/domain/catalogue/product';

/** A cart line, as stored by a list with an inline cart. */
export type InlineLine = {
  id: number;
  cartId: number;
  productId: number;
  /** The quantity that the server has. */
  confirmed: number;
  /** The quantity that the row shows. 0 while a removal is pending. */
  wanted: number;
  /** The quantity in the request in flight, or in one that failed and has a newer quantity to follow it. */
  sending?: number;
};

export type InlineLines = readonly InlineLine[];

export type LineEvent =
  /** The server reported `lines`. They are all the lines that the products in `replaces` have. */
  | {type: 'loaded'; lines: InlineLines; replaces: ReadonlySet<number>}
  | {type: 'changed'; id: number; wanted: number}
  | {type: 'sent' | 'confirmed' | 'failed'; id: number}
  | {type: 'cleared'};

export function reduceLines(lines: InlineLines, event: LineEvent): InlineLines {
  if (event.type === 'cleared') return [];
  if (event.type === 'loaded') {
    // A response doesn't include taps that the server has not confirmed yet.
    const pending = new Set(lines.filter(isPending).map(line => line.productId));
    const loaded = event.lines.filter(line => !pending.has(line.productId));
    const isReplaced = ({id, productId}: InlineLine) =>
      !pending.has(productId) && (event.replaces.has(productId) || loaded.some(line => line.id === id));
    return [...lines.filter(line => !isReplaced(line)), ...loaded];
  }
  return lines.flatMap(line => {
    if (line.id !== event.id) return [line];
    const {sending, ...idle} = line;
    switch (event.type) {
      case 'changed':
        return sending === 0 ? [line] : [{...line, wanted: event.wanted}]; // a sent removal cannot be undone
      case 'sent':
        return [{...line, sending: line.wanted}];
      case 'confirmed':
        return sending === 0 ? [] : [{...idle, confirmed: sending ?? line.confirmed}];
      case 'failed':
        // `sending` stays if the user has tapped since: the server may have it, so even the old quantity is sent.
        return [line.wanted === sending ? {...idle, wanted: line.confirmed} : line];
    }
  });
}

export const isPending = (line: InlineLine) => line.wanted !== line.confirmed || line.sending !== undefined;

export const inlineLine = (productId: number, {id, cart_id, quantity}: CartLineRef): InlineLine => ({
  id: Number(id),
  cartId: Number(cart_id),
  productId: Number(productId),
  confirmed: Number(quantity) || 0,
  wanted: Number(quantity) || 0,
});

export const linesOf = (lines: InlineLines, productId: number) =>
  lines.filter(line => line.productId === Number(productId));

/** Returns the quantity on a product's row: the total of its lines. */
export const rowQuantity = (lines: InlineLines, productId: number) =>
  linesOf(lines, productId).reduce((total, line) => total + line.wanted, 0);

export type Direction = 1 | -1;

/** Returns the quantity after a tap on + or −. A step below the minimum gives 0, which removes the line. */
export const steppedQuantity = (quantity: number, direction: Direction, product: Product): number =>
  nextQuantity({quantity, product}, direction, 'batch');
