/*
 * Shows the home categories from the store as a grid of tiles under a heading, with pull to
 * refresh. The categories come straight from the store, whereas the loading flags and the handlers
 * come in as props. ServiceGridPreview gets those props from the taxi home hook, so the grid
 * itself doesn't know how the data is loaded or where a press leads.
 */
import {ScrollView, Text, View} from 'react-native';
import {ListPlaceholder} from '@/components/lists/ListPlaceholder';
import {pullToRefresh} from '@/components/lists/pullToRefresh';
import {Picture} from '@/components/pictures/Picture';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Tap} from '@/components/Tap';
import type {HomeCategory} from '@/domain/home/records';
import {isSvg} from '@/domain/image';
import {selectCategories} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {gutter, moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {useTaxiHome} from '../home/useTaxiHome';

type Props = {
  /**
   * Counts as true when left out, so a parent that never passes it sees placeholders even if the
   * store already has categories.
   */
  isLoading?: boolean;
  isRefreshing?: boolean;
  handleRefresh?: () => void;
  onPressCategory?: (category: HomeCategory) => void;
};

/** The stored home categories as large tiles, three to a row. */
function ServiceGrid({isLoading = true, isRefreshing = false, handleRefresh, onPressCategory}: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const categories = useAppSelector(selectCategories);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={pullToRefresh(theme, isRefreshing, () => handleRefresh?.())}
    >
      <Text role="heading" style={styles.heading}>
        Please select your service
      </Text>
      {isLoading ? (
        [0, 1].map(row => <ListPlaceholder key={row} isLoading isRow listSize={1} cardWidth={120} />)
      ) : (
        <View style={styles.grid}>
          {categories.map(category => (
            <ServiceTile key={category.id} data={category} onPress={() => onPressCategory?.(category)} />
          ))}
        </View>
      )}
    </ScrollView>
  );
}

/**
 * The square takes the full width of its tile up to a scaled 115, and its aspect ratio of 1 sets
 * the height. The name stands below the square and belongs to the same touch area.
 */
function ServiceTile({data, onPress}: {data: HomeCategory; onPress: () => void}) {
  const styles = useStyles();
  // An SVG icon gets a size of 80 and any other image 50, both before scaling to the screen.
  const size = moderateScale(isSvg(data.icon) ? 80 : 50);
  return (
    <Tap onPress={onPress} style={styles.tile}>
      <View style={styles.square}>
        <Picture source={data.icon} prefix="proxy_url" width={size} height={size} style={styles.icon} />
      </View>
      <Text style={styles.name}>{data.name}</Text>
    </Tap>
  );
}

export function ServiceGridPreview() {
  const {isLoading, isRefreshing, handleRefresh, onPressCategory} = useTaxiHome(undefined);
  return (
    <ScreenWrapper>
      <ServiceGrid {...{isLoading, isRefreshing, handleRefresh, onPressCategory}} />
    </ScreenWrapper>
  );
}

/**
 * Three tiles of 33.33% add up to 99.99%, so they fit one row and the fourth wraps. The grid's
 * side padding is 6 less than the gutter because each tile adds 6 of its own, which lines the
 * outer squares up with the heading.
 */
const useStyles = makeStyles(t => ({
  heading: {...t.type('bold', 17), margin: gutter},
  grid: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: gutter - 6},
  tile: {width: '33.33%', alignItems: 'center', gap: 5, padding: 6},
  square: {
    width: '100%',
    maxWidth: moderateScale(115),
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: t.radius.lg,
    backgroundColor: t.surfaceVariant,
  },
  icon: {backgroundColor: 'transparent'},
  name: {...t.type('regular', 11), textAlign: 'center'},
}));
