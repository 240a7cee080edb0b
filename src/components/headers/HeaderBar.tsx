import type {ReactNode} from 'react';
import {
  Image,
  Text,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {Strings} from '@/languages/strings';
import {hitSlopProp} from '@/theme/common';
import {ImageMap} from '@/theme/images';
import {moderateScale, StatusBarHeight, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Tap} from '../Tap';
import {BackButton, HeaderIcon} from './HeaderIcon';

type Props = {
  leftIcon?: ImageSourcePropType;
  /** Goes back one screen unless told otherwise. */
  onPressLeft?: () => void;
  noLeftIcon?: boolean;
  customLeft?: () => ReactNode;
  leftIconStyle?: StyleProp<ImageStyle>;
  /** Of the box at the START, in spite of its name. */
  rightViewStyle?: StyleProp<ViewStyle>;
  centerTitle?: string;
  textStyle?: StyleProp<TextStyle>;
  onPressCenterTitle?: () => void;
  showImageAlongwithTitle?: boolean;
  imageAlongwithTitle?: ImageSourcePropType;
  imageAlongwithTitleStyle?: StyleProp<ImageStyle>;
  onPressImageAlongwithTitle?: () => void;
  isRightText?: boolean;
  rightTxt?: string;
  onPressRightTxt?: () => void;
  rightTxtContainerStyle?: StyleProp<ViewStyle>;
  rightTxtStyle?: StyleProp<TextStyle>;
  rightIcon?: ImageSourcePropType;
  onPressRight?: () => void;
  rightIconStyle?: StyleProp<ImageStyle>;
  /** What the picture at the end does, for who cannot see it. */
  rightIconLabel?: string;
  customRight?: () => ReactNode;
  hideRight?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
};

/** The top bar of nearly every screen: the way back, a title, and one action. */
export function HeaderBar(p: Props) {
  const styles = useStyles();
  return (
    <View style={[p.headerStyle, styles.bar]}>
      <View style={[styles.start, p.rightViewStyle]}>
        {p.noLeftIcon ? null : p.customLeft ? (
          p.customLeft()
        ) : (
          <BackButton
            icon={p.leftIcon}
            onPress={p.onPressLeft}
            style={styles.back}
            iconStyle={p.leftIconStyle}
          />
        )}
      </View>
      <View style={p.centerTitle ? styles.middle : null}>
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={1.4}
          role="heading"
          onPress={p.onPressCenterTitle}
          style={[styles.title, p.textStyle, styles.ink]}
        >
          {p.centerTitle}
        </Text>
        {p.showImageAlongwithTitle ? (
          <Tap
            onPress={p.onPressImageAlongwithTitle}
            accessibilityLabel={p.centerTitle}
            hitSlop={hitSlopProp}
            style={styles.marker}
          >
            <Image
              source={p.imageAlongwithTitle ?? ImageMap.dropDownSingle}
              style={[styles.tinted, p.imageAlongwithTitleStyle]}
            />
          </Tap>
        ) : null}
      </View>
      <View style={styles.end}>
        <End {...p} />
      </View>
    </View>
  );
}

function End(p: Props) {
  const styles = useStyles();
  if (p.isRightText) {
    return (
      <Tap onPress={p.onPressRightTxt} hitSlop={hitSlopProp} style={p.rightTxtContainerStyle}>
        <Text numberOfLines={2} maxFontSizeMultiplier={1.4} style={[styles.action, p.rightTxtStyle]}>
          {p.rightTxt ?? Strings.CLEAR_CART2}
        </Text>
      </Tap>
    );
  }
  if (p.rightIcon) {
    return (
      <HeaderIcon
        icon={p.rightIcon}
        onPress={p.onPressRight}
        accessibilityLabel={p.rightIconLabel}
        style={styles.endIcon}
        iconStyle={p.rightIconStyle}
      />
    );
  }
  if (p.customRight) return p.customRight();
  return p.hideRight === false ? <Image source={ImageMap.cartShop} style={styles.tinted} /> : null;
}

const useStyles = makeStyles(t => ({
  bar: {
    height: StatusBarHeight,
    paddingHorizontal: moderateScale(16),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  // Both sides weigh the same, so that the title stands in the middle of the screen.
  start: {flex: 0.25, alignItems: 'flex-start'},
  middle: {flex: 0.75, flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  end: {flex: 0.25, alignItems: 'flex-end'},
  back: {alignItems: 'flex-start'},
  endIcon: {alignItems: 'flex-end'},
  title: {...t.type('medium', 15), flexShrink: 1, lineHeight: textScale(24), textAlign: 'center'},
  ink: {color: t.text},
  tinted: {tintColor: t.text},
  marker: {marginStart: moderateScale(6)},
  action: {
    ...t.type('medium', 12, t.accent),
    lineHeight: textScale(18), // leaves room for the dots of an Ü
    textAlign: 'center',
  },
}));
