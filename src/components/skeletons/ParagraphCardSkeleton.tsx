import type {StyleProp, ViewStyle} from 'react-native';
import {gutter, moderateScale, width} from '@/theme/sizes';
import {radius} from '@/theme/tokens';
import {BlockSkeleton} from './BlockSkeleton';

type Props = {
  listSize?: number;
  cardWidth?: number;
  containerStyle?: StyleProp<ViewStyle>;
  rowContainerstyle?: StyleProp<ViewStyle>;
  /** Renders two cards side by side. */
  isRow?: boolean;
};

/** Matches the size of `ProductGridCard`, so the layout doesn't shift when the products load. */
const CARD_WIDTH = 0.5 * width - 21.5;

/** Placeholder for a product in a grid: a square image, two text lines and a button. */
export const ParagraphCardSkeleton = ({cardWidth = CARD_WIDTH, isRow, ...rest}: Props) => (
  <BlockSkeleton
    {...rest}
    cardWidth={cardWidth}
    bars={[
      {height: cardWidth, style: {marginTop: 7, marginBottom: 14, borderRadius: radius.md}},
      {height: 12, width: '60%', style: {marginTop: 0, marginBottom: 10, alignSelf: 'center'}},
      {height: 12, width: '30%', style: {marginTop: 0, marginBottom: 14, alignSelf: 'center'}},
      {height: 44, style: {marginVertical: 0, borderRadius: radius.md}},
    ]}
    columns={isRow ? 2 : 1}
    rowStyle={{marginHorizontal: gutter - moderateScale(10)}}
  />
);
