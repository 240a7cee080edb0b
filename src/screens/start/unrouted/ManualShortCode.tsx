/*
 * Lets the user type a tenant code and switches to that tenant. The typed text lives in
 * ManualShortCode; MaskedCells draws it as dots and passes each change back up. A change that
 * completes the code submits it at once, and the button submits the same code again, for instance
 * after a failed attempt. Both go through run, whose busy flag drives the wrapper's loading state.
 */
import {useState} from 'react';
import {Image, Text, View} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {BaseTextInput} from '@/components/inputs/BaseTextInput';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Strings} from '@/languages/strings';
import {useBusy} from '@/models/requests/useBusy';
import {KeyboardScroll} from '@/platform/keyboard';
import {fill} from '@/theme/common';
import {rightToLeft} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {switchTenant} from './switchTenant';

/**
 * Shared by the submit check, the button's disabled state, the number of cells and the input's
 * maxLength. These must agree, or a full row of cells could fail to submit.
 */
const CODE_LENGTH = 6;

/** The start screen of a build without a tenant of its own: the user types the tenant's code. */
export function ManualShortCode() {
  const styles = useStyles();
  const [code, setCode] = useState('');
  const {busy, run} = useBusy();
  // Takes the text as an argument because setCode does not change code until the next render:
  // called from onChangeText, it would otherwise still see the code without its last character.
  // Shorter text is ignored, so this can run on every change.
  function submit(text: string) {
    if (text.length === CODE_LENGTH) void run(() => switchTenant(text));
  }
  function onChangeText(text: string) {
    setCode(text);
    submit(text);
  }
  return (
    <ScreenWrapper isLoadingB={busy}>
      <KeyboardScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <Image source={ImageMap.logo} style={styles.logo} resizeMode="contain" />
        <Text role="heading" style={styles.title}>
          {Strings.ENTER_SHORT_CODE}
        </Text>
        <Text style={styles.hint}>{Strings.ENTERSHORTCODEBELOW}</Text>
        <MaskedCells value={code} onChangeText={onChangeText} />
        <GradientButton
          btnText={Strings.SUBMIT}
          disabled={code.length !== CODE_LENGTH}
          onPress={() => submit(code)}
          containerStyle={styles.submit}
        />
      </KeyboardScroll>
    </ScreenWrapper>
  );
}

/** Shows a dot for each typed character. One invisible input covers the cells. */
function MaskedCells({value, onChangeText}: {value: string; onChangeText: (text: string) => void}) {
  const styles = useStyles();
  const [isFocused, setFocused] = useState(false);
  // The next cell to fill is marked while the input has focus. With 2 characters typed that is
  // index 2, the third cell; with all 6 typed the index is capped at 5, so the last cell stays
  // marked. Without focus it is undefined, which matches no cell.
  const activeIndex = isFocused ? Math.min(value.length, CODE_LENGTH - 1) : undefined;
  return (
    <View style={styles.cells}>
      {Array.from({length: CODE_LENGTH}, (_, index) => (
        <View key={index} style={[styles.cell, index === activeIndex && styles.activeCell]}>
          {index < value.length ? <View style={styles.dot} /> : null}
        </View>
      ))}
      <BaseTextInput
        accessibilityLabel={Strings.ENTER_SHORT_CODE}
        {...{value, onChangeText}}
        maxLength={CODE_LENGTH}
        autoCapitalize="none"
        autoCorrect={false}
        caretHidden
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.input}
      />
    </View>
  );
}

/**
 * React Native mirrors a row in right-to-left layouts, so row-reverse there turns the cells back
 * to left-to-right. The input is laid over the cells with zero opacity: it stays invisible but
 * still receives the taps that give it focus.
 */
const useStyles = makeStyles(t => ({
  page: {flexGrow: 1, gap: 10, padding: moderateScale(24), paddingTop: width / 3},
  logo: {alignSelf: 'center', height: moderateScale(80), marginBottom: moderateScaleVertical(40)},
  title: {...t.type('bold', 18), textAlign: 'center'},
  hint: {...t.type('medium', 14, t.textSecondary), textAlign: 'center'},
  // The code runs from left to right in every language.
  cells: {flexDirection: rightToLeft ? 'row-reverse' : 'row', alignSelf: 'center', gap: 10, marginBottom: 20},
  cell: {
    width: width / 10,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: t.textMuted,
  },
  activeCell: {borderBottomWidth: 2, borderColor: t.text},
  dot: {width: 10, height: 10, borderRadius: t.radius.full, backgroundColor: t.accent},
  input: {...fill, opacity: 0, color: 'transparent'},
  submit: {marginTop: 'auto'},
}));
