/*
 * Fills the offers list when it has no codes, with either a loading skeleton or a message, as the
 * isLoading flag decides. A missing flag counts as finished loading.
 */
import {View} from 'react-native';
import {NoDataView} from '@/components/lists/NoDataView';
import {RowPairSkeleton} from '@/components/skeletons/RowPairSkeleton';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';

/**
 * Matches the width of the real coupon cards, so the placeholders line up with them.
 */
const CARD_WIDTH = width - moderateScale(32);

/** While loading, a skeleton of the code input and three cards; afterwards, the empty state. */
export function OffersListEmpty({isLoading = false}: {isLoading?: boolean}) {
  if (!isLoading) return <NoDataView image={ImageMap.noOffers} text={Strings.NOOFFERS_FOUND} />;
  // Cancels the side margin, since the list around this view already pads its sides.
  const noMargin = {marginHorizontal: 0};
  return (
    <View style={{gap: moderateScaleVertical(16)}}>
      <RowPairSkeleton viewStyles={noMargin} />
      {[1, 2, 3].map(card => (
        <RowPairSkeleton
          key={card}
          isRight={false}
          widthLeft={CARD_WIDTH}
          rectWidthLeft={CARD_WIDTH}
          heightLeft={moderateScaleVertical(170)}
          rectHeightLeft={moderateScaleVertical(170)}
          viewStyles={noMargin}
        />
      ))}
    </View>
  );
}
