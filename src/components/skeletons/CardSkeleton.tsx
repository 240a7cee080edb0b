import type {DimensionValue, StyleProp, ViewStyle} from 'react-native';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {BlockSkeleton} from './BlockSkeleton';

type Props = {
  listSize?: number;
  cardWidth?: DimensionValue;
  height?: number;
  /** Lines of text under the picture. */
  pRows?: number;
  pWidth?: DimensionValue;
  containerStyle?: StyleProp<ViewStyle>;
  rowContainerstyle?: StyleProp<ViewStyle>;
  /** Two such cards side by side. */
  isRow?: boolean;
};

export const HALF_CARD = 0.5 * width - moderateScale(12);
export const cardRow = {marginHorizontal: moderateScale(8)};

const LINE = 8;

/** Text ends somewhere in its last line. */
export const textLines = (count: number, lineWidth: DimensionValue = '100%') =>
  Array.from({length: count}, (_, line) => ({
    height: LINE,
    width: count > 1 && line === count - 1 ? ('60%' as const) : lineWidth,
  }));

export const CardSkeleton = ({
  cardWidth = HALF_CARD,
  height = moderateScaleVertical(128),
  pRows = 0,
  pWidth,
  isRow,
  ...rest
}: Props) => (
  <BlockSkeleton
    {...rest}
    cardWidth={cardWidth}
    height={height}
    bars={textLines(pRows, pWidth)}
    columns={isRow ? 2 : 1}
    rowStyle={cardRow}
  />
);
