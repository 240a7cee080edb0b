/*
 * Shows the placeholder components together on one screen, so that their loading and loaded looks
 * can be compared. A single route parameter chooses the look for the whole screen. The top block
 * swaps its content itself, while the two list placeholders receive the flag and handle it on
 * their own.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {ImageMap} from '@/theme/images';
import {gutter} from '@/theme/sizes';
import {radius} from '@/theme/tokens';
import {AvatarRowSkeleton} from './AvatarRowSkeleton';
import {CelebrityListPlaceholder} from './CelebrityListPlaceholder';
import {IconLabelChip} from './IconLabelChip';
import {ProductListPlaceholder} from './ProductListPlaceholder';
import {SearchResultPlaceholder} from './SearchResultPlaceholder';

/** `with={"isLoading":true}` shows the skeletons. */
export function PlaceholdersPreview({route}: StaticScreenProps<{isLoading?: boolean} | undefined>) {
  // The route may come without parameters. The flag is then undefined, which counts as not
  // loading.
  const isLoading = route.params?.isLoading;
  return (
    <ScreenWrapper>
      <View style={styles.top}>
        {isLoading ? (
          <>
            <AvatarRowSkeleton />
            <SearchResultPlaceholder />
          </>
        ) : (
          <IconLabelChip icon={ImageMap.starWhite} text="4.5" containerStyle={styles.chip} />
        )}
      </View>
      <CelebrityListPlaceholder isLoading={isLoading} />
      <ProductListPlaceholder isLoading={isLoading} />
    </ScreenWrapper>
  );
}

/**
 * `flex-start` keeps the chip as wide as its content, and its dark background makes the white
 * label readable.
 */
const styles = StyleSheet.create({
  top: {alignItems: 'flex-start', padding: gutter},
  chip: {paddingVertical: 6, paddingHorizontal: 12, borderRadius: radius.full, backgroundColor: '#3A4046'},
});
