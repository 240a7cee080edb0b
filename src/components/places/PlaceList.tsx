/*
 * Renders one scrolling list from two sources, search results or nearby places. Whether `results`
 * is empty decides the source, the heading and the address field of every row together, so the
 * three cannot disagree. Pressing a row passes its whole place object to `onPick`. Taps on rows
 * work while the keyboard is open, and dragging the list closes it.
 */
import {Image, ScrollView, Text, View} from 'react-native';
import {Tap} from '@/components/Tap';
import type {PlaceResult} from '@/domain/place/googlePlace';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, TITLE_LINES} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  /** Search results. While there are none, the nearby places are shown. */
  results: readonly PlaceResult[];
  /**
   * Needs `vicinity` for the second line of a row, whereas search results need
   * `formatted_address`.
   */
  nearby: readonly PlaceResult[];
  onPick: (place: PlaceResult) => void;
};

export function PlaceList({results, nearby, onPick}: Props) {
  const styles = useStyles();
  // The arrays are never mixed: 3 results and 5 nearby places give 3 rows. A search without
  // matches looks the same as no search, since both leave `results` empty and fall back to the
  // nearby places. If both are empty, the heading is left out too. Rows without a `place_id` use
  // their index as key.
  const places = results.length ? results : nearby;
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.list}
    >
      {places.length ? (
        <View style={styles.header}>
          <Image source={ImageMap.starRoundedBackground} style={styles.star} />
          <Text role="heading" numberOfLines={1} style={styles.title}>
            {results.length ? Strings.SEARCHED_RESULTS : Strings.NEARBY_LOCATION}
          </Text>
        </View>
      ) : null}
      {places.map((place, i) => (
        <Tap key={place.place_id ?? i} onPress={() => onPick(place)} style={styles.row}>
          <Image source={ImageMap.RecentLocationImage} style={styles.icon} />
          <View style={styles.details}>
            <Text numberOfLines={TITLE_LINES} style={styles.name}>
              {place.name}
            </Text>
            <Text numberOfLines={2} style={styles.address}>
              {results.length ? place.formatted_address : place.vicinity}
            </Text>
          </View>
        </Tap>
      ))}
    </ScrollView>
  );
}

const useStyles = makeStyles(t => ({
  list: {paddingHorizontal: moderateScale(16), paddingBottom: moderateScaleVertical(24)},
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    minHeight: 52,
    marginTop: moderateScaleVertical(6),
  },
  star: {width: 28, height: 28},
  title: {...t.type('bold', 13), flex: 1},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(14),
    minHeight: 60,
    paddingVertical: moderateScaleVertical(8),
    borderBottomWidth: 1,
    borderColor: t.border,
  },
  icon: {width: 24, height: 24, marginHorizontal: 2},
  details: {flex: 1, gap: 2},
  name: t.type('medium', 13),
  address: t.type('regular', 11, t.textSecondary),
}));
