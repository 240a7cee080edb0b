/*
 * Divides a row into a start, a middle and an end. The start holds the back button or custom
 * content, the middle the title with an optional icon button, and `RightContent` picks what the
 * end shows. The props decide all of it; the bar keeps no state. The title's width is calculated
 * from the same flex values that lay out the row, so the two must change together.
 */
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
import {moderateScale, StatusBarHeight, textScale, TITLE_LINES, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {FittedText} from '../FittedText';
import {Tap} from '../Tap';
import {BackButton, HeaderIcon} from './HeaderIcon';

type Props = {
  /**
   * Ignored when `customLeft` is given; otherwise `BackButton` falls back to its default icon.
   */
  leftIcon?: ImageSourcePropType;
  /** Defaults to navigating back. */
  onPressLeft?: () => void;
  /**
   * Takes precedence over `customLeft` too. The start container stays, so the title doesn't move.
   */
  noLeftIcon?: boolean;
  /**
   * Called as a plain function during render, not mounted as a component, so any hooks in it would
   * count as hooks of `HeaderBar`.
   */
  customLeft?: () => ReactNode;
  leftIconStyle?: StyleProp<ImageStyle>;
  /** Despite its name, styles the container at the start (left) of the bar. */
  rightViewStyle?: StyleProp<ViewStyle>;
  centerTitle?: string;
  /**
   * Can't change the title's colour, because `titleColour` comes after it.
   */
  textStyle?: StyleProp<TextStyle>;
  onPressCenterTitle?: () => void;
  /**
   * Adds a button after the title, with a drop-down icon unless `imageAlongwithTitle` is set. Its
   * accessibility label is the title.
   */
  showImageAlongwithTitle?: boolean;
  imageAlongwithTitle?: ImageSourcePropType;
  imageAlongwithTitleStyle?: StyleProp<ImageStyle>;
  onPressImageAlongwithTitle?: () => void;
  /**
   * Shows text at the end, ahead of `rightIcon` and `customRight`, and narrows the title.
   */
  isRightText?: boolean;
  /**
   * Falls back to `Strings.CLEAR_CART2` only when null or undefined; an empty string stays empty.
   */
  rightTxt?: string;
  onPressRightTxt?: () => void;
  rightTxtContainerStyle?: StyleProp<ViewStyle>;
  rightTxtStyle?: StyleProp<TextStyle>;
  rightIcon?: ImageSourcePropType;
  onPressRight?: () => void;
  rightIconStyle?: StyleProp<ImageStyle>;
  /** Accessibility label of the right icon. */
  rightIconLabel?: string;
  customRight?: () => ReactNode;
  /**
   * Must be exactly `false` to show the cart image. Leaving it out hides the image, as `true`
   * does.
   */
  hideRight?: boolean;
  /**
   * Applied before the bar's own style, so it can't override the height, padding or gap set there.
   */
  headerStyle?: StyleProp<ViewStyle>;
};

/**
 * `MARGIN` and `GAP` are used by both the bar's style and the title's width. The width subtracts
 * two of each, as three children have two gaps between them.
 */
const MARGIN = moderateScale(16);
const GAP = 4;
/** The flex of both sides. As it is the same, the title is centred on the screen. */
const SIDE_FLEX = 0.25;

/** The standard screen header: a back button, a title and one action. */
export function HeaderBar(props: Props) {
  const styles = useStyles();
  // The title's share of the free width is 0.8 / 1.3, about 62%, or 0.45 / 0.95, about 47%, beside
  // a text action. With a screen of 375 and a margin of 16, 335 are free, which gives about 206 or
  // 159.
  const titleFlex = props.isRightText ? 0.45 : 0.8;
  return (
    <View style={[props.headerStyle, styles.bar]}>
      <View style={[styles.start, props.rightViewStyle]}>
        {props.noLeftIcon ? null : props.customLeft ? (
          props.customLeft()
        ) : (
          <BackButton
            icon={props.leftIcon}
            onPress={props.onPressLeft}
            style={styles.back}
            iconStyle={props.leftIconStyle}
          />
        )}
      </View>
      <View style={props.centerTitle ? [styles.middle, {flex: titleFlex}] : null}>
        <FittedText
          numberOfLines={TITLE_LINES}
          width={((width - 2 * MARGIN - 2 * GAP) * titleFlex) / (titleFlex + 2 * SIDE_FLEX)}
          maxFontSizeMultiplier={1.4}
          role="heading"
          onPress={props.onPressCenterTitle}
          style={[styles.title, props.textStyle, styles.titleColour]}
        >
          {props.centerTitle}
        </FittedText>
        {props.showImageAlongwithTitle ? (
          <Tap
            onPress={props.onPressImageAlongwithTitle}
            accessibilityLabel={props.centerTitle}
            hitSlop={hitSlopProp}
            style={styles.titleIcon}
          >
            <Image
              source={props.imageAlongwithTitle ?? ImageMap.dropDownSingle}
              style={[styles.tinted, props.imageAlongwithTitleStyle]}
            />
          </Tap>
        ) : null}
      </View>
      <View style={styles.end}>
        <RightContent {...props} />
      </View>
    </View>
  );
}

/**
 * The first match wins: text, icon, custom content, then the cart image. The image is not a
 * button.
 */
function RightContent(props: Props) {
  const styles = useStyles();
  if (props.isRightText) {
    return (
      <Tap onPress={props.onPressRightTxt} hitSlop={hitSlopProp} style={props.rightTxtContainerStyle}>
        <Text numberOfLines={2} maxFontSizeMultiplier={1.4} style={[styles.action, props.rightTxtStyle]}>
          {props.rightTxt ?? Strings.CLEAR_CART2}
        </Text>
      </Tap>
    );
  }
  if (props.rightIcon) {
    return (
      <HeaderIcon
        icon={props.rightIcon}
        onPress={props.onPressRight}
        accessibilityLabel={props.rightIconLabel}
        style={styles.endIcon}
        iconStyle={props.rightIconStyle}
      />
    );
  }
  if (props.customRight) return props.customRight();
  return props.hideRight === false ? <Image source={ImageMap.cartShop} style={styles.tinted} /> : null;
}

const useStyles = makeStyles(t => ({
  bar: {
    minHeight: StatusBarHeight,
    paddingHorizontal: MARGIN,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: GAP,
  },
  start: {flex: SIDE_FLEX, alignItems: 'flex-start'},
  middle: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  end: {flex: SIDE_FLEX, alignItems: 'flex-end'},
  back: {alignItems: 'flex-start'},
  endIcon: {alignItems: 'flex-end'},
  title: {...t.type('medium', 15), flexShrink: 1, lineHeight: textScale(24), textAlign: 'center'},
  titleColour: {color: t.text},
  tinted: {tintColor: t.text},
  titleIcon: {marginStart: moderateScale(6)},
  action: {
    ...t.type('medium', 12, t.accent),
    lineHeight: textScale(18), // leaves room for the dots of an Ü
    textAlign: 'center',
  },
}));
