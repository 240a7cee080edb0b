/*
 * Provides the icon button that the header bars share, and a back button built on it. `BackButton`
 * fills in the icon, the action and the label, then leaves the drawing and the touch handling to
 * `HeaderIcon`.
 */
import {Image, type ImageSourcePropType, type ImageStyle, type StyleProp, type ViewStyle} from 'react-native';
import {Strings} from '@/languages/strings';
import {goBack} from '@/routing/navigate';
import {useBackIcon} from '@/theme/backIcon';
import {mirrored} from '@/theme/direction';
import {makeStyles} from '@/theme/styles';
import {Tap} from '../Tap';

type Props = {
  /**
   * Without an icon, `HeaderIcon` still renders its empty touch box.
   */
  icon?: ImageSourcePropType;
  onPress?: () => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
};

/** An icon button for headers, with a touch target of at least 44 points. */
export function HeaderIcon({icon, onPress, accessibilityLabel, style, iconStyle}: Props) {
  const styles = useStyles();
  return (
    <Tap onPress={onPress} accessibilityLabel={accessibilityLabel} hitSlop={8} style={[styles.box, style]}>
      {icon ? <Image source={icon} resizeMode="contain" style={[styles.icon, iconStyle]} /> : null}
    </Tap>
  );
}

/** The header's back button. `icon` defaults to the back icon of the tenant's design. */
export function BackButton({icon, onPress, style, iconStyle}: Omit<Props, 'accessibilityLabel'>) {
  // A hook, so it runs even when `icon` is given. `mirrored` is last in the icon's style and wins
  // over a caller's transform.
  const defaultIcon = useBackIcon();
  return (
    <HeaderIcon
      icon={icon ?? defaultIcon}
      onPress={onPress ?? goBack}
      accessibilityLabel={Strings.BACK}
      style={style}
      iconStyle={[iconStyle, mirrored]}
    />
  );
}

/**
 * The box may grow wider than 44, but its height is fixed. With the hit slop of 8 on both sides,
 * touches count within 60 by 60.
 */
const useStyles = makeStyles(t => ({
  box: {minWidth: 44, height: 44, justifyContent: 'center', alignItems: 'center'},
  icon: {tintColor: t.text},
}));
