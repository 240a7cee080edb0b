import {StyleSheet, View} from 'react-native';
import {CATEGORY_ICON_CARD_HEIGHT, CategoryIconCard} from '@/components/cards/CategoryIconCard';
import {Carousel} from '@/components/carousel/Carousel';
import {CATEGORY_COLUMNS} from '@/domain/home/categoryPages';
import type {HomeCategory} from '@/domain/home/records';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';

type Props = {
  pages: readonly (readonly HomeCategory[])[];
  onPress: (category: HomeCategory) => void;
  onSnapToPage: (index: number) => void;
};

/** A card is tall enough for a name of two lines, which leaves most of the gap between rows. */
const ROW_HEIGHT = CATEGORY_ICON_CARD_HEIGHT + moderateScaleVertical(6);

/** The home categories as swipeable pages of a grid. */
export function CategoryPages({pages, onPress, onSnapToPage}: Props) {
  const rows = Math.ceil((pages[0]?.length ?? 0) / CATEGORY_COLUMNS);
  return (
    <Carousel
      data={pages}
      autoPlay={false}
      loop={false}
      onSnapToItem={onSnapToPage}
      style={{width, height: rows * ROW_HEIGHT, marginBottom: -moderateScaleVertical(12)}}
      renderItem={page => (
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
  page: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: moderateScale(4)},
  cell: {width: `${100 / CATEGORY_COLUMNS}%`, height: ROW_HEIGHT},
});
