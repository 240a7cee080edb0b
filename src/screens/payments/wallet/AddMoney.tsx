/*
 * Renders the form for topping up the wallet, while useTopUp holds the amount, the payment options
 * and the submission. Typing and tapping a preset both write to the same input value, which the
 * text field and the chips read back. The chosen method lives in the choice object that
 * MethodChooser receives, so pressing the form's button needs no arguments from here.
 */
import {Text, View} from 'react-native';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {TryAgain} from '@/components/lists/TryAgain';
import {PaymentNotice} from '@/components/payment/PaymentNotice';
import {SkeletonRows} from '@/components/skeletons/SkeletonRows';
import {Tap} from '@/components/Tap';
import {currencyNumberFormatter, currencySign} from '@/domain/money';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useCardStyles} from '@/theme/cards';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {MethodChooser} from '../MethodChooser';
import {PaymentForm} from '../PaymentForm';
import {useTopUp} from './useTopUp';

/**
 * Chips appear in this order, and each amount doubles as its React key, so a value must not occur
 * twice.
 */
const PRESETS = [300, 5000, 4500];

/**
 * The method section follows the state of the options request: skeleton rows while it loads, a
 * retry button after a failure, and the chooser once there is data. The heading also needs a
 * non-empty list, so an empty answer leaves the chooser without a heading.
 */
export function AddMoney() {
  const styles = useStyles();
  const {card} = useCardStyles();
  const sign = currencySign(useAppSelector(selectCurrency));
  // The input is a string after typing and a number after a preset is tapped, which is why the
  // text field converts it with String.
  const {input, setInput, options, choice, submit, busy, notice} = useTopUp();
  return (
    <PaymentForm title={Strings.ADD_MONEY} busy={busy} buttonText={Strings.ADD} onSubmit={submit}>
      <PaymentNotice notice={notice} />
      <View style={[card, styles.amountCard]}>
        <Text style={styles.heading}>{Strings.INPUT_AMOUNT}</Text>
        <BorderedTextInput
          prefix={<Text style={styles.sign}>{sign}</Text>}
          value={String(input)}
          onChangeText={setInput}
          placeholder={Strings.ENTER_AMOUNT}
          inputMode="decimal"
          returnKeyType="done"
          textInputStyle={styles.input}
          marginBottom={0}
        />
        <View style={styles.chips}>
          {PRESETS.map(preset => {
            // Strict equality tells a tapped preset from typed text. Tapping 300 stores the number
            // 300 and highlights the chip; typing 300 stores the string '300', which leaves the
            // chip plain although the field looks the same.
            const selected = preset === input;
            return (
              <Tap
                key={preset}
                onPress={() => setInput(preset)}
                accessibilityState={{selected}}
                style={[styles.chip, selected && styles.selectedChip]}
              >
                <Text style={[styles.chipText, selected && styles.selectedText]}>
                  {`+ ${sign} ${currencyNumberFormatter(preset)}`}
                </Text>
              </Tap>
            );
          })}
        </View>
      </View>
      {options.data?.length ? (
        <Text role="heading" style={styles.heading}>
          {Strings.DEBIT_FROM}
        </Text>
      ) : null}
      {options.isLoading ? <SkeletonRows count={3} height={56} /> : null}
      {options.hasFailed ? <TryAgain onPress={options.reload} /> : null}
      {options.data ? <MethodChooser options={options.data} choice={choice} /> : null}
    </PaymentForm>
  );
}

const useStyles = makeStyles(t => ({
  amountCard: {gap: moderateScale(10)},
  heading: t.type('medium', 12, t.textSecondary),
  sign: {...t.type('bold', 18), marginStart: moderateScale(14)},
  input: t.type('bold', 18),
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(6)},
  chip: {
    flexGrow: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: moderateScale(8),
    borderRadius: t.radius.md,
    backgroundColor: t.tint,
  },
  selectedChip: {backgroundColor: t.primary},
  chipText: {...t.type('medium', 12, t.accent), writingDirection: 'ltr'},
  selectedText: {color: t.onPrimary},
}));
