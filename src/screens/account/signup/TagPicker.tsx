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
  chosen: readonly string[];
  onChange: (chosen: string[]) => void;
};

/** Pressing a chosen tag blurs the field. Closing at once would move that tag away from the press. */
const CLOSE_DELAY_MS = 250;

/** The chosen tags, and a search field with suggestions. */
export function TagPicker({tags, chosen, onChange}: Props) {
  const styles = useStyles();
  const card = useCardStyles();
  const [search, setSearch] = useState('');
  const [isOpen, setOpen] = useState(false);
  const closeTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  function open() {
    clearTimeout(closeTimer.current);
    setOpen(true);
  }
  const closeSoon = () => void (closeTimer.current = setTimeout(() => setOpen(false), CLOSE_DELAY_MS));
  const suggestions = tags.filter(({label}) => label.toLowerCase().includes(search.toLowerCase()));
  const toggle = (value: string) =>
    onChange(chosen.includes(value) ? chosen.filter(each => each !== value) : [...chosen, value]);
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
            const isChosen = chosen.includes(value);
            return (
              <Tap
                key={value}
                role="checkbox"
                aria-checked={isChosen}
                onPress={() => toggle(value)}
                style={[styles.chip, isChosen && styles.filled]}
              >
                <Text style={isChosen ? styles.filledText : card.text}>{label}</Text>
              </Tap>
            );
          })}
          {suggestions.length ? null : <Text style={card.caption}>{Strings.NODATAFOUND}</Text>}
        </View>
      ) : null}
      {/* Last, so that choosing a tag doesn't move the suggestions. */}
      {chosen.length ? (
        <View style={styles.chips}>
          {chosen.map(value => {
            const label = tags.find(tag => tag.value === value)?.label;
            return (
              <Tap
                key={value}
                onPress={() => toggle(value)}
                accessibilityLabel={`${Strings.REMOVE}: ${label}`}
                style={[styles.chip, styles.chosen]}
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
  chosen: {backgroundColor: t.tint},
  cross: {width: 12, height: 12, tintColor: t.accent},
  filled: {backgroundColor: t.primary},
  filledText: t.type('medium', 12, t.onPrimary),
}));
