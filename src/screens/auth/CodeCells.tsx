import {useState, type Ref} from 'react';
import {Text, View, type TextInput} from 'react-native';
import {FieldError} from '@/components/inputs/FieldError';
import {TextEntry} from '@/components/inputs/TextEntry';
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

/** One cell for each digit. The entry lies unseen over all of them, so that a code can be pasted or filled in whole. */
export function CodeCells({value, onChangeText, error, ...entry}: Props) {
  const [focused, setFocused] = useState(false);
  const styles = useStyles();
  const next = Math.min(value.length, CELLS.length - 1);
  return (
    <>
      <View style={styles.row}>
        {CELLS.map(cell => (
          <View key={cell} style={[styles.cell, focused && cell === next && styles.next]}>
            <Text style={styles.digit}>{value[cell]}</Text>
          </View>
        ))}
        <TextEntry
          {...entry}
          value={value}
          onChangeText={text => onChangeText(text.replace(/\s/g, '').slice(0, CELLS.length))}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          accessibilityLabel={Strings.ENTER_OTP}
          inputMode="numeric"
          autoComplete="one-time-code"
          caretHidden
          style={styles.entry}
        />
      </View>
      <FieldError text={error} />
    </>
  );
}

const useStyles = makeStyles(t => ({
  // Digits run from left to right in every language.
  row: {flexDirection: rightToLeft ? 'row-reverse' : 'row', gap: moderateScale(8), marginBottom: 20},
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
  next: {borderColor: t.accent},
  digit: t.type('bold', 18),
  entry: {...fill, opacity: 0.02, color: 'transparent'},
}));
