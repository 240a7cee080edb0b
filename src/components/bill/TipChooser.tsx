/*
 * Draws the tip choices of a bill and reports taps and typed text to the parent. It holds no state
 * of its own: `tip` comes in as a prop, decides which chip is highlighted, and changes only when
 * the parent reacts to a callback. Choosing the custom chip therefore takes a round trip through
 * the parent before the input appears.
 */
import {ScrollView, Text, View, type TextInputProps} from 'react-native';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {Tap} from '@/components/Tap';
import {isTipSelected, type Tip, type TipOption} from '@/domain/cart/tip';
import {money} from '@/domain/money';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  options: readonly TipOption[];
  tip: Tip;
  /**
   * Gets the whole option, or the word 'custom' for the last chip, which carries no amount yet.
   */
  onSelect: (option: TipOption | 'custom') => void;
  /**
   * Gets the raw text of the input. Nothing here parses it, so the handler must cope with '' and
   * with half-typed numbers such as '1.'.
   */
  onChangeAmount: (amount: string) => void;
};

/** The suggested tips as chips, plus an input for a custom amount. */
export function TipChooser({options, tip, onSelect, onChangeAmount}: Props) {
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  // With no tip chosen this is false and the input stays unmounted. The input takes the focus only
  // if it mounts with an empty amount, so returning to a bill with '5' already entered does not
  // ask for the keyboard.
  const isCustom = tip?.option === 'custom';
  // The React key joins text and label, so two options must not share both their formatted value
  // and their label.
  const renderChip = (option: TipOption | 'custom', text: string, label?: string) => {
    const selected = isTipSelected(tip, option);
    return (
      <Tap
        key={text + label}
        onPress={() => onSelect(option)}
        accessibilityState={{selected}}
        style={[styles.chip, selected && styles.selected]}
      >
        <Text style={[styles.value, selected && styles.selectedText]}>{text}</Text>
        {label ? <Text style={[styles.label, selected && styles.selectedText]}>{label}</Text> : null}
      </Tap>
    );
  };
  return (
    <View style={styles.container}>
      <Text style={styles.title}>{Strings.DOYOUWANTTOGIVEATIP}</Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.chips}
      >
        {options.map(option => renderChip(option, money(currency, option.value), option.label))}
        {renderChip('custom', Strings.CUSTOM)}
      </ScrollView>
      {isCustom ? (
        <TipInput autoFocus={tip.amount === ''} value={String(tip.amount)} onChangeText={onChangeAmount} />
      ) : null}
    </View>
  );
}

/** The input for a custom tip. */
export const TipInput = (props: Pick<TextInputProps, 'autoFocus' | 'value' | 'onChangeText'>) => (
  <BorderedTextInput
    {...props}
    maxLength={5}
    inputMode="decimal"
    returnKeyType="done"
    placeholder={Strings.ENTER_CUSTOM_AMOUNT}
    marginBottom={8}
  />
);

/**
 * `flexGrow` on the row and its chips spreads a few chips over the full width, while many chips
 * overflow and scroll.
 */
const useStyles = makeStyles(t => ({
  container: {marginVertical: moderateScaleVertical(8)},
  title: t.type('medium', 12),
  chips: {flexGrow: 1, gap: moderateScale(6), paddingVertical: moderateScaleVertical(10)},
  chip: {
    flexGrow: 1,
    minWidth: 56,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: moderateScale(8),
    paddingVertical: 6,
    borderRadius: t.radius.md,
    backgroundColor: t.tint,
  },
  selected: {backgroundColor: t.primary},
  value: {...t.type('medium', 12, t.accent), textAlign: 'center'},
  label: t.type('regular', 10, t.textSecondary),
  selectedText: {color: t.onPrimary},
}));
