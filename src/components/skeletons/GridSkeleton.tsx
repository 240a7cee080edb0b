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
  /** Lines of text under each picture. */
  pRows?: number;
  marginHorizontal?: number;
  containerStyle?: StyleProp<ViewStyle>;
  rowContainerstyle?: StyleProp<ViewStyle>;
};

/** Where a grid of pictures with names will be. */
export const GridSkeleton = ({
  isRow,
  cardWidth = 0.297 * width,
  height = moderateScaleVertical(128),
  pRows = 1,
  marginHorizontal = moderateScale(8),
  ...rest
}: Props) => (
  <BlockSkeleton
    {...rest}
    cardWidth={cardWidth}
    height={height}
    bars={textLines(pRows).map(line => ({...line, style: underPicture}))}
    columns={isRow ? 3 : 1}
    rowStyle={{marginHorizontal}}
  />
);

const underPicture = {marginTop: -4, marginBottom: 10};

export const SimpleGridSkeleton = (props: Omit<Props, 'pRows'>) => <GridSkeleton {...props} />;
