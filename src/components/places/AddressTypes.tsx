/*
 * Offers the address type as a row of radio chips in two variants, one with icons and one with a
 * check mark. Both map a small list of types to the shared Chip and mark the one equal to
 * selected. The choice itself stays with the parent, which receives the pressed type through
 * onSelect.
 */
import type {ReactNode} from 'react';
import {Image, Text, View} from 'react-native';
import {Tap} from '@/components/Tap';
import type {AddressType} from '@/domain/place/records';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/**
 * onSelect also fires for the chip that is already selected, so it should tolerate the same value
 * again.
 */
type Props = {selected: AddressType; onSelect: (type: AddressType) => void};

/** Radio chips for the address type: home or work. */
export function AddressTypes({selected, onSelect}: Props) {
  // With a selected type of 3, which the other variant offers, neither chip here is checked.
  const styles = useStyles();
  // The const assertion keeps each type a literal such as 1 instead of a plain number, which lets
  // it be passed to onSelect as an AddressType.
  const chips = [
    {type: 1, label: Strings.HOME_1, icon: ImageMap.home},
    {type: 2, label: Strings.WORK, icon: ImageMap.workInActive},
  ] as const;
  return (
    <View style={styles.row} accessibilityRole="radiogroup">
      {chips.map(({type, label, icon}) => (
        <Chip key={type} label={label} isSelected={type === selected} onPress={() => onSelect(type)}>
          <Image
            source={icon}
            style={[styles.icon, type === selected && styles.selectedIcon]}
            resizeMode="contain"
          />
        </Chip>
      ))}
    </View>
  );
}

/** Radio chips for home, work or other, with a check mark on the selected one. */
export function CheckedAddressTypes({selected, onSelect}: Props) {
  const styles = useStyles();
  // If selected is 2, the home and others chips get null as their child, and work gets the check
  // mark.
  const chips = [
    {type: 1, label: Strings.HOME_1},
    {type: 2, label: Strings.WORK},
    {type: 3, label: Strings.OTHERS},
  ] as const;
  return (
    <View style={styles.row} accessibilityRole="radiogroup">
      {chips.map(({type, label}) => (
        <Chip key={type} label={label} isSelected={type === selected} onPress={() => onSelect(type)}>
          {type === selected ? <Image source={ImageMap.icRedChecked} style={styles.check} /> : null}
        </Chip>
      ))}
    </View>
  );
}

type ChipProps = {label: string; isSelected: boolean; onPress: () => void; children: ReactNode};

/**
 * Children come before the label, so an icon in the flow leads the text. The check mark is
 * positioned absolutely and takes no space, so a chip keeps its width when it is selected.
 */
function Chip({label, isSelected, onPress, children}: ChipProps) {
  const styles = useStyles();
  return (
    <Tap
      onPress={onPress}
      role="radio"
      aria-checked={isSelected}
      style={[styles.chip, isSelected && styles.selectedChip]}
    >
      {children}
      <Text style={[styles.label, isSelected && styles.selectedLabel]}>{label}</Text>
    </Tap>
  );
}

/**
 * Chips have a border of the same width in both states, and selection changes only colours, so the
 * row doesn't shift. The check mark's negative offsets place it slightly over the chip's top
 * corner.
 */
const useStyles = makeStyles(t => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: moderateScale(12),
    marginBottom: moderateScaleVertical(22),
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: moderateScale(16),
    borderWidth: 1,
    borderRadius: t.radius.full,
    borderColor: t.border,
  },
  selectedChip: {borderColor: t.accent, backgroundColor: t.tint},
  icon: {width: 18, height: 18, tintColor: t.textMuted},
  selectedIcon: {tintColor: t.accent},
  check: {position: 'absolute', top: -5, end: -3, width: 18, height: 18},
  label: t.type('medium', 13, t.textSecondary),
  selectedLabel: {color: t.text},
}));
