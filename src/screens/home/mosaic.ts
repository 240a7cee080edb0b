import {moderateScaleVertical} from '@/theme/sizes';

const TALL = moderateScaleVertical(250);

/** Ten tiles fill six lines: three pairs, a wide one, a tall pair, and a wide one again. */
export const mosaic = <Item extends {id: number}>(items: readonly Item[]) =>
  items.map((item, position) => {
    const place = position % 10;
    return {
      item,
      id: item.id,
      span: place === 6 || place === 9 ? 3 : 1.5,
      rowHeight: place === 7 || place === 8 ? TALL : undefined,
    };
  });
