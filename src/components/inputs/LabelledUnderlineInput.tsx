import {
  Image,
  Pressable,
  Text,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {hitSlopProp} from '@/theme/common';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Tap} from '../Tap';
import {TextEntry, type TextEntryProps} from './TextEntry';

type Props = Omit<TextEntryProps, 'style'> & {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  lableViewStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  txtInputStyle?: TextEntryProps['style'];
  marginBottom?: number;
  /** Shows a picture after the caption. */
  isLableIcon?: boolean;
  labelIconPath?: ImageSourcePropType;
  labelIconStyle?: StyleProp<ImageStyle>;
  onPressLabel?: () => void;
  /** False makes the whole field one button. */
  disabled?: boolean;
  onPress?: () => void;
  mainStyle?: StyleProp<ViewStyle>;
};

/** A caption above an entry that stands on a thin line. */
export function LabelledUnderlineInput({
  label,
  labelStyle,
  lableViewStyle,
  containerStyle,
  txtInputStyle,
  marginBottom = 20,
  isLableIcon = true,
  labelIconPath,
  labelIconStyle,
  onPressLabel,
  disabled = true,
  onPress,
  mainStyle,
  ...entry
}: Props) {
  const styles = useStyles();
  return (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      accessible={!disabled}
      accessibilityLabel={label}
      style={mainStyle}
    >
      <View style={[styles.captions, lableViewStyle]}>
        <Text style={[styles.label, labelStyle]}>{label}</Text>
        {isLableIcon && labelIconPath ? (
          <Tap onPress={onPressLabel} dim={0.8} hitSlop={hitSlopProp} accessibilityLabel={label}>
            <Image source={labelIconPath} style={labelIconStyle} />
          </Tap>
        ) : null}
      </View>
      <View style={[styles.frame, {marginBottom}, containerStyle]}>
        <TextEntry
          autoCapitalize="none"
          accessibilityLabel={label || entry.placeholder}
          {...entry}
          style={[styles.entry, txtInputStyle]}
        />
      </View>
    </Pressable>
  );
}

const useStyles = makeStyles(t => ({
  captions: {flexDirection: 'row', alignItems: 'center', gap: 6},
  label: t.type('regular', 12, t.textFaint),
  frame: {
    flexDirection: 'row',
    minHeight: moderateScaleVertical(40),
    borderBottomWidth: 1,
    borderColor: t.border,
  },
  entry: {paddingHorizontal: 0},
}));
