import {LinearGradient} from 'expo-linear-gradient';
import {useEffect, useState, type ReactNode} from 'react';
import {Animated, Easing, Image, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {fill, useCommonStyles} from '@/theme/common';
import {readableColourOn} from '@/theme/contrast';
import {rightToLeft, textStart} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {getColorCodeWithOpactiyNumber} from '@/utils/colour';
import {Tap} from '../Tap';
import {BrowseMenuButton} from './BrowseMenuButton';

type CartBarProps = {
  btnText?: string;
  onPress?: () => void;
  colorsArray?: readonly [string, string, ...string[]];
  containerStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  marginTop?: number;
  marginBottom?: number;
};

type Props = CartBarProps & {
  ifCartShow?: boolean;
  isMenuBtnShow?: boolean;
  onMenuTap?: () => void;
};

/**
 * The buttons that float over a long menu: the cart bar, once the cart has items, and "browse menu" above it.
 */
export function FloatingCartButton({ifCartShow, isMenuBtnShow, onMenuTap, ...cart}: Props) {
  return (
    <View pointerEvents="box-none">
      {isMenuBtnShow ? (
        // Changing the key replays the enter animation when the cart bar appears or disappears below.
        <SlideUp key={String(Boolean(ifCartShow))}>
          <BrowseMenuButton onMenuTap={onMenuTap} />
        </SlideUp>
      ) : null}
      {ifCartShow ? <CartBar {...cart} /> : null}
    </View>
  );
}

function useEnterProgress(duration: number) {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.timing(value, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    animation.start();
    return () => animation.stop();
  }, [value, duration]);
  return value;
}

function SlideUp({children}: {children: ReactNode}) {
  const styles = useStyles();
  const progress = useEnterProgress(400);
  const translateY = progress.interpolate({inputRange: [0, 1], outputRange: [40, 0]});
  return (
    <Animated.View style={[styles.menu, {opacity: progress, transform: [{translateY}]}]}>
      {children}
    </Animated.View>
  );
}

/** Enters as a circle with a cart icon, expands to a bar, then fades in its label. */
function CartBar({
  btnText,
  onPress,
  colorsArray,
  containerStyle,
  btnStyle,
  textStyle,
  marginTop,
  marginBottom,
}: CartBarProps) {
  const {primary} = useTheme();
  const styles = useStyles();
  const common = useCommonStyles();
  const progress = useEnterProgress(800);
  const interpolateClamped = (from: number, to: number, start: number, end: number) =>
    progress.interpolate({inputRange: [from, to], outputRange: [start, end], extrapolate: 'clamp'});
  const direction = rightToLeft ? -1 : 1;
  const colours = colorsArray ?? [primary, getColorCodeWithOpactiyNumber(primary.slice(1), 70) ?? primary];

  return (
    <Tap
      onPress={onPress}
      activeOpacity={0.8}
      accessibilityLabel={btnText}
      style={[{marginTop, marginBottom}, containerStyle]}
    >
      <Animated.View style={[styles.bar, {opacity: interpolateClamped(0, 0.15, 0, 1)}]}>
        <Animated.View
          style={[
            styles.background,
            {transform: [{scaleX: interpolateClamped(0.12, 0.75, COLLAPSED_SIZE / BAR_WIDTH, 1)}]},
          ]}
        >
          <LinearGradient
            colors={colours}
            start={{x: 0, y: -1.5}}
            end={{x: 0.5, y: 1}}
            style={[fill, btnStyle]}
          />
        </Animated.View>
        <Animated.Text
          numberOfLines={1}
          style={[
            common.buttonTextWhite,
            styles.label,
            {
              opacity: interpolateClamped(0.4, 0.8, 0, 1),
              transform: [{translateX: interpolateClamped(0.4, 1, -80 * direction, 0)}],
            },
            textStyle,
          ]}
        >
          {btnText}
        </Animated.Text>
        <Animated.View style={[styles.iconCircle, {transform: [{scale: interpolateClamped(0, 0.3, 0, 1)}]}]}>
          <Image source={ImageMap.cartIcon} style={styles.cart} resizeMode="contain" />
        </Animated.View>
      </Animated.View>
    </Tap>
  );
}

const COLLAPSED_SIZE = moderateScale(58);
const BAR_WIDTH = width * 0.9;

const useStyles = makeStyles(t => ({
  menu: {alignSelf: 'flex-end', marginEnd: (width - BAR_WIDTH) / 2, marginBottom: moderateScaleVertical(12)},
  bar: {
    alignSelf: 'center',
    width: BAR_WIDTH,
    minHeight: COLLAPSED_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: moderateScaleVertical(16),
  },
  background: {
    ...fill,
    overflow: 'hidden',
    borderRadius: t.radius.full,
    // The gradient ends semi-transparent. A background that contrasts with the label keeps it readable.
    backgroundColor: readableColourOn(t.onPrimary, t.onPrimary),
    transformOrigin: rightToLeft ? 'left' : 'right',
  },
  label: {flex: 1, textAlign: textStart, marginStart: moderateScale(22)},
  iconCircle: {
    width: moderateScale(48),
    height: moderateScale(48),
    borderRadius: t.radius.full,
    marginHorizontal: moderateScale(5),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  cart: {width: moderateScale(24), height: moderateScale(24)},
}));
