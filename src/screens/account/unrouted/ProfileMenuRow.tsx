/*
 * Draws a menu row with an icon, a heading, optional texts and an arrow. The two handlers decide
 * how it is split: the arrow and `rightText` belong to the main part by default, and move into a
 * separate button beside it when `onRightIconPress` is given.
 */
import {Image, Text, View, type ImageSourcePropType} from 'react-native';
import {Tap} from '@/components/Tap';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {gutter, moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  iconLeft: ImageSourcePropType;
  centerHeading: string;
  /** A second line under the heading. */
  centerText?: string;
  /**
   * Also names the separate button for screen readers, with the heading as a fallback if it is
   * undefined.
   */
  rightText?: string;
  onPress?: () => void;
  /** Makes the arrow and `rightText` a button of their own. */
  onRightIconPress?: () => void;
};

/** A row of the taxi-style account page. Without `onPress` it is not a button. */
export function ProfileMenuRow({
  iconLeft,
  centerHeading,
  centerText,
  rightText,
  onPress,
  onRightIconPress,
}: Props) {
  const styles = useStyles();
  // A plain view keeps a row without an action from being announced or reacting as a button.
  const Body = onPress ? Tap : View;
  // Built once and placed in one of two spots below. As a sibling of the body, the separate button
  // is never nested in another one.
  const end = (
    <>
      {rightText ? <Text style={styles.hint}>{rightText}</Text> : null}
      <Image source={ImageMap.goRight} style={[styles.arrow, mirrored]} resizeMode="contain" />
    </>
  );
  return (
    <View style={styles.row}>
      <Body onPress={onPress} style={[styles.part, styles.grow]}>
        <Image source={iconLeft} style={styles.icon} resizeMode="contain" />
        <View style={styles.grow}>
          <Text style={styles.heading}>{centerHeading}</Text>
          {centerText ? <Text style={styles.hint}>{centerText}</Text> : null}
        </View>
        {onRightIconPress ? null : end}
      </Body>
      {onRightIconPress ? (
        <Tap
          onPress={onRightIconPress}
          accessibilityLabel={rightText ?? centerHeading}
          hitSlop={12}
          style={styles.part}
        >
          {end}
        </Tap>
      ) : null}
    </View>
  );
}

/**
 * The row keeps the default stretch alignment, so both parts fill its minimum height and can be
 * pressed over all of it.
 */
const useStyles = makeStyles(t => ({
  row: {
    flexDirection: 'row',
    gap: moderateScale(12),
    minHeight: moderateScaleVertical(56),
    marginHorizontal: gutter,
    borderBottomWidth: 1,
    borderColor: t.border,
  },
  part: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(12)},
  grow: {flexGrow: 1, flexShrink: 1},
  icon: {width: 22, height: 22, tintColor: t.text},
  heading: t.type('medium', 13),
  hint: {...t.type('regular', 10, t.textSecondary), flexShrink: 1},
  arrow: {width: 14, height: 14, tintColor: t.textMuted},
}));
