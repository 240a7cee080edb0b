/*
 * Lets the user pick a sort order in a sheet and leads to the filters through a callback. Ticks in
 * the sheet change a local draft, and Apply copies the draft's sort group into the shared
 * selection held by the `filter` prop. The icons follow that shared selection, so they don't react
 * to ticks that haven't been applied.
 */
import {useState} from 'react';
import {Image, Text, View, type ImageSourcePropType, type StyleProp, type ViewStyle} from 'react-native';
import {Tap} from '@/components/Tap';
import {selectedIn, noFilter, SORT_GROUP, toggleFilter, type FilterGroup} from '@/domain/catalogue/filter';
import {Strings} from '@/languages/strings';
import type {useProductFilter} from '@/models/catalogue/useProductFilter';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {SortOptionsModal} from './SortOptionsModal';

type Props = {
  sort: FilterGroup;
  filter: ReturnType<typeof useProductFilter>;
  onFilter: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A bar with two buttons: Sort opens a bottom sheet, Filter opens the filter screen. */
export function SortAndFilter({sort, filter, onFilter, style}: Props) {
  const styles = useStyles();
  const [isSortSheetOpen, setSortSheetOpen] = useState(false);
  // The sheet's selection. It reaches the list only on Apply, but is kept when the sheet is closed without it.
  const [draft, setDraft] = useState(noFilter);
  const {selection, setSelection} = filter;

  function apply() {
    // Replaces the sort group alone and keeps the choices of the other groups. The sort key must
    // come after the spread, or the old sort order would overwrite the new one. If group 5 holds
    // [1] and the sort changes from [2] to [3], group 5 still holds [1] afterwards. With nothing
    // ticked in the draft, applying replaces the earlier sort order too.
    setSelection({
      ...selection,
      selected: {...selection.selected, [SORT_GROUP]: selectedIn(draft, SORT_GROUP)},
    });
    setSortSheetOpen(false);
  }
  // Each tick goes through `toggleFilter` with the sort group, so the draft gains no choices for
  // other groups. `onClose` hides the sheet and leaves the draft alone.
  return (
    <View style={[styles.bar, style]}>
      <BarButton
        label={Strings.SORT}
        icon={filter.isSorted ? ImageMap.sortSelected : ImageMap.sort}
        onPress={() => setSortSheetOpen(true)}
      />
      <View style={styles.divider} />
      <BarButton
        label={Strings.FILTER}
        icon={filter.isFiltered ? ImageMap.filterSelected : ImageMap.filter}
        onPress={onFilter}
      />
      <SortOptionsModal
        isVisible={isSortSheetOpen}
        options={sort.value}
        selectedIds={selectedIn(draft, SORT_GROUP)}
        onSelect={option => setDraft(toggleFilter(draft, SORT_GROUP, option))}
        onClose={() => setSortSheetOpen(false)}
        onApply={apply}
      />
    </View>
  );
}

function BarButton({label, icon, onPress}: {label: string; icon: ImageSourcePropType; onPress: () => void}) {
  const styles = useStyles();
  return (
    <Tap onPress={onPress} style={styles.button}>
      <Image source={icon} style={styles.icon} />
      <Text style={styles.label}>{label}</Text>
    </Tap>
  );
}

/**
 * `flexGrow` shares out the free space on top of each button's own content width, so the button
 * with the longer label is a little wider. The tint recolours the selected icons as well, so they
 * must differ from the plain ones in shape, not colour.
 */
const useStyles = makeStyles(t => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: moderateScale(6),
    borderRadius: t.radius.md,
    backgroundColor: t.surfaceVariant,
  },
  button: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(8),
    minHeight: 44,
    paddingHorizontal: moderateScale(8),
  },
  divider: {width: 1, height: 22, backgroundColor: t.border},
  icon: {tintColor: t.text},
  label: t.type('medium', 13),
}));
