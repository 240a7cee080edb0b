/*
 * Draws a controlled text input with up to two buttons in one rounded box. The text lives in the
 * parent: typing goes out through `onChangeText`, and both buttons merely call back, so the parent
 * must empty `value` itself in `onClear`. The clear button is there just while `value` is not
 * empty.
 */
import {Image, View} from 'react-native';
import {BaseTextInput} from '@/components/inputs/BaseTextInput';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  /**
   * Handed to the input unchanged, like the other props that are not taken out for the buttons.
   * `autoCorrect`, `returnKeyType` and `style` are set after the spread, so they would win over
   * props of the same name.
   */
  autoFocus?: boolean;
  onFocus?: () => void;
  /** Accessibility label of the current-location button, if it does something else. */
  locateLabel?: string;
  onClear: () => void;
  /** Called when the user presses the current-location button. */
  onLocate: () => void;
};

/** A place search input with clear and current-location buttons. The parent renders the results. */
export function PlaceSearchInput({onClear, onLocate, locateLabel, ...inputProps}: Props) {
  const styles = useStyles();
  return (
    <View style={styles.box} accessibilityRole="search">
      <BaseTextInput {...inputProps} autoCorrect={false} returnKeyType="search" style={styles.input} />
      {inputProps.value ? (
        <Tap onPress={onClear} hitSlop={6} accessibilityLabel={Strings.CLEAR} style={styles.button}>
          <Image source={ImageMap.closeButton} style={styles.clearIcon} resizeMode="contain" />
        </Tap>
      ) : null}
      <Tap
        onPress={onLocate}
        hitSlop={6}
        accessibilityLabel={locateLabel ?? Strings.USECURRENTLOACTION.trim()}
        style={styles.button}
      >
        <Image source={ImageMap.currentLocation} style={styles.locateIcon} resizeMode="contain" />
      </Tap>
    </View>
  );
}

/**
 * Each button is 36 square, and its `hitSlop` of 6 on every side makes the touch area 48. The
 * smaller icons inside do not affect this.
 */
const useStyles = makeStyles(t => ({
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScaleVertical(42),
    paddingEnd: moderateScale(4),
    borderRadius: t.radius.md,
    backgroundColor: t.surfaceVariant,
  },
  input: {fontSize: textScale(12)},
  button: {width: 36, height: 36, alignItems: 'center', justifyContent: 'center'},
  clearIcon: {width: 13, height: 13, tintColor: t.textSecondary},
  locateIcon: {width: 20, height: 20, tintColor: t.accent},
}));
