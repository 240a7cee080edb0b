import {Text, View} from 'react-native';
import {Animation} from '@/components/loaders/Animation';
import {BannerSkeleton} from '@/components/skeletons/BannerSkeleton';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {Strings} from '@/languages/strings';
import {LoaderAnimations} from '@/theme/animations';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** For lists of shops without rows: shops to come, or a moving picture that there are none. */
export function AnimatedListPlaceholder({isLoading = false}: {isLoading?: boolean}) {
  const styles = useStyles();
  if (!isLoading) {
    return (
      <View style={styles.middle}>
        <Animation source={LoaderAnimations.noDataFound} loop style={styles.animation} />
        <Text style={styles.text}>{Strings.NO_DATA_FOUND}</Text>
      </View>
    );
  }
  return (
    <SkeletonPulse>
      {[1, 2, 3].map(shop => (
        <BannerSkeleton key={shop} isVendorLoader viewStyles={styles.shop} vendorTxtStyles={styles.lines} />
      ))}
    </SkeletonPulse>
  );
}

const useStyles = makeStyles(t => ({
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  animation: {width: moderateScale(width / 2), height: moderateScaleVertical(width / 2)},
  text: t.type('medium', 16),
  shop: {marginTop: moderateScale(25)},
  lines: {marginTop: moderateScale(10)},
}));
