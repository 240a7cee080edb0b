import type {DimensionValue, StyleProp, ViewStyle} from 'react-native';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {BlockSkeleton} from './BlockSkeleton';

type Props = {
  listSize?: number;
  cardWidth?: DimensionValue;
  height?: number;
  /** Number of text lines below the image. */
  pRows?: number;
  pWidth?: DimensionValue;
  containerStyle?: StyleProp<ViewStyle>;
  rowContainerstyle?: StyleProp<ViewStyle>;
  /** Renders two cards side by side. */
  isRow?: boolean;
};

export const HALF_CARD_WIDTH = 0.5 * width - moderateScale(12);
const cardRow = {marginHorizontal: moderateScale(8)};

const LINE_HEIGHT = 8;

/** Returns the bars for a paragraph, with a shorter last line. */
export const textLines = (count: number, lineWidth: DimensionValue = '100%') =>
  Array.from({length: count}, (_, line) => ({
    height: LINE_HEIGHT,
    width: count > 1 && line === count - 1 ? ('60%' as const) : lineWidth,
  }));

export const CardSkeleton = ({
  cardWidth = HALF_CARD_WIDTH,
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
