import type {StyleProp, ViewStyle} from 'react-native';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {BlockSkeleton} from './BlockSkeleton';
import {textLines} from './CardSkeleton';

type Props = {
  /** Three cards in a row. */
  isRow?: boolean;
  listSize?: number;
  cardWidth?: number;
  height?: number;
  /** Number of text lines below each image. */
  pRows?: number;
  marginHorizontal?: number;
  containerStyle?: StyleProp<ViewStyle>;
  rowContainerstyle?: StyleProp<ViewStyle>;
};

const CARD_WIDTH = 0.297 * width;

/** Placeholder for a grid of images with captions. */
export const GridSkeleton = ({
  isRow,
  cardWidth = CARD_WIDTH,
  height = moderateScaleVertical(128),
  pRows = 1,
  marginHorizontal = moderateScale(8),
  ...rest
}: Props) => (
  <BlockSkeleton
    {...rest}
    cardWidth={cardWidth}
    height={height}
    bars={textLines(pRows).map(line => ({...line, style: captionStyle}))}
    columns={isRow ? 3 : 1}
    rowStyle={{marginHorizontal}}
  />
);

const captionStyle = {marginTop: -4, marginBottom: 10};

/** Always has one line of text below each image. */
export const SimpleGridSkeleton = (props: Omit<Props, 'pRows'>) => <GridSkeleton {...props} />;
