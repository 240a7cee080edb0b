import {Text} from 'react-native';
import {Tap} from '@/components/Tap';
import {makeStyles} from '@/theme/styles';

type Props = {
  label: string;
  role: 'radio' | 'checkbox';
  isSelected: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/** One option in a row of options. */
export function Pill({label, role, isSelected, disabled, onPress}: Props) {
  const styles = useStyles();
  return (
    <Tap
      accessibilityRole={role}
      accessibilityState={{checked: isSelected}}
      disabled={disabled}
      onPress={onPress}
      hitSlop={4}
      style={[styles.pill, isSelected && styles.selected, disabled && styles.disabled]}
    >
      <Text style={[styles.label, isSelected && styles.selectedLabel]}>{label}</Text>
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  pill: {
    minHeight: 38,
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: t.radius.xxl,
    backgroundColor: t.surfaceVariant,
  },
  selected: {backgroundColor: t.primary},
  disabled: {opacity: 0.35},
  label: {...t.type('medium', 12, t.textSecondary), textAlign: 'center'},
  selectedLabel: {color: t.onPrimary},
}));
