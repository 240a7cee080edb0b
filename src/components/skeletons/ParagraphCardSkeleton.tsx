import type {StyleProp, ViewStyle} from 'react-native';
import {gutter, moderateScale, width} from '@/theme/sizes';
import {BlockSkeleton} from './BlockSkeleton';

type Props = {
  listSize?: number;
  cardWidth?: number;
  containerStyle?: StyleProp<ViewStyle>;
  rowContainerstyle?: StyleProp<ViewStyle>;
  /** Two such cards side by side. */
  isRow?: boolean;
};

/** As wide as `ProductGridCard`, and as high: the cards take its place without a jump. */
const CARD = 0.5 * width - 21.5;

/** A square picture, two lines of text and a button: a product in a grid. */
export const ParagraphCardSkeleton = ({cardWidth = CARD, isRow, ...rest}: Props) => (
  <BlockSkeleton
    {...rest}
    cardWidth={cardWidth}
    bars={[
      {height: cardWidth, style: {marginTop: 7, marginBottom: 14, borderRadius: 10}},
      {height: 12, width: '60%', style: {marginTop: 0, marginBottom: 10, alignSelf: 'center'}},
      {height: 12, width: '30%', style: {marginTop: 0, marginBottom: 14, alignSelf: 'center'}},
      {height: 44, style: {marginVertical: 0, borderRadius: 10}},
    ]}
    columns={isRow ? 2 : 1}
    rowStyle={{marginHorizontal: gutter - moderateScale(10)}}
  />
);
