/*
 * Lays out home categories as a pager in which each page is a wrapping grid. The caller has
 * already split the categories into pages, and this component only places them. It keeps no index:
 * the pager reports a page change directly to the caller.
 */
import {StyleSheet, View} from 'react-native';
import {CATEGORY_ICON_CARD_HEIGHT, CategoryIconCard} from '@/components/cards/CategoryIconCard';
import {Pager} from '@/components/carousel/Pager';
import {CATEGORY_COLUMNS} from '@/domain/home/categoryPages';
import type {HomeCategory} from '@/domain/home/records';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';

type Props = {
  pages: readonly (readonly HomeCategory[])[];
  onPress: (category: HomeCategory) => void;
  onSnapToPage: (index: number) => void;
};

/** The gap is small, because a card already has room for a name of two lines. */
const ROW_HEIGHT = CATEGORY_ICON_CARD_HEIGHT + moderateScaleVertical(6);

/** The home categories as swipeable pages of a grid. */
export function CategoryPages({pages, onPress, onSnapToPage}: Props) {
  // Without categories there is no pager at all, and so no empty space or stray margin.
  if (!pages.length) return null;
  return (
    <Pager
      pages={pages}
      onPageChange={onSnapToPage}
      style={styles.pager}
      renderPage={page => (
        <View style={styles.page}>
          {page.map(category => (
            <View key={category.id} style={styles.cell}>
              <CategoryIconCard data={category} onPress={() => onPress(category)} />
            </View>
          ))}
        </View>
      )}
    />
  );
}

/**
 * Each cell takes an equal share of the row, so 4 columns would give 25% each. The fixed cell
 * height keeps the rows even whether a name has one line or two. The negative margin draws the
 * next section closer.
 */
const styles = StyleSheet.create({
  pager: {marginBottom: -moderateScaleVertical(12)},
  page: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: moderateScale(4)},
  cell: {width: `${100 / CATEGORY_COLUMNS}%`, height: ROW_HEIGHT},
});
