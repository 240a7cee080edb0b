import {Image, type ImageSourcePropType, type ImageStyle, type ViewStyle} from 'react-native';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {makeStyles} from '@/theme/styles';

type Props = {
  isInWishlist: boolean;
  onPress: () => void;
  icon: ImageSourcePropType;
  selectedIcon: ImageSourcePropType;
  style?: ViewStyle;
  iconStyle?: ImageStyle;
};

/** The round heart button over a product's images. */
export function WishlistButton({isInWishlist, onPress, icon, selectedIcon, style, iconStyle}: Props) {
  const styles = useStyles();
  return (
    <Tap
      onPress={onPress}
      accessibilityLabel={Strings.WISHLIST}
      accessibilityState={{selected: isInWishlist}}
      style={[styles.button, style]}
    >
      <Image source={isInWishlist ? selectedIcon : icon} style={[styles.icon, iconStyle]} />
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: t.radius.full,
    backgroundColor: t.surface,
  },
  icon: {tintColor: t.accent},
}));
