import {Image, Text, View, type ImageSourcePropType} from 'react-native';
import {Tap} from '@/components/Tap';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {gutter, moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {iconLeft: ImageSourcePropType; centerHeading: string; rightText?: string; onPress?: () => void};

/** A row of the taxi-style account page. Without `onPress` it is not a button. */
export function ProfileMenuRow({iconLeft, centerHeading, rightText, onPress}: Props) {
  const styles = useStyles();
  const Row = onPress ? Tap : View;
  return (
    <Row onPress={onPress} style={styles.row}>
      <Image source={iconLeft} style={styles.icon} resizeMode="contain" />
      <Text style={styles.heading}>{centerHeading}</Text>
      {rightText ? <Text style={styles.hint}>{rightText}</Text> : null}
      <Image source={ImageMap.goRight} style={[styles.arrow, mirrored]} resizeMode="contain" />
    </Row>
  );
}

const useStyles = makeStyles(t => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    minHeight: moderateScaleVertical(56),
    marginHorizontal: gutter,
    borderBottomWidth: 1,
    borderColor: t.border,
  },
  icon: {width: 22, height: 22, tintColor: t.text},
  heading: {...t.type('medium', 13), flex: 1},
  hint: t.type('regular', 10, t.textSecondary),
  arrow: {width: 14, height: 14, tintColor: t.textMuted},
}));
