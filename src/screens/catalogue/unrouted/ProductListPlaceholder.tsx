/*
 * Switches between a card skeleton and an empty state on one flag.
 */
import type {StyleProp, ViewStyle} from 'react-native';
import {NoDataView} from '@/components/lists/NoDataView';
import {CardSkeleton} from '@/components/skeletons/CardSkeleton';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';

/**
 * `text` and `containerStyle` reach only the empty state. The skeleton keeps its own margin, and a
 * missing `isLoading` shows the empty state.
 */
type Props = {isLoading?: boolean; text?: string; containerStyle?: StyleProp<ViewStyle>};

/** Five wide cards while a product list loads, and its empty state afterwards. */
export const ProductListPlaceholder = ({isLoading, ...empty}: Props) =>
  isLoading ? (
    <CardSkeleton
      listSize={5}
      cardWidth={width - moderateScale(32)}
      height={moderateScaleVertical(170)}
      containerStyle={{marginStart: moderateScale(16)}}
    />
  ) : (
    <NoDataView {...empty} />
  );
