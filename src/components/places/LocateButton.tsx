/*
 * Offers the same action in two shapes, a text link and a square icon button. Both call the
 * model's `locate` on a press and read `isResolvingPlace` for two things at once: to disable the
 * press and to swap the icon for a spinner. No state is kept here, so the model alone decides when
 * a new press is possible.
 */
import {ActivityIndicator, Image, Text} from 'react-native';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import type {AddressFormModel} from '@/models/places/useAddressForm';
import {ImageMap, type BundledImage} from '@/theme/images';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/**
 * Narrowed to the two members used here, so a parent can pass the whole form model or a small
 * object with the same two members.
 */
type Props = {model: Pick<AddressFormModel, 'locate' | 'isResolvingPlace'>};

/** Fills the address form from the device's position. Goes below the place field. */
export function LocateLink({model}: Props) {
  const styles = useStyles();
  return (
    <Tap onPress={model.locate} disabled={model.isResolvingPlace} style={styles.link}>
      <Icon source={ImageMap.locationGreen} isBusy={model.isResolvingPlace} />
      <Text style={styles.label}>{Strings.USECURRENTLOACTION.trim()}</Text>
    </Tap>
  );
}

/** Like `LocateLink`, as an icon at the end of the place field's line. */
export function LocateButton({model}: Props) {
  const styles = useStyles();
  return (
    <Tap
      onPress={model.locate}
      disabled={model.isResolvingPlace}
      accessibilityLabel={Strings.USECURRENTLOACTION.trim()}
      style={styles.button}
    >
      <Icon source={ImageMap.currentLocation} isBusy={model.isResolvingPlace} />
    </Tap>
  );
}

/**
 * The spinner takes its colour from the image's `tintColor`, so both states match in either
 * component. Neither Tap is unmounted during the swap; just its content changes.
 */
function Icon({source, isBusy}: {source: BundledImage; isBusy: boolean}) {
  const styles = useStyles();
  return isBusy ? (
    <ActivityIndicator size="small" color={styles.icon.tintColor} />
  ) : (
    <Image source={source} style={styles.icon} resizeMode="contain" />
  );
}

const useStyles = makeStyles(t => ({
  link: {
    flexDirection: 'row',
    alignSelf: 'flex-end',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    marginTop: -12,
    marginBottom: moderateScaleVertical(10),
  },
  label: t.type('medium', 12, t.accent),
  button: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: t.radius.lg,
    backgroundColor: t.tint,
  },
  icon: {width: 20, height: 20, tintColor: t.accent},
}));
