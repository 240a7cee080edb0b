/*
 * Shows a picture across the whole body with a bottom sheet over it, and lays out the home model's
 * categories inside the sheet. The `cards` helper draws three slices of one list in different
 * sizes, so each category appears once and in order. The sheet's scroll view also carries pull to
 * refresh, and a failed load puts a retry button above the cards.
 */
import {Image, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {pullToRefresh} from '@/components/lists/pullToRefresh';
import {TryAgain} from '@/components/lists/TryAgain';
import {BottomSheetWrapper} from '@/components/overlays/BottomSheetWrapper';
import type {HomeCategory} from '@/domain/home/records';
import type {HomeModel} from '@/models/home/useHome';
import {fill} from '@/theme/common';
import {ImageMap} from '@/theme/images';
import {gutter, height, width} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {CategoryBlurTile} from '../CategoryBlurTile';

const INSET = gutter / 2;
/**
 * With a width of 400 and an INSET of 10, WIDE is 380 by about 133, HALF is 190 by 133 and TALL is
 * 190 by 267. TALL is as high as two HALF cards, so the first card ends level with the pair beside
 * it. The scroll content must keep the same INSET, or the cards no longer fit its width.
 */
const WIDE = {width: width - 2 * INSET, height: width / 3};
const HALF = {...WIDE, width: WIDE.width / 2};
const TALL = {...HALF, height: 2 * HALF.height};

/** A home body with the categories in a sheet over a picture: one tall card, two beside it, the rest wide. */
export function DashBoardThree({home}: {home: HomeModel}) {
  const theme = useTheme();
  const {bottom} = useSafeAreaInsets();
  const categories = home.data.categories ?? [];
  // A slice past the end is empty, so short lists need no special case: two categories give the
  // tall card and one half card.
  const cards = (list: readonly HomeCategory[], size: typeof WIDE) =>
    list.map(category => (
      <View key={category.id} style={size}>
        <CategoryBlurTile
          data={category}
          text={category.name}
          size={size}
          onPress={() => home.onPressCategory(category)}
        />
      </View>
    ));
  return (
    <View style={styles.body}>
      <Image source={ImageMap.nature} style={styles.background} resizeMode="cover" />
      <BottomSheetWrapper minSnapPoint={height / 4} maxSnapPoint={height * 0.8} index={1}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          refreshControl={pullToRefresh(theme, home.isRefreshing, home.handleRefresh)}
          contentContainerStyle={{paddingHorizontal: INSET, paddingBottom: bottom + INSET}}
        >
          {home.hasFailed ? <TryAgain onPress={home.load} /> : null}
          <View style={styles.row}>
            {cards(categories.slice(0, 1), TALL)}
            <View>{cards(categories.slice(1, 3), HALF)}</View>
          </View>
          {cards(categories.slice(3), WIDE)}
        </ScrollView>
      </BottomSheetWrapper>
    </View>
  );
}

const styles = StyleSheet.create({
  body: {flex: 1},
  background: {...fill, width: '100%', height: '100%'},
  row: {flexDirection: 'row'},
});
