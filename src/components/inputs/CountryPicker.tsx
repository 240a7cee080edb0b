/*
 * Lets somebody choose a country from a bottom sheet. The outer component supplies the sheet,
 * while the list inside it holds the search text and filters the full country list on each render.
 * A tapped row reports its country, and the backdrop or the close button asks to be closed. The
 * parent owns visibility and has to turn `visible` false in both cases.
 */
import {useState} from 'react';
import {FlatList, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {countriesIn, searchCountries, type Country} from '@/domain/place/countries';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {height, moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {HeaderIcon} from '../headers/HeaderIcon';
import {BottomSheetModal} from '../overlays/BottomSheetModal';
import {Tap} from '../Tap';
import {Flag} from './Flag';
import {SearchInput} from './SearchInput';

type Props = {
  visible: boolean;
  /**
   * Compared exactly with each country's code, so its case must match for a row to be highlighted.
   * `Flag`, by contrast, converts to upper case first.
   */
  cca2?: string;
  onClose: () => void;
  onSelect: (country: Country) => void;
};

/** A searchable sheet of all countries and their calling codes, named in the app's language. */
export function CountryPicker({visible, onClose, ...listProps}: Props) {
  const styles = useStyles();
  return (
    <BottomSheetModal
      label={Strings.COUNTRY}
      isModalVisible={visible}
      onBackdropPress={onClose}
      mainContainerStyle={styles.sheet}
      innerViewContainerStyle={styles.inner}
      mainContainView={() => <CountryList {...listProps} onClose={onClose} />}
    />
  );
}

function CountryList({cca2 = '', onClose, onSelect}: Omit<Props, 'visible'>) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  // The initialiser runs once per mount, so typing filters the same list instead of building it
  // again.
  const [all] = useState(() => countriesIn());
  const [query, setQuery] = useState('');
  const matches = searchCountries(all, query);
  // A position in the full list, not in the matches, so it serves as a scroll target only while
  // the query is empty. Index 40 opens the list at row 37, which leaves three rows visible above
  // the selection. Indexes up to 3, and -1 for no selection, start at the top.
  const selectedIndex = all.findIndex(country => country.cca2 === cca2);

  // `callingCode` can hold more than one entry; the row shows the first.
  const renderItem = ({item}: {item: Country}) => (
    <Tap
      onPress={() => onSelect(item)}
      accessibilityState={{selected: item.cca2 === cca2}}
      style={[styles.row, item.cca2 === cca2 && styles.selected]}
    >
      <Flag cca2={item.cca2} size={26} />
      <Text numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.name}>
        {item.name}
      </Text>
      <Text maxFontSizeMultiplier={1.3} style={styles.code}>{`\u200E+${item.callingCode[0]}`}</Text>
    </Tap>
  );

  return (
    <>
      <View style={styles.header}>
        <SearchInput
          searchValue={query}
          onChangeText={setQuery}
          placeholder={Strings.SEARCH}
          containerStyle={styles.search}
        />
        <HeaderIcon icon={ImageMap.closeButton} onPress={onClose} accessibilityLabel={Strings.CANCEL} />
      </View>
      <FlatList
        // Remounts when a search starts or ends, which resets the scroll position.
        key={query ? 'matches' : 'all'}
        data={matches}
        renderItem={renderItem}
        keyExtractor={country => country.cca2}
        getItemLayout={(_, index) => ({length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index})}
        initialScrollIndex={!query && selectedIndex > 3 ? selectedIndex - 3 : undefined}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        contentContainerStyle={{paddingBottom: bottom}}
      />
    </>
  );
}

/**
 * Shared by the row style and `getItemLayout`, which must agree: row 10 is expected at 10 * 54 =
 * 540. If rows had another height, the list would open at the wrong place. This is also why the
 * row text is limited in lines and font scaling.
 */
const ROW_HEIGHT = 54;

/**
 * The sheet drops its horizontal padding and the rows bring their own, so the selected row's
 * background isn't inset with its text.
 */
const useStyles = makeStyles(t => ({
  sheet: {height: height * 0.85, paddingHorizontal: 0},
  inner: {flex: 1, paddingHorizontal: 0, paddingBottom: 0},
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: moderateScale(16),
    paddingEnd: moderateScale(6),
  },
  search: {flex: 1},
  list: {flex: 1, marginTop: 10},
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: moderateScale(20),
  },
  selected: {backgroundColor: t.tint},
  name: {...t.type('medium', 13), flex: 1},
  code: t.type('regular', 12, t.textSecondary),
}));
