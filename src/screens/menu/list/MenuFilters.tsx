/*
 * Draws the controls that narrow a menu, without keeping any state of its own. MenuFilters shows
 * the tags and search text of the MenuFilterModel and reports changes through its callbacks;
 * ChildCategories does the same for a single choice among child categories, using selectedId and
 * onSelect.
 */
import {Text, View} from 'react-native';
import {Pill} from '@/components/buttons/Pill';
import {SearchInput} from '@/components/inputs/SearchInput';
import {Toggle} from '@/components/inputs/Toggle';
import {ScrollStrip} from '@/components/lists/ScrollStrip';
import type {ListedCategory} from '@/domain/catalogue/vendor';
import {Strings} from '@/languages/strings';
import {gutter} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import type {MenuFilterModel} from './useMenuFilter';

/** A switch for each tag, and the search within the menu. */
export function MenuFilters({filter}: {filter: MenuFilterModel}) {
  const styles = useStyles();
  // A tag can be switched by its toggle or by its name. The name is hidden from screen readers
  // because the toggle already carries it as a label, and would otherwise be read twice. Clearing
  // the search goes through searchWithinMenu too, so it takes the same path as typing.
  const {tags, tagIds, toggleTag, searchInput, searchWithinMenu} = filter;
  return (
    <>
      {tags.length ? (
        <ScrollStrip>
          {tags.map(({id, name}) => (
            <View key={id} style={styles.tag}>
              <Toggle
                value={tagIds.includes(id)}
                onValueChange={() => toggleTag(id)}
                accessibilityLabel={name}
              />
              <Text aria-hidden onPress={() => toggleTag(id)} style={styles.tagName}>
                {name}
              </Text>
            </View>
          ))}
        </ScrollStrip>
      ) : null}
      <SearchInput
        searchValue={searchInput}
        placeholder={Strings.SEARCH_WITHIN_MENU}
        onChangeText={searchWithinMenu}
        showRightIcon={searchInput !== ''}
        rightIconPress={() => searchWithinMenu('')}
        containerStyle={styles.search}
      />
    </>
  );
}

type ChipsProps = {categories: readonly ListedCategory[]; selectedId: number; onSelect: (id: number) => void};

/**
 * The strip is told the position of the selected chip: with ids 241 and 242 and 242 selected,
 * indexInView is 1. If no id matches, findIndex gives -1 and no chip is selected.
 */
export const ChildCategories = ({categories, selectedId, onSelect}: ChipsProps) => (
  <ScrollStrip role="radiogroup" indexInView={categories.findIndex(({id}) => id === selectedId)}>
    {categories.map(({id, translation}) => (
      <Pill
        key={id}
        role="radio"
        label={translation?.[0]?.name ?? ''}
        isSelected={id === selectedId}
        onPress={() => onSelect(id)}
      />
    ))}
  </ScrollStrip>
);

const useStyles = makeStyles(t => ({
  tag: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32, marginEnd: 8},
  tagName: t.type('regular', 12),
  search: {marginHorizontal: gutter},
}));
