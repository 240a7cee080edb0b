import {useState, type Ref} from 'react';
import {Text, View, type TextInput} from 'react-native';
import {BaseTextInput} from '@/components/inputs/BaseTextInput';
import {FIELD_GAP, FieldError, useErrorStyle} from '@/components/inputs/FieldError';
import {Strings} from '@/languages/strings';
import {fill} from '@/theme/common';
import {rightToLeft} from '@/theme/direction';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

const CELLS = [0, 1, 2, 3, 4, 5];

type Props = {
  value: string;
  onChangeText: (code: string) => void;
  onSubmitEditing: () => void;
  error: string | undefined;
  ref: Ref<TextInput>;
};

/** Shows one cell per digit. A single invisible input covers them all, so a whole code can be pasted or autofilled. */
export function CodeCells({value, onChangeText, error, ...inputProps}: Props) {
  const [focused, setFocused] = useState(false);
  const styles = useStyles();
  const errorStyle = useErrorStyle(error);
  const activeIndex = Math.min(value.length, CELLS.length - 1);
  return (
    <>
      <View style={[styles.row, errorStyle]}>
        {CELLS.map(cell => (
          <View key={cell} style={[styles.cell, focused && cell === activeIndex && styles.activeCell]}>
            <Text style={styles.digit}>{value[cell]}</Text>
          </View>
        ))}
        <BaseTextInput
          {...inputProps}
          value={value}
          onChangeText={text => onChangeText(text.replace(/\D/g, '').slice(0, CELLS.length))}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          accessibilityLabel={Strings.ENTER_OTP}
          inputMode="numeric"
          autoComplete="one-time-code"
          caretHidden
          selectTextOnFocus // the cells are full after a mistyped code, so the next digit has to replace it
          style={styles.input}
        />
      </View>
      <FieldError text={error} />
    </>
  );
}

const useStyles = makeStyles(t => ({
  // Digits run from left to right in every language.
  row: {flexDirection: rightToLeft ? 'row-reverse' : 'row', gap: moderateScale(8), marginBottom: FIELD_GAP},
  cell: {
    flex: 1,
    height: moderateScaleVertical(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: t.radius.md,
    borderColor: t.border,
    backgroundColor: t.surface,
  },
  activeCell: {borderColor: t.accent},
  digit: t.type('bold', 18),
  input: {...fill, opacity: 0.02, color: 'transparent'},
}));
