/*
 * Lays out a back button, a heading and an empty view in a row. The two outer views share one
 * fixed width, and the heading takes what is left between them.
 */
import {
  Text,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {moderateScale, StatusBarHeight, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {BackButton} from './HeaderIcon';

type Props = {
  centerTitle?: string;
  leftIcon?: ImageSourcePropType;
  /**
   * Removes the button but keeps its container, whose width balances the empty view at the end.
   */
  noLeftIcon?: boolean;
  /**
   * Without it, `BackButton` navigates back.
   */
  onPressLeft?: () => void;
  textStyle?: StyleProp<TextStyle>;
  headerStyle?: StyleProp<ViewStyle>;
};

/** A header with a back button and a title that may wrap. The title stays centred without the button. */
export function BackTitleHeaderBar({
  centerTitle,
  leftIcon,
  noLeftIcon,
  onPressLeft,
  textStyle,
  headerStyle,
}: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.bar, headerStyle]}>
      <View style={styles.side}>
        {noLeftIcon ? null : <BackButton icon={leftIcon} onPress={onPressLeft} />}
      </View>
      <Text role="heading" maxFontSizeMultiplier={1.4} style={[styles.title, textStyle]}>
        {centerTitle}
      </Text>
      <View style={styles.side} />
    </View>
  );
}

/**
 * `side` must stay the same for both ends, or the title moves off centre. `minHeight` lets the bar
 * grow when the title wraps.
 */
const useStyles = makeStyles(t => ({
  bar: {minHeight: StatusBarHeight, flexDirection: 'row', alignItems: 'center'},
  side: {width: moderateScale(70), paddingStart: moderateScale(6), alignItems: 'flex-start'},
  title: {...t.type('medium', 15), flex: 1, lineHeight: textScale(21), textAlign: 'center'},
}));
