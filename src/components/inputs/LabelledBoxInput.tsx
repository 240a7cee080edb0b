import {Pressable, Text, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {EntryBox, type EntryBoxProps} from './EntryBox';

type Props = Omit<EntryBoxProps, 'boxStyle' | 'instead' | 'rightIconStyle'> & {
  label?: string;
  subLabel?: string;
  labelStyle?: StyleProp<TextStyle>;
  sublabelStyle?: StyleProp<TextStyle>;
  lableViewStyle?: StyleProp<ViewStyle>;
  marginBottomTxt?: number;
  containerStyle?: StyleProp<ViewStyle>;
  borderWidth?: number;
  marginBottom?: number;
  /** Of the picture at the end. */
  tintColor?: string;
  /** Shows `value` as a text that cannot be changed here. */
  textViewOnly?: boolean;
  /** Of the typed text. */
  color?: string;
  /** False makes the whole field one button. */
  disabled?: boolean;
  onPress?: () => void;
  mainStyle?: StyleProp<ViewStyle>;
};

/** A caption above a box: to type in, or to open a chooser. */
export function LabelledBoxInput({
  label,
  subLabel,
  labelStyle,
  sublabelStyle,
  lableViewStyle,
  marginBottomTxt = 10,
  containerStyle,
  borderWidth = 1,
  marginBottom = 20,
  tintColor,
  textViewOnly,
  color,
  disabled = true,
  onPress,
  mainStyle,
  textInputStyle,
  ...rest
}: Props) {
  const styles = useStyles();
  const {textFaint} = useTheme();
  const colour = color ? {color} : undefined;
  const readOnly = textViewOnly ? (
    <Text style={[styles.readOnly, colour, textInputStyle]}>{rest.value}</Text>
  ) : undefined;
  const isButton = !disabled && Boolean(textViewOnly);
  return (
    <Pressable
      onPress={onPress ?? rest.onPressRight}
      disabled={disabled}
      accessible={isButton}
      accessibilityRole={isButton ? 'button' : undefined}
      accessibilityLabel={isButton ? [label, rest.value].filter(Boolean).join(', ') : undefined}
      style={mainStyle}
    >
      {label ? (
        <View style={[styles.captions, {marginBottom: marginBottomTxt}, lableViewStyle]}>
          <Text style={[styles.label, labelStyle]}>{label}</Text>
          {subLabel ? <Text style={[styles.subLabel, sublabelStyle]}>{subLabel}</Text> : null}
        </View>
      ) : null}
      <EntryBox
        accessibilityLabel={label || rest.placeholder}
        {...rest}
        instead={readOnly}
        rightIconStyle={{tintColor: tintColor || textFaint}}
        textInputStyle={[colour, textInputStyle]}
        boxStyle={[{borderWidth, marginBottom}, containerStyle]}
      />
    </Pressable>
  );
}

const useStyles = makeStyles(t => ({
  captions: {flexDirection: 'row', alignItems: 'baseline', flexWrap: 'wrap', gap: 4},
  label: t.type('bold', 13),
  subLabel: t.type('regular', 13, t.textFaint),
  readOnly: {
    ...t.type('medium', 13),
    flex: 1,
    paddingHorizontal: 12,
    paddingVertical: moderateScaleVertical(10),
  },
}));
