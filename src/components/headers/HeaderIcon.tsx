import {Image, type ImageSourcePropType, type ImageStyle, type StyleProp, type ViewStyle} from 'react-native';
import {Strings} from '@/languages/strings';
import {goBack} from '@/routing/navigate';
import {useBackPicture} from '@/theme/backPicture';
import {mirrored} from '@/theme/direction';
import {makeStyles} from '@/theme/styles';
import {Tap} from '../Tap';

type Props = {
  icon?: ImageSourcePropType;
  onPress?: () => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
};

/** A picture at the end of a header that can be tapped: wide enough for a thumb, however small it looks. */
export function HeaderIcon({icon, onPress, accessibilityLabel, style, iconStyle}: Props) {
  const styles = useStyles();
  return (
    <Tap onPress={onPress} accessibilityLabel={accessibilityLabel} hitSlop={8} style={[styles.box, style]}>
      {icon ? <Image source={icon} resizeMode="contain" style={[styles.icon, iconStyle]} /> : null}
    </Tap>
  );
}

/** The way back. Without a picture it wears the one of the tenant's design. */
export function BackButton({icon, onPress, style, iconStyle}: Omit<Props, 'accessibilityLabel'>) {
  const usual = useBackPicture();
  return (
    <HeaderIcon
      icon={icon ?? usual}
      onPress={onPress ?? goBack}
      accessibilityLabel={Strings.BACK}
      style={style}
      iconStyle={[iconStyle, mirrored]}
    />
  );
}

const useStyles = makeStyles(t => ({
  box: {minWidth: 44, height: 44, justifyContent: 'center', alignItems: 'center'},
  icon: {tintColor: t.text},
}));
