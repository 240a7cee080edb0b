import {useState, type ReactNode} from 'react';
import {
  Image,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import {hitSlopProp} from '@/theme/common';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Tap} from '../Tap';
import {TextEntry, type TextEntryProps} from './TextEntry';

export type EntryBoxProps = Omit<TextEntryProps, 'style'> & {
  /** Whatever else stands before the entry. It may come and go while somebody types. */
  before?: ReactNode;
  leftIcon?: ImageSourcePropType;
  rightIcon?: ImageSourcePropType;
  onPressRight?: () => void;
  rightIconStyle?: StyleProp<ImageStyle>;
  rightIconLabel?: string;
  textInputStyle?: TextEntryProps['style'];
  boxStyle?: StyleProp<ViewStyle>;
  /** A text that only shows, in place of the entry. The picture after it is then part of the text. */
  instead?: ReactNode;
};

/** An entry in a rounded box, with a picture before it and one that can be tapped after it. */
export function EntryBox({
  before,
  leftIcon,
  rightIcon,
  onPressRight,
  rightIconStyle,
  rightIconLabel,
  textInputStyle,
  boxStyle,
  instead,
  onFocus,
  onBlur,
  ...entry
}: EntryBoxProps) {
  const styles = useStyles();
  const [focused, setFocused] = useState(false);
  return (
    <View style={[styles.box, entry.multiline && styles.tall, focused && styles.focused, boxStyle]}>
      {before}
      {leftIcon ? <Image source={leftIcon} style={styles.picture} resizeMode="contain" /> : null}
      {instead ?? (
        <TextEntry
          {...entry}
          style={[leftIcon ? styles.afterPicture : undefined, textInputStyle]}
          onFocus={event => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={event => {
            setFocused(false);
            onBlur?.(event);
          }}
        />
      )}
      {!rightIcon ? null : instead ? (
        <Image source={rightIcon} style={[styles.picture, rightIconStyle]} resizeMode="contain" />
      ) : (
        <Tap
          onPress={onPressRight}
          hitSlop={hitSlopProp}
          accessibilityLabel={rightIconLabel ?? entry.placeholder}
          style={styles.picture}
        >
          <Image source={rightIcon} style={rightIconStyle} resizeMode="contain" />
        </Tap>
      )}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScaleVertical(49),
    borderWidth: 1,
    borderRadius: t.radius.lg,
    borderColor: t.border,
    overflow: 'hidden',
  },
  tall: {alignItems: 'flex-start', paddingVertical: 10},
  focused: {borderColor: t.accent},
  picture: {marginHorizontal: 10},
  afterPicture: {paddingStart: 0},
}));
