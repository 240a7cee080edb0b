import {useEffect, useState} from 'react';
import {Animated, View, type StyleProp, type ViewStyle} from 'react-native';
import {rightToLeft} from '@/theme/direction';
import {moderateScale, moderateScaleVertical, textRoom} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {TextEntry, type TextEntryProps} from './TextEntry';

type FloatingFieldProps = Omit<TextEntryProps, 'style'> & {
  label?: string;
  underlineColor?: string;
  style?: StyleProp<ViewStyle>;
  entryStyle?: TextEntryProps['style'];
};

/** A field whose caption lies in it like a hint and moves up when something is typed. */
export function FloatingField({
  label,
  underlineColor = 'transparent',
  style,
  entryStyle,
  onFocus,
  onBlur,
  ...entry
}: FloatingFieldProps) {
  const {accent, textFaint} = useTheme();
  const styles = useStyles();
  const [focused, setFocused] = useState(false);
  const up = Boolean(label) && (focused || Boolean(entry.value));
  const [lift] = useState(() => new Animated.Value(up ? 1 : 0));

  useEffect(() => {
    const move = Animated.timing(lift, {toValue: up ? 1 : 0, duration: 130, useNativeDriver: true});
    move.start();
    return () => move.stop();
  }, [lift, up]);

  const translateY = lift.interpolate({inputRange: [0, 1], outputRange: [0, -textRoom(11)]});
  const scale = lift.interpolate({inputRange: [0, 1], outputRange: [1, 0.82]});
  return (
    <View style={[styles.field, style]}>
      {label ? (
        <Animated.Text
          numberOfLines={1}
          aria-hidden
          style={[styles.label, {color: focused ? accent : textFaint, transform: [{translateY}, {scale}]}]}
        >
          {label}
        </Animated.Text>
      ) : null}
      <TextEntry
        accessibilityLabel={label}
        {...entry}
        onFocus={event => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={event => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[styles.entry, label ? styles.belowLabel : undefined, entryStyle]}
      />
      <View style={[styles.line, {backgroundColor: focused ? accent : underlineColor}]} />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  field: {
    minHeight: Math.max(moderateScaleVertical(58), textRoom(49)),
    justifyContent: 'center',
    backgroundColor: t.sunken,
  },
  label: {
    ...t.type('regular', 13),
    position: 'absolute',
    start: moderateScale(14),
    end: moderateScale(14),
    pointerEvents: 'none',
    transformOrigin: rightToLeft ? 'right' : 'left',
  },
  entry: {paddingHorizontal: moderateScale(14)},
  belowLabel: {paddingTop: textRoom(14)},
  line: {position: 'absolute', start: 0, end: 0, bottom: 0, height: 2},
}));
