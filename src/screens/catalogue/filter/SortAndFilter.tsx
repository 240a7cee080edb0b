/*
 * Renders the bar above a product list, with a button for sorting and one for filtering. Sorting
 * happens here: marks collect in a local draft, and Apply merges them into the list's selection
 * through `choose`. Filtering is left to the caller's onFilter. Both icons reflect what the list
 * has applied, not what is marked in the draft.
 */
import {useState} from 'react';
import {Image, Text, View, type ImageSourcePropType} from 'react-native';
import {Tap} from '@/components/Tap';
import {chosenIn, noFilter, SORT_GROUP, toggleFilter, type FilterGroup} from '@/domain/catalogue/filter';
import {Strings} from '@/languages/strings';
import type {useProductFilter} from '@/models/catalogue/useProductFilter';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {SortOptionsModal} from './SortOptionsModal';

/**
 * `filter` is the hook's result, passed down by the owner of the list, so the bar and the list
 * work on the same selection.
 */
type Props = {sort: FilterGroup; filter: ReturnType<typeof useProductFilter>; onFilter: () => void};

/** Two halves of a bar: the order on a sheet, everything else on a screen of its own. */
export function SortAndFilter({sort, filter, onFilter}: Props) {
  const styles = useStyles();
  const [isSorting, setSorting] = useState(false);
  // Marks stay on the sheet; the list follows them once they are applied.
  const [draft, setDraft] = useState(noFilter);
  const {selection, choose} = filter;

  function apply() {
    // Replaces just the sort entry, so prices and the other groups chosen on the filter screen
    // survive. Leaving out either spread would drop them.
    choose({...selection, chosen: {...selection.chosen, [SORT_GROUP]: chosenIn(draft, SORT_GROUP)}});
    setSorting(false);
  }
  // Closing the sheet without applying keeps the draft, so the same marks are there when it opens
  // again.
  return (
    <View style={styles.bar}>
      <Half
        label={Strings.SORT}
        icon={filter.isSorted ? ImageMap.sortSelected : ImageMap.sort}
        onPress={() => setSorting(true)}
      />
      <View style={styles.between} />
      <Half
        label={Strings.FILTER}
        icon={filter.isNarrowed ? ImageMap.filterSelected : ImageMap.filter}
        onPress={onFilter}
      />
      <SortOptionsModal
        isVisible={isSorting}
        options={sort.value}
        marked={chosenIn(draft, SORT_GROUP)}
        onMark={option => setDraft(toggleFilter(draft, SORT_GROUP, option))}
        onClose={() => setSorting(false)}
        onApply={apply}
      />
    </View>
  );
}

function Half({label, icon, onPress}: {label: string; icon: ImageSourcePropType; onPress: () => void}) {
  const styles = useStyles();
  return (
    <Tap onPress={onPress} style={styles.half}>
      <Image source={icon} style={styles.icon} />
      <Text style={styles.label}>{label}</Text>
    </Tap>
  );
}

/**
 * The tint recolours the whole icon, so the selected and plain versions can differ on screen in
 * shape but not in colour.
 */
const useStyles = makeStyles(t => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: moderateScale(6),
    borderRadius: t.radius.md,
    backgroundColor: t.sunken,
  },
  half: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(8),
    minHeight: 44,
  },
  between: {width: 1, height: 22, backgroundColor: t.border},
  icon: {tintColor: t.text},
  label: t.type('medium', 13),
}));
