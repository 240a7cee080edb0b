import type {StyleProp, ViewStyle} from 'react-native';
import {BlockSkeleton} from './BlockSkeleton';
import {cardRow, HALF_CARD} from './CardSkeleton';

type Props = {
  listSize?: number;
  cardWidth?: number;
  containerStyle?: StyleProp<ViewStyle>;
  rowContainerstyle?: StyleProp<ViewStyle>;
  /** Two such cards side by side. */
  isRow?: boolean;
};

/** A square picture, two lines of text and a button: a product in a grid. */
export const ParagraphCardSkeleton = ({cardWidth = HALF_CARD, isRow, ...rest}: Props) => (
  <BlockSkeleton
    {...rest}
    cardWidth={cardWidth}
    bars={[{height: cardWidth}, {height: 15}, {height: 15, width: '60%'}, {height: 40}]}
    columns={isRow ? 2 : 1}
    rowStyle={cardRow}
  />
);
