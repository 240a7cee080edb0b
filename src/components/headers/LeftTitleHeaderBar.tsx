import {
  Text,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {moderateScale, moderateScaleVertical, StatusBarHeight, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {BackButton, HeaderIcon} from './HeaderIcon';

type Props = {
  leftIcon?: ImageSourcePropType;
  onPressLeft?: () => void;
  centerTitle?: string;
  textStyle?: StyleProp<TextStyle>;
  rightIcon?: ImageSourcePropType;
  onPressRight?: () => void;
  rightIconLabel?: string;
  headerContainerStyle?: StyleProp<ViewStyle>;
};

/** A title right beside the way back, and one action at the end. */
export function LeftTitleHeaderBar(p: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.bar, p.headerContainerStyle]}>
      <BackButton icon={p.leftIcon} onPress={p.onPressLeft} iconStyle={styles.icon} />
      <Text
        role="heading"
        numberOfLines={1}
        maxFontSizeMultiplier={1.4}
        style={[styles.title, p.textStyle, styles.ink]}
      >
        {p.centerTitle}
      </Text>
      {p.rightIcon ? (
        <HeaderIcon
          icon={p.rightIcon}
          onPress={p.onPressRight}
          accessibilityLabel={p.rightIconLabel}
          iconStyle={styles.icon}
        />
      ) : null}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  bar: {
    height: StatusBarHeight,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: moderateScale(6),
    gap: moderateScale(4),
  },
  icon: {height: moderateScaleVertical(22), width: moderateScale(22)},
  title: {...t.type('medium', 15), flex: 1, lineHeight: textScale(24)},
  ink: {color: t.text},
}));
