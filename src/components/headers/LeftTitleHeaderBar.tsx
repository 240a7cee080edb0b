/*
 * Places the title directly after the back button and lets it fill the row up to an optional
 * action. Both buttons come from `HeaderIcon` and get the same icon size here, so they look alike.
 */
import {
  Text,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {moderateScale, moderateScaleVertical, StatusBarHeight, textScale, TITLE_LINES} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {BackButton, HeaderIcon} from './HeaderIcon';

type Props = {
  leftIcon?: ImageSourcePropType;
  /**
   * Navigates back when left out.
   */
  onPressLeft?: () => void;
  centerTitle?: string;
  /**
   * Can change the font or the alignment but not the colour, since `titleColour` is applied later.
   */
  textStyle?: StyleProp<TextStyle>;
  /**
   * Without it nothing is rendered at the end, and the title takes that room as well.
   */
  rightIcon?: ImageSourcePropType;
  onPressRight?: () => void;
  rightIconLabel?: string;
  /**
   * Applied after the bar's own style, so it can override the height and padding, unlike
   * `headerStyle` in `HeaderBar`.
   */
  headerContainerStyle?: StyleProp<ViewStyle>;
};

/** A header with the title next to the back button, and one action at the end. */
export function LeftTitleHeaderBar(props: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.bar, props.headerContainerStyle]}>
      <BackButton icon={props.leftIcon} onPress={props.onPressLeft} iconStyle={styles.icon} />
      <Text
        role="heading"
        numberOfLines={TITLE_LINES}
        maxFontSizeMultiplier={1.4}
        style={[styles.title, props.textStyle, styles.titleColour]}
      >
        {props.centerTitle}
      </Text>
      {props.rightIcon ? (
        <HeaderIcon
          icon={props.rightIcon}
          onPress={props.onPressRight}
          accessibilityLabel={props.rightIconLabel}
          iconStyle={styles.icon}
        />
      ) : null}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  bar: {
    minHeight: StatusBarHeight,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: moderateScale(6),
    gap: moderateScale(4),
  },
  icon: {height: moderateScaleVertical(22), width: moderateScale(22)},
  title: {...t.type('medium', 15), flex: 1, lineHeight: textScale(24)},
  titleColour: {color: t.text},
}));
