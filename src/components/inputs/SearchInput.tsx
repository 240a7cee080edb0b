/*
 * Draws a search row with an icon, a text input and an optional button at the end. The text
 * belongs to the caller: it comes in as `searchValue`, and edits go out through `onChangeText`.
 * The button does nothing but call `rightIconPress`, so the caller must do the clearing or closing
 * there.
 */
import {Image, View, type ImageStyle, type StyleProp, type ViewStyle} from 'react-native';
import {Strings} from '@/languages/strings';
import {hitSlopProp} from '@/theme/common';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Tap} from '../Tap';
import {BaseTextInput} from './BaseTextInput';

type Props = {
  /**
   * An omitted value becomes an empty string, so the input is given a string in either case. The
   * caller has to store what `onChangeText` reports and pass it back here.
   */
  searchValue?: string;
  placeholder?: string;
  onChangeText?: (text: string) => void;
  autoFocus?: boolean;
  /** Shows the button that clears the text or closes the search. */
  showRightIcon?: boolean;
  rightIconPress?: () => void;
  /**
   * Applied after the default size of 18 by 18, so it can change that size.
   */
  rightIconStyle?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * `showRightIcon` alone decides whether the button is there. An empty `searchValue` doesn't hide
 * it, so a caller that wants it only beside text must derive the flag from the text.
 */
export function SearchInput({
  searchValue = '',
  placeholder = '',
  onChangeText,
  autoFocus,
  showRightIcon,
  rightIconPress,
  rightIconStyle,
  containerStyle,
}: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.row, containerStyle]} accessibilityRole="search">
      <Image source={ImageMap.icSearchb} style={styles.searchIcon} resizeMode="contain" />
      <BaseTextInput
        value={searchValue}
        placeholder={placeholder}
        onChangeText={onChangeText}
        autoFocus={autoFocus}
        autoCorrect={false}
        returnKeyType="search"
      />
      {showRightIcon ? (
        <Tap onPress={rightIconPress} hitSlop={hitSlopProp} accessibilityLabel={Strings.CLEAR}>
          <Image
            source={ImageMap.crossBlueB}
            style={[styles.clearIcon, rightIconStyle]}
            resizeMode="contain"
          />
        </Tap>
      ) : null}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScaleVertical(44),
    paddingHorizontal: moderateScale(14),
    borderRadius: t.radius.lg,
    backgroundColor: t.surfaceVariant,
  },
  searchIcon: {width: 20, height: 20, tintColor: t.textMuted},
  clearIcon: {width: 18, height: 18},
}));
