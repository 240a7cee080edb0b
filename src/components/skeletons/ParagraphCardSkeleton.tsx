import type {StyleProp, ViewStyle} from 'react-native';
import {gutter, moderateScale, productCardWidth} from '@/theme/sizes';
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

/** Placeholder for a `ProductGridCard`, of the same size: a square image, two text lines and a button. */
export const ParagraphCardSkeleton = ({cardWidth = productCardWidth, isRow, ...rest}: Props) => (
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
