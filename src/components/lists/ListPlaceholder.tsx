/*
 * Picks one of several views to stand in for an empty list. `isLoading` is tested first and
 * separates the skeletons from the empty state, and after that `isRow` takes precedence over
 * `isVendorList`. `Cell` draws the card for both the row and the single-card layout, using the
 * size props gathered in `card`.
 */
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {CardSkeleton} from '@/components/skeletons/CardSkeleton';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {NoDataView} from './NoDataView';

type Props = {
  isLoading?: boolean;
  /**
   * Used only by the "no data" message, as is `containerStyle`. The skeletons ignore both.
   */
  text?: string;
  containerStyle?: StyleProp<ViewStyle>;
  listSize?: number;
  /**
   * Defaults to a scaled 150 in `Cell`. The vendor skeletons ignore it and use their own widths of
   * 200 and 95.
   */
  cardWidth?: number;
  /** Three cards side by side. */
  isRow?: boolean;
  /** Shows five vendor skeletons while loading, and no empty state afterwards. */
  isVendorList?: boolean;
};

/** Placeholder for an empty list: skeletons while loading, otherwise a "no data" message. */
export function ListPlaceholder({isLoading, isRow, isVendorList, text, containerStyle, ...card}: Props) {
  // `isVendorList` suppresses the message only on its own. With `isRow` set as well, the message
  // appears.
  if (!isLoading)
    return isVendorList && !isRow ? null : <NoDataView text={text} containerStyle={containerStyle} />;
  if (isRow) {
    return (
      <SkeletonPulse style={styles.row}>
        {[1, 2, 3].map(cell => (
          <Cell key={cell} {...card} />
        ))}
      </SkeletonPulse>
    );
  }
  // With neither layout flag there is one card, drawn without the `SkeletonPulse` that the other
  // two layouts put around theirs.
  if (!isVendorList) return <Cell {...card} />;
  return (
    <SkeletonPulse>
      {[1, 2, 3, 4, 5].map(vendor => (
        <View key={vendor} style={styles.vendor}>
          <CardSkeleton
            cardWidth={moderateScale(200)}
            height={moderateScaleVertical(24)}
            pRows={4}
            listSize={card.listSize}
          />
          <CardSkeleton
            cardWidth={moderateScale(95)}
            height={moderateScaleVertical(95)}
            listSize={card.listSize}
          />
        </View>
      ))}
    </SkeletonPulse>
  );
}

/**
 * `styles` is defined further down, which works because this function reads it only on render,
 * after the module has loaded.
 */
const Cell = ({listSize, cardWidth = moderateScale(150)}: Pick<Props, 'listSize' | 'cardWidth'>) => (
  <CardSkeleton
    cardWidth={cardWidth}
    height={moderateScaleVertical(130)}
    listSize={listSize}
    containerStyle={styles.cell}
  />
);

/**
 * The row clips what doesn't fit. Before scaling, three default cards with their margins need 3 ×
 * 155 = 465, while a screen 400 wide gives a row of 395.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', width: width - 5, overflow: 'hidden'},
  cell: {marginStart: moderateScale(5), marginTop: moderateScaleVertical(10)},
  vendor: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginHorizontal: moderateScale(20),
    marginTop: moderateScaleVertical(14),
  },
});
