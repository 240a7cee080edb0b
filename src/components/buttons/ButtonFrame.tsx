import {LinearGradient} from 'expo-linear-gradient';
import type {ReactNode} from 'react';
import {
  ActivityIndicator,
  Image,
  StyleSheet,
  Text,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {useCommonStyles} from '@/theme/common';
import {Tap} from '../Tap';

type Colours = readonly [string, string, ...string[]];

/** What the owner of any button may say. */
export type ButtonProps = {
  btnText?: string;
  onPress?: () => void;
  disabled?: boolean;
  icon?: ImageSourcePropType;
  borderRadius?: number;
  marginTop?: number;
  marginBottom?: number;
  containerStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

type ButtonFrameProps = ButtonProps & {
  /** For pictures of one colour; signs of other firms keep theirs. */
  iconTint?: string;
  /** Stands in for the label while something is under way. */
  spinner?: {size: number | 'small'; colour: string};
  /** Fill of the inner box, in order. */
  colours?: Colours;
  lines?: number;
  dim?: number;
  /** How this kind of button looks, before its owner has a say. */
  outer?: ViewStyle;
  inner?: ViewStyle;
  label: StyleProp<TextStyle>;
};

/** What all buttons share: an outer box that is touched, an inner box that is filled, and icon and label in it. */
export function ButtonFrame({marginTop = 0, marginBottom = 0, borderRadius, ...p}: ButtonFrameProps) {
  const {buttonRect} = useCommonStyles();
  return (
    <Tap
      onPress={p.onPress}
      disabled={p.disabled}
      dim={p.dim}
      accessibilityLabel={p.btnText}
      accessibilityState={{disabled: p.disabled, busy: Boolean(p.spinner)}}
      style={[buttonRect, {marginTop, marginBottom}, p.outer, p.containerStyle]}
    >
      <Fill colours={p.colours} style={[styles.inner, {borderRadius}, p.inner, p.btnStyle]}>
        {p.icon ? (
          <Image source={p.icon} style={[styles.icon, {tintColor: p.iconTint}]} resizeMode="contain" />
        ) : null}
        {p.spinner ? (
          <ActivityIndicator size={p.spinner.size} color={p.spinner.colour} />
        ) : (
          <Text numberOfLines={p.lines ?? 2} style={[styles.label, p.label, p.textStyle]}>
            {p.btnText}
          </Text>
        )}
      </Fill>
    </Tap>
  );
}

function Fill({
  colours,
  style,
  children,
}: {
  colours?: Colours;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  if (!colours) return <View style={style}>{children}</View>;
  const flat = colours.every(colour => colour === colours[0]);
  if (flat) return <View style={[{backgroundColor: colours[0]}, style]}>{children}</View>;
  return (
    <LinearGradient colors={colours} start={{x: 0, y: -1.5}} end={{x: 0.5, y: 1}} style={style}>
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  inner: {
    alignSelf: 'stretch',
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 6,
  },
  icon: {marginEnd: 8},
  label: {flexShrink: 1},
});
