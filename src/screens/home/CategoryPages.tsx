import {FlatList, StyleSheet, View, type ViewToken} from 'react-native';
import {CATEGORY_ICON_CARD_HEIGHT, CategoryIconCard} from '@/components/cards/CategoryIconCard';
import {CATEGORY_COLUMNS} from '@/domain/home/categoryPages';
import type {HomeCategory} from '@/domain/home/records';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {useStableCallback} from '@/utils/useStableCallback';

type Page = readonly HomeCategory[];

type Props = {
  pages: readonly Page[];
  onPress: (category: HomeCategory) => void;
  onSnapToPage: (index: number) => void;
};

/** A card is tall enough for a name of two lines, which leaves most of the gap between rows. */
const ROW_HEIGHT = CATEGORY_ICON_CARD_HEIGHT + moderateScaleVertical(6);
const VIEWABILITY = {itemVisiblePercentThreshold: 60};

/**
 * The home categories as swipeable pages of a grid. Not a `Carousel`: without looping or autoplay, this design needs
 * neither the time nor the memory that the animation library takes.
 */
export function CategoryPages({pages, onPress, onSnapToPage}: Props) {
  const handleViewableChange = useStableCallback(
    ({viewableItems: [page]}: {viewableItems: ViewToken<Page>[]}) => {
      if (page?.index != null) onSnapToPage(page.index);
    },
  );
  if (!pages.length) return null;
  return (
    <FlatList
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      data={pages}
      initialNumToRender={1}
      viewabilityConfig={VIEWABILITY}
      onViewableItemsChanged={handleViewableChange}
      style={styles.pager}
      renderItem={({item: page}) => (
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

const styles = StyleSheet.create({
  pager: {marginBottom: -moderateScaleVertical(12)},
  page: {
    width,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'flex-start',
    paddingHorizontal: moderateScale(4),
  },
  cell: {width: `${100 / CATEGORY_COLUMNS}%`, height: ROW_HEIGHT},
});
