/*
 * Chooses between two views by `isLoading` alone: three skeletons in one shared pulse, or a
 * looping animation with a text. It watches no data and has no timer, so the caller must change
 * the flag when loading ends.
 */
import {Text, View} from 'react-native';
import {Animation} from '@/components/loaders/Animation';
import {BannerSkeleton} from '@/components/skeletons/BannerSkeleton';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {Strings} from '@/languages/strings';
import {LoaderAnimations} from '@/theme/animations';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** Placeholder for an empty vendor list: skeletons while loading, otherwise a "no data" animation. */
export function AnimatedListPlaceholder({isLoading = false}: {isLoading?: boolean}) {
  const styles = useStyles();
  // The flag defaults to false, so a caller that omits it gets the "no data" view at once, even if
  // a request is still running.
  if (!isLoading) {
    return (
      <View style={styles.centered}>
        <Animation source={LoaderAnimations.noDataFound} loop style={styles.animation} />
        <Text style={styles.text}>{Strings.NO_DATA_FOUND}</Text>
      </View>
    );
  }
  return (
    <SkeletonPulse>
      {[1, 2, 3].map(vendor => (
        <BannerSkeleton
          key={vendor}
          isVendorLoader
          viewStyles={styles.vendor}
          vendorTxtStyles={styles.lines}
        />
      ))}
    </SkeletonPulse>
  );
}

/**
 * Both sides of the animation start from half the screen's width, so a width of 400 passes 200 to
 * each scaling function. `centered` can centre vertically only where its parent leaves it height
 * to fill.
 */
const useStyles = makeStyles(t => ({
  centered: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  animation: {width: moderateScale(width / 2), height: moderateScaleVertical(width / 2)},
  text: t.type('medium', 16),
  vendor: {marginTop: moderateScale(25)},
  lines: {marginTop: moderateScale(10)},
}));
