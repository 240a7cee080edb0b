/*
 * Draws one pressable line of an account menu, in two looks that share their props and base
 * styles. The caller passes the finished image, text and handler, so a row reads nothing from the
 * store and does not decide whether it is shown.
 */
import {Image, Text, type ImageSourcePropType} from 'react-native';
import {Tap} from '@/components/Tap';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, TITLE_LINES} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/**
 * Holds the resolved image and text rather than the keys used in the menu lists; OptionalRow does
 * the lookup.
 */
export type AccountMenuRowProps = {iconLeft: ImageSourcePropType; centerHeading: string; onPress: () => void};

export function AccountMenuRow({iconLeft, centerHeading, onPress}: AccountMenuRowProps) {
  const styles = useStyles();
  return (
    <Tap onPress={onPress} activeOpacity={0.8} style={styles.row}>
      <Image source={iconLeft} style={styles.icon} resizeMode="contain" />
      <Text numberOfLines={TITLE_LINES} style={styles.title}>
        {centerHeading}
      </Text>
      <Image source={ImageMap.goRight} style={[styles.arrow, mirrored]} resizeMode="contain" />
    </Tap>
  );
}

/** A row without a line or an arrow. */
export function BareMenuRow({iconLeft, centerHeading, onPress}: AccountMenuRowProps) {
  // The later entry of a style array wins: bareRow lowers the minimum height from 58 to 50 and
  // removes the line, and accentIcon replaces the text colour of the icon.
  const styles = useStyles();
  return (
    <Tap onPress={onPress} style={[styles.row, styles.bareRow]}>
      <Image source={iconLeft} style={[styles.icon, styles.accentIcon]} resizeMode="contain" />
      <Text numberOfLines={TITLE_LINES} style={styles.title}>
        {centerHeading}
      </Text>
    </Tap>
  );
}

/**
 * The title has flex 1, so it takes the free width, wraps within it and pushes the arrow to the
 * end of the row.
 */
const useStyles = makeStyles(t => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(16),
    minHeight: moderateScaleVertical(58),
    marginHorizontal: moderateScale(20),
    borderBottomWidth: 0.7,
    borderColor: t.border,
  },
  bareRow: {minHeight: moderateScaleVertical(50), borderBottomWidth: 0},
  accentIcon: {tintColor: t.accent},
  icon: {width: 22, height: 22, tintColor: t.text},
  title: {...t.type('regular', 14), flex: 1},
  arrow: {width: 14, height: 14, tintColor: t.textMuted},
}));
