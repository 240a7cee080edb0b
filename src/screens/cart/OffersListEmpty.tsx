import {View} from 'react-native';
import {NoDataView} from '@/components/lists/NoDataView';
import {RowPairSkeleton} from '@/components/skeletons/RowPairSkeleton';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';

const FULL = width - moderateScale(32);

/** The shapes of what is on its way: the field with its button, and three cards; or that there are none. */
export function OffersListEmpty({isLoading = false}: {isLoading?: boolean}) {
  if (!isLoading) return <NoDataView image={ImageMap.noOffers} text={Strings.NOOFFERS_FOUND} />;
  const edge = {marginHorizontal: 0};
  return (
    <View style={{gap: moderateScaleVertical(16)}}>
      <RowPairSkeleton viewStyles={edge} />
      {[1, 2, 3].map(card => (
        <RowPairSkeleton
          key={card}
          isRight={false}
          widthLeft={FULL}
          rectWidthLeft={FULL}
          heightLeft={moderateScaleVertical(170)}
          rectHeightLeft={moderateScaleVertical(170)}
          viewStyles={edge}
        />
      ))}
    </View>
  );
}
