import {LinearGradient} from 'expo-linear-gradient';
import type {ReactNode} from 'react';
import {
  ActivityIndicator,
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {useCommonStyles} from '@/theme/common';
import {Tap} from '../Tap';
import {TransformedText} from '../TransformedText';

type Colours = readonly [string, string, ...string[]];

/** Props that every kind of button accepts. */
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
  /** For monochrome icons. Omit it for third-party logos, which keep their colours. */
  iconTint?: string;
  /** Shown instead of the label while an action is pending. */
  spinner?: {size: number | 'small'; colour: string};
  /** Gradient stops of the inner view. */
  colours?: Colours;
  activeOpacity?: number;
  /** Default styles of this kind of button. `containerStyle`, `btnStyle` and `textStyle` override them. */
  outerStyle?: ViewStyle;
  innerStyle?: ViewStyle;
  labelStyle: StyleProp<TextStyle>;
};

/** The base of all buttons: a pressable outer view around a filled inner view with an icon and a label. */
export function ButtonFrame({marginTop = 0, marginBottom = 0, borderRadius, ...props}: ButtonFrameProps) {
  const {buttonRect} = useCommonStyles();
  return (
    <Tap
      onPress={props.onPress}
      disabled={props.disabled}
      activeOpacity={props.activeOpacity}
      accessibilityLabel={props.btnText}
      accessibilityState={{disabled: props.disabled, busy: Boolean(props.spinner)}}
      style={[buttonRect, {marginTop, marginBottom}, props.outerStyle, props.containerStyle]}
    >
      <Background
        colours={props.colours}
        style={[styles.inner, {borderRadius}, props.innerStyle, props.btnStyle]}
      >
        {props.icon ? (
          <Image
            source={props.icon}
            style={[styles.icon, {tintColor: props.iconTint}]}
            resizeMode="contain"
          />
        ) : null}
        {props.spinner ? (
          <ActivityIndicator size={props.spinner.size} color={props.spinner.colour} />
        ) : (
          <TransformedText style={[styles.label, props.labelStyle, props.textStyle]}>
            {props.btnText}
          </TransformedText>
        )}
      </Background>
    </Tap>
  );
}

function Background({
  colours,
  style,
  children,
}: {
  colours?: Colours;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  if (!colours) return <View style={style}>{children}</View>;
  const isSolid = colours.every(colour => colour === colours[0]);
  if (isSolid) return <View style={[{backgroundColor: colours[0]}, style]}>{children}</View>;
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
