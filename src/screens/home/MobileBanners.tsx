/*
 * Shows the mobile banners from the store in a horizontal strip and hands a pressed banner to the
 * caller, which decides where it leads. Without banners it renders nothing, not even the strip's
 * padding.
 */
import {ScrollView, StyleSheet} from 'react-native';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import {mediaImage} from '@/domain/catalogue/productView';
import type {HomeBanner} from '@/domain/home/records';
import {Strings} from '@/languages/strings';
import {useAppSelector} from '@/store/store';
import {gutter, height, moderateScale} from '@/theme/sizes';
import {radius} from '@/theme/tokens';

/**
 * The height follows the screen: at 760 points it is 760 / 3.8 = 200. The width is scaled
 * separately, so the proportions differ between devices. The size is exported so that other code
 * can reserve the same space.
 */
export const MOBILE_BANNER_SIZE = {width: moderateScale(160), height: height / 3.8};

/** The tenant's upright banners. There are few, so a scroll view is enough, and launch doesn't run the list code. */
export function MobileBanners({onPress}: {onPress: (banner: HomeBanner) => void}) {
  const banners = useAppSelector(state => state.initBoot.appData.mobile_banners);
  if (!banners?.length) return null;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {banners.map(banner => (
        <Tap
          key={banner.id}
          accessibilityLabel={banner.redirect_name || Strings.OFFERS}
          activeOpacity={0.9}
          onPress={() => onPress(banner)}
        >
          <Picture source={mediaImage(banner)} {...MOBILE_BANNER_SIZE} priority="high" style={styles.image} />
        </Tap>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: {gap: moderateScale(12), paddingHorizontal: gutter},
  image: {borderRadius: radius.xl},
});
