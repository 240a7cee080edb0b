import {LinearGradient} from 'expo-linear-gradient';
import {useEffect, useState, type ReactNode} from 'react';
import {Animated, Easing, Image, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {fill, useCommonStyles} from '@/theme/common';
import {readableOn} from '@/theme/contrast';
import {rightToLeft, textStart} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {getColorCodeWithOpactiyNumber} from '@/utils/colour';
import {Tap} from '../Tap';
import {BrowseMenuButton} from './BrowseMenuButton';

type Props = {
  ifCartShow?: boolean;
  isMenuBtnShow?: boolean;
  btnText?: string;
  onPress?: () => void;
  onMenuTap?: () => void;
  colorsArray?: readonly [string, string, ...string[]];
  containerStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  marginTop?: number;
  marginBottom?: number;
};

/** What floats over a long menu: the way to the cart once something is in it, and above it the menu's categories. */
export function FloatingCartButton({ifCartShow, isMenuBtnShow, onMenuTap, ...cart}: Props) {
  return (
    <View pointerEvents="box-none">
      {isMenuBtnShow ? (
        // A new key lets the pill move in again when the cart comes or goes under it.
        <Rise key={String(Boolean(ifCartShow))}>
          <BrowseMenuButton onMenuTap={onMenuTap} />
        </Rise>
      ) : null}
      {ifCartShow ? <CartBar {...cart} /> : null}
    </View>
  );
}

function useArrival(duration: number) {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const arrival = Animated.timing(value, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    arrival.start();
    return () => arrival.stop();
  }, [value, duration]);
  return value;
}

function Rise({children}: {children: ReactNode}) {
  const styles = useStyles();
  const arrival = useArrival(400);
  const translateY = arrival.interpolate({inputRange: [0, 1], outputRange: [40, 0]});
  return (
    <Animated.View style={[styles.menu, {opacity: arrival, transform: [{translateY}]}]}>
      {children}
    </Animated.View>
  );
}

/** Shows as a disc with a cart, widens to a bar and then says what it holds. */
function CartBar({
  btnText,
  onPress,
  colorsArray,
  containerStyle,
  btnStyle,
  textStyle,
  marginTop,
  marginBottom,
}: Props) {
  const {primary} = useTheme();
  const styles = useStyles();
  const common = useCommonStyles();
  const arrival = useArrival(800);
  const between = (from: number, to: number, start: number, end: number) =>
    arrival.interpolate({inputRange: [from, to], outputRange: [start, end], extrapolate: 'clamp'});
  const side = rightToLeft ? -1 : 1;
  const colours = colorsArray ?? [primary, getColorCodeWithOpactiyNumber(primary.slice(1), 70) ?? primary];

  return (
    <Tap
      onPress={onPress}
      dim={0.8}
      accessibilityLabel={btnText}
      style={[{marginTop, marginBottom}, containerStyle]}
    >
      <Animated.View style={[styles.bar, {opacity: between(0, 0.15, 0, 1)}]}>
        <Animated.View style={[styles.ground, {transform: [{scaleX: between(0.12, 0.75, SMALL / BAR, 1)}]}]}>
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
              opacity: between(0.4, 0.8, 0, 1),
              transform: [{translateX: between(0.4, 1, -80 * side, 0)}],
            },
            textStyle,
          ]}
        >
          {btnText}
        </Animated.Text>
        <Animated.View style={[styles.disc, {transform: [{scale: between(0, 0.3, 0, 1)}]}]}>
          <Image source={ImageMap.cartIcon} style={styles.cart} resizeMode="contain" />
        </Animated.View>
      </Animated.View>
    </Tap>
  );
}

const SMALL = moderateScale(58);
const BAR = width * 0.9;

const useStyles = makeStyles(t => ({
  menu: {alignSelf: 'flex-end', marginEnd: (width - BAR) / 2, marginBottom: moderateScaleVertical(12)},
  bar: {
    alignSelf: 'center',
    width: BAR,
    minHeight: SMALL,
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: moderateScaleVertical(16),
  },
  ground: {
    ...fill,
    overflow: 'hidden',
    borderRadius: 100,
    // The gradient ends see-through. What shines through is the opposite of the label, which stays readable.
    backgroundColor: readableOn(t.onPrimary, t.onPrimary),
    transformOrigin: rightToLeft ? 'left' : 'right',
  },
  label: {flex: 1, textAlign: textStart, marginStart: moderateScale(22)},
  disc: {
    width: moderateScale(48),
    height: moderateScale(48),
    borderRadius: moderateScale(24),
    marginHorizontal: moderateScale(5),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  cart: {width: moderateScale(24), height: moderateScale(24)},
}));
