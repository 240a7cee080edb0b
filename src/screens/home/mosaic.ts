import {moderateScaleVertical} from '@/theme/sizes';

const TALL_ROW_HEIGHT = moderateScaleVertical(250);

/**
 * Lays out tiles in a pattern that repeats every ten: three pairs, a full-width tile, a tall pair, a full-width tile.
 */
export const mosaic = <Item extends {id: number}>(items: readonly Item[]) =>
  items.map((item, index) => {
    const slot = index % 10;
    return {
      item,
      id: item.id,
      span: slot === 6 || slot === 9 ? 3 : 1.5,
      rowHeight: slot === 7 || slot === 8 ? TALL_ROW_HEIGHT : undefined,
    };
  });
