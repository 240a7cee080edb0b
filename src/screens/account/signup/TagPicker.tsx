/*
 * Lets the user search for tags and toggle them. The parent owns the selection: a press builds a
 * new list and passes it to `onChange`, while the search text and the open state live here. Focus
 * drives the suggestions: gaining it opens them and cancels a pending close, and losing it closes
 * them after a short delay.
 */
import {useRef, useState} from 'react';
import {Image, Text, View} from 'react-native';
import {InputBox} from '@/components/inputs/InputBox';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {useCardStyles} from '@/theme/cards';
import {ImageMap} from '@/theme/images';
import {makeStyles} from '@/theme/styles';

type Props = {
  tags: readonly {value: string; label: string}[];
  /**
   * Tag values in the order of selection, since `toggle` adds a new one at the end.
   */
  selected: readonly string[];
  onChange: (selected: string[]) => void;
};

/** Pressing a selected tag blurs the field. Closing at once would move that tag away from the press. */
const CLOSE_DELAY_MS = 250;

/** The selected tags, and a search field with suggestions. */
export function TagPicker({tags, selected, onChange}: Props) {
  const styles = useStyles();
  const card = useCardStyles();
  const [search, setSearch] = useState('');
  const [isOpen, setOpen] = useState(false);
  // A ref, because the timer has to outlast the renders between a blur and the next focus, and
  // setting it needs no render.
  const closeTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The pending close has to be cancelled here. Otherwise, when the focus moves from the search
  // field to a suggestion, the timer from the blur would still close the list within 250 ms.
  function open() {
    clearTimeout(closeTimer.current);
    setOpen(true);
  }
  // `void` discards the timer id, so that the handler returns nothing.
  const closeSoon = () => void (closeTimer.current = setTimeout(() => setOpen(false), CLOSE_DELAY_MS));
  // Ignores case, so 'BI' finds 'Mobile'. An empty search matches every tag, and selected tags
  // stay in the list, shown as checked.
  const suggestions = tags.filter(({label}) => label.toLowerCase().includes(search.toLowerCase()));
  // Builds a new array either way and leaves `selected` untouched: from ['1', '2'], toggling '2'
  // gives ['1'], and toggling '3' gives ['1', '2', '3'].
  const toggle = (value: string) =>
    onChange(selected.includes(value) ? selected.filter(each => each !== value) : [...selected, value]);
  return (
    <>
      <InputBox
        placeholder={Strings.TAGS}
        value={search}
        onChangeText={setSearch}
        onFocus={open}
        onBlur={closeSoon}
        onSubmitEditing={() => setOpen(false)}
      />
      {isOpen ? (
        // In browsers, pressing a suggestion moves the focus to it.
        <View onFocus={open} onBlur={closeSoon} style={styles.chips}>
          {suggestions.map(({value, label}) => {
            const isSelected = selected.includes(value);
            return (
              <Tap
                key={value}
                role="checkbox"
                aria-checked={isSelected}
                onPress={() => toggle(value)}
                style={[styles.chip, isSelected && styles.filled]}
              >
                <Text style={isSelected ? styles.filledText : card.text}>{label}</Text>
              </Tap>
            );
          })}
          {suggestions.length ? null : <Text style={card.caption}>{Strings.NODATAFOUND}</Text>}
        </View>
      ) : null}
      {/* Last, so that selecting a tag doesn't move the suggestions. */}
      {selected.length ? (
        <View style={styles.chips}>
          {selected.map(value => {
            // Looked up in `tags` and not in `suggestions`, so a selected tag keeps its label when
            // the search text filters it out above.
            const label = tags.find(tag => tag.value === value)?.label;
            return (
              <Tap
                key={value}
                onPress={() => toggle(value)}
                accessibilityLabel={`${Strings.REMOVE}: ${label}`}
                style={[styles.chip, styles.selected]}
              >
                <Image source={ImageMap.crossB} style={styles.cross} />
                <Text style={card.link}>{label}</Text>
              </Tap>
            );
          })}
        </View>
      ) : null}
    </>
  );
}

/**
 * `filled` and `selected` come after `chip` in the style arrays and replace just its background,
 * so a chip keeps its size when it is toggled.
 */
const useStyles = makeStyles(t => ({
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 14,
    borderRadius: t.radius.full,
    backgroundColor: t.surfaceVariant,
  },
  selected: {backgroundColor: t.tint},
  cross: {width: 12, height: 12, tintColor: t.accent},
  filled: {backgroundColor: t.primary},
  filledText: t.type('medium', 12, t.onPrimary),
}));
